import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { colors, fonts, row, space } from '../theme';
import { useLiveRegion } from '../useLiveRegion';
import { Touchable } from './Touchable';
import { slopAround } from './touchSize';

export interface CounterProps {
  value: number;
  /** What is counted: screen readers tell the counters of a list apart by it. */
  of?: string;
  onAdd: () => void;
  onSubtract: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A quantity between "-" and "+". Its owner keeps the value and sets the bounds. */
export function Counter({ value, of, onAdd, onSubtract, style }: CounterProps) {
  const quantity = of ? `a quantidade de ${of}` : 'a quantidade';

  return (
    <View style={[counterContainer, style]}>
      <Step label={`Diminuir ${quantity}`} onPress={onSubtract} sign="-" />
      <View {...useLiveRegion(`Quantidade: ${value}`)} style={[valueTextContainer, styles.growing]}>
        <Text style={valueText}>{value}</Text>
      </View>
      <Step label={`Aumentar ${quantity}`} onPress={onAdd} sign="+" />
    </View>
  );
}

const Step = ({ sign, label, onPress }: { sign: string; label: string; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={label}
    hitSlop={slopAround(BUTTON)}
    onPress={() => onPress()}
    style={btn}
  >
    <Text look="title">{sign}</Text>
  </Touchable>
);

const BUTTON = 30;
const BOX = 40;
const tile = { alignItems: 'center', borderRadius: 4, justifyContent: 'center' } as const;

/** For counters of another build, which start from these. */
export const { counterContainer, btn, valueTextContainer, valueText } = StyleSheet.create({
  counterContainer: { ...row, backgroundColor: colors.white },
  btn: { ...tile, backgroundColor: colors.lightGray, height: BUTTON, width: BUTTON },
  valueTextContainer: {
    ...tile,
    borderColor: '#A2A2A2',
    borderWidth: 1,
    height: BOX,
    marginHorizontal: 10,
    width: BOX,
  },
  valueText: { color: colors.black, fontFamily: fonts.corviaSans, fontSize: 15 },
});

const styles = StyleSheet.create({
  /** Three digits in large texts are wider than the box. */
  growing: { minWidth: BOX, paddingHorizontal: space.xs, width: 'auto' },
});
