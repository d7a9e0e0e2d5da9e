import { Image, type ImageProps } from 'expo-image';
import { type Source, useImage } from './useImage';

interface PictureProps extends Omit<ImageProps, 'source'> {
  source: Source;
}

/**
 * A picture of the phone or of any host, the protected ones of the back end included. Screen readers
 * pass over one without an `accessibilityLabel`.
 */
export function Picture({ source: { uri, headers }, ...props }: PictureProps) {
  const { getImageSource } = useImage();
  return (
    // What members attach is about their health: only a caller who knows better uses the disk.
    <Image
      accessibilityLabel=""
      cachePolicy="memory"
      {...props}
      source={getImageSource(uri, headers)}
    />
  );
}
