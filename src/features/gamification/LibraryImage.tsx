import { Image, type ImageProps } from 'expo-image';
import type { Maybe } from '@/core/maybe';
import { getImagemUrl } from '@/features/care-programme';

interface LibraryImageProps extends Omit<ImageProps, 'source'> {
  /** In the care programme's picture library. */
  path: Maybe<string>;
}

/** A picture of the game. It keeps its place where it can't be had: a name stands beside it. */
export const LibraryImage = ({ path, ...props }: LibraryImageProps) => (
  <Image accessibilityLabel="" {...props} source={{ uri: getImagemUrl(path) }} />
);
