import { Image, type ImageProps } from 'expo-image';
import { device } from '@/platform/device';
import { type Source, useImage } from './useImage';

// An iPhone keeps pictures in their full size, and without a limit until it ends the app for it.
if (device.os === 'ios') Image.configureCache({ maxMemoryCost: 128_000_000 });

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
