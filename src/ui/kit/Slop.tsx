import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

export interface SlopProps extends Pick<ViewProps, 'hitSlop'> {
  /** The look of what it belongs to. */
  around?: unknown;
}

/** Browsers know no `hitSlop`: there an unseen child reaches that far out and takes the presses. */
export function Slop({ hitSlop, around }: SlopProps) {
  if (!hitSlop) return null;
  // A child's place counts from inside the border.
  const { borderWidth } = StyleSheet.flatten(around as StyleProp<ViewStyle>) ?? {};
  const border = typeof borderWidth === 'number' ? borderWidth : 0;
  const reach = (side: 'top' | 'right' | 'bottom' | 'left') =>
    -border - (typeof hitSlop === 'number' ? hitSlop : (hitSlop[side] ?? 0));
  return (
    <View
      style={[
        styles.behind,
        { top: reach('top'), right: reach('right'), bottom: reach('bottom'), left: reach('left') },
      ]}
      testID="slop"
    />
  );
}

const styles = StyleSheet.create({ behind: { position: 'absolute', zIndex: -1 } });
