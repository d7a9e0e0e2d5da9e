import { StyleSheet, View, type ViewProps } from 'react-native';

export type SlopProps = Pick<ViewProps, 'hitSlop'>;

/** Browsers know no `hitSlop`: there an unseen child reaches that far out and takes the presses. */
export function Slop({ hitSlop }: SlopProps) {
  if (!hitSlop) return null;
  const reach = (side: 'top' | 'right' | 'bottom' | 'left') =>
    -(typeof hitSlop === 'number' ? hitSlop : (hitSlop[side] ?? 0));
  return (
    <View
      style={[
        styles.behind,
        { top: reach('top'), right: reach('right'), bottom: reach('bottom'), left: reach('left') },
      ]}
    />
  );
}

const styles = StyleSheet.create({ behind: { position: 'absolute', zIndex: -1 } });
