import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface IconLinkProps {
  icon: ComponentType;
  label: string;
  /** What it belongs to, for screen readers. */
  of?: string;
  onPress: () => void;
}

/** A way to a bill's document. Its text grows less than others, so that two fit in a row. */
export const IconLink = ({ icon: Picture, label, of, onPress }: IconLinkProps) => (
  <Touchable accessibilityLabel={of && `${label} ${of}`} onPress={onPress} style={styles.link}>
    <Picture />
    <Text color={colors.green} look="label" maxFontSizeMultiplier={1.2} style={styles.label}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: {
    ...row,
    flexGrow: 1,
    flexShrink: 1,
    gap: space.s,
    justifyContent: 'center',
    minHeight: 48,
  },
  label: { flexShrink: 1 },
});
