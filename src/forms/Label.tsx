import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { MessageId } from './useErrorProps';

/** True inside a form with the look of the care programmes. */
export const CareLook = createContext(false);

export interface LabelProps {
  label?: string;
  highlight?: boolean;
  disabled?: boolean;
  /**
   * The input bears it as its own name, so that iPhones need say it only once. On Android what is
   * typed takes the place of that name.
   */
  isNamed?: boolean;
}

/** Caption above an input. */
export function Label({ label, highlight = false, disabled = false, isNamed }: LabelProps) {
  const isBold = use(CareLook) || highlight;
  if (!label) return null;
  return (
    <Text
      accessibilityElementsHidden={isNamed}
      color={isBold ? colors.darkestGray : colors.mediumGray2}
      look="detail"
      style={[styles.label, disabled && styles.disabled]}
      weight={isBold ? 'bold' : 'normal'}
    >
      {label}
    </Text>
  );
}

export interface LabelErrorProps {
  error?: string;
  style?: StyleProp<ViewStyle>;
}

/** What is wrong with the input above. Screen readers say it as it appears. */
export function LabelError({ error, style }: LabelErrorProps) {
  const id = use(MessageId);
  const live = useLiveRegion(error);
  if (!error) return null;
  return (
    <View accessible {...live} nativeID={id} role="alert" style={style}>
      <Text color={colors.red} look="footnote" style={styles.error}>
        {error}
      </Text>
    </View>
  );
}

export function ContentContainer({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return style ? <View style={style}>{children}</View> : children;
}

const styles = StyleSheet.create({
  label: { marginBottom: 5 },
  disabled: { color: colors.blackOpacity40 },
  error: { marginTop: space.xxs },
});
