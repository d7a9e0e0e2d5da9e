import { type ImageProps, Image as NativeImage } from 'expo-image';
import { useState } from 'react';
import type { Maybe } from '@/core/maybe';

interface Props extends Omit<ImageProps, 'source' | 'onError'> {
  source: { uri: Maybe<string> };
}

/** An open picture, such as the library's: none, or one that can't be had, leaves no gap. */
export function Image({ source: { uri }, ...props }: Props) {
  const [missing, setMissing] = useState<string>();
  if (!uri || missing === uri) return null;
  return (
    <NativeImage
      accessibilityLabel=""
      {...props}
      onError={() => setMissing(uri)}
      source={{ uri }}
    />
  );
}
