import { Image, useImage } from 'expo-image';
import { StyleSheet } from 'react-native';

/** No text is wider; larger pictures would fill the memory. */
const WIDEST = 1200;

/** A picture inside a text: at its own size, but never wider than the text. */
export function HtmlPicture({ uri, description = '' }: { uri: string; description?: string }) {
  const picture = useImage(
    { uri },
    { maxWidth: WIDEST, onError() {} }, // A picture that cannot be had leaves no gap.
  );
  if (!picture?.width || !picture.height) return null;
  const { width, height } = picture;
  return (
    <Image
      accessible={description !== ''}
      accessibilityLabel={description}
      source={picture}
      style={[styles.picture, { width, aspectRatio: width / height }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { maxWidth: '100%' } });
