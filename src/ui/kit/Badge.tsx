import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '../colorsV2';
import { Text } from '../Text';

export interface BadgeProps {
  /** A count, shown up to 9, or a text. Nothing is drawn for 0. */
  label?: number | string;
}

/** A counter at the upper right corner of its parent. */
export function Badge({ label }: BadgeProps) {
  if (!label) return null;
  return (
    <View style={styles.ring}>
      <View style={styles.disc}>
        <Text maxFontSizeMultiplier={1} weight="semibold" style={styles.text}>
          {typeof label === 'number' && label >= 10 ? '9+' : label}
        </Text>
      </View>
    </View>
  );
}

/** What a control with a badge is called: its count would else be read as the name's first word. */
export const nameWithBadge = (name: string, badge: BadgeProps['label']) =>
  badge ? `${name}, ${badge === '!' ? 'atenção' : badge}` : undefined;

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsV2.white,
  },
  disc: {
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsV2.red,
  },
  text: { fontSize: 9, lineHeight: 11, color: colorsV2.white },
});
