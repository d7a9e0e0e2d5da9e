/*
 * Draws the heading of a section with a thin rule beneath it; the header role lets a screen reader
 * announce the label as a heading.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

/** Of a section of the detail. */
export const Title = ({ label }: { label: string }) => (
  <View style={styles.title}>
    <Text accessibilityRole="header" look="heading">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: {
    borderBottomWidth: 1,
    borderColor: colors.menuBorderGray,
    marginBottom: space.s,
    paddingBottom: space.s,
  },
});
