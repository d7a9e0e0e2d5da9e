import { StyleSheet, Text, type TextProps } from 'react-native';

/** A text for screen readers alone. Without a size, or wholly transparent, phones would leave it out. */
export const Spoken = (props: TextProps) => <Text {...props} style={styles.spoken} />;

const styles = StyleSheet.create({
  spoken: { height: 1, left: 0, opacity: 0.02, overflow: 'hidden', position: 'absolute', top: 0 },
});
