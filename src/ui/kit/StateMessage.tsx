import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { space } from '../theme';
import { useLiveRegion } from '../useLiveRegion';

interface StateMessageProps {
  picture: ImageSourcePropType;
  title: string;
  text: string;
}

/** How a screen that has nothing to show says so. */
export const StateMessage = ({ picture, title, text }: StateMessageProps) => (
  // It takes the place of a spinner: who can't see would go on waiting.
  <View {...useLiveRegion([title, text].filter(Boolean).join('. '))} style={styles.message}>
    <Image accessible={false} source={picture} />
    <Text accessibilityRole="header" look="title" style={styles.text}>
      {title}
    </Text>
    <Text look="detail" style={[styles.text, styles.quiet]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: space.m },
  text: { textAlign: 'center' },
  quiet: { opacity: 0.75 },
});
