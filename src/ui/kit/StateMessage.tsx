import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { padding } from '../theme';

interface StateMessageProps {
  picture: ImageSourcePropType;
  title: string;
  text: string;
}

/** How a screen that has nothing to show says so. */
export const StateMessage = ({ picture, title, text }: StateMessageProps) => (
  <View style={styles.message}>
    <Image accessible={false} source={picture} />
    <Text accessibilityRole="header" size={18} style={styles.text} weight="semibold">
      {title}
    </Text>
    <Text size={14} style={[styles.text, styles.quiet]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: padding.padding },
  text: { textAlign: 'center' },
  quiet: { opacity: 0.75 },
});
