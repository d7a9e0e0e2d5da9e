import { type ImageProps, Image as NativeImage } from 'expo-image';
import { useState } from 'react';

interface Props extends Omit<ImageProps, 'source' | 'onError'> {
  source: { uri: string };
}

/** An open picture, such as those of the library: one that can't be had leaves no gap. */
export function Image({ source, ...props }: Props) {
  const [missing, setMissing] = useState<string>();
  if (missing === source.uri) return null;
  return (
    <NativeImage
      accessibilityLabel=""
      {...props}
      onError={() => setMissing(source.uri)}
      source={{ uri: source.uri }}
    />
  );
}
