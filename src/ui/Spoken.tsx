import { StyleSheet, Text, type TextProps } from 'react-native';

/**
 * A text for screen readers alone, beneath what stands at the top of its parent. Phones leave out what
 * is wholly transparent.
 */
export const Spoken = (props: TextProps) => (
  <Text numberOfLines={1} {...props} style={styles.spoken} />
);

const styles = StyleSheet.create({
  spoken: { color: 'transparent', left: 0, opacity: 0.02, position: 'absolute', right: 0, top: 0 },
});
