import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

/** A picture inside a text: at its own size, but never wider than the text. */
export function HtmlPicture({ uri, description }: { uri: string; description?: string }) {
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    let shown = true;
    Image.getSize(uri).then(
      (next) => shown && setSize(next),
      () => {}, // A picture that cannot be had leaves no gap.
    );
    return () => {
      shown = false;
    };
  }, [uri]);

  if (!size?.width || !size.height) return null;
  return (
    <Image
      accessible={Boolean(description)}
      accessibilityLabel={description}
      source={{ uri }}
      style={[styles.picture, { width: size.width, aspectRatio: size.width / size.height }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { maxWidth: '100%' } });
