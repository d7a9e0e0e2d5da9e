import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Touchable } from './Touchable';
import { TOUCH_SIZE } from './touchSize';

export interface ButtonGroupOption<Value> {
  name: string;
  value: Value;
  /** Fills the option's cell while it is selected. */
  selectedColor?: string;
}

export interface ButtonGroupProps<Value> {
  options: readonly ButtonGroupOption<Value>[];
  value?: Value;
  /** Also when the selected option is pressed again. */
  onChange?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of equal cells, of which the owner selects one. */
export function ButtonGroup<Value>({ options, value, onChange, style }: ButtonGroupProps<Value>) {
  return (
    <View accessibilityRole="tablist" style={[styles.row, style]}>
      {options.map((option, index) => {
        const isSelected = option.value === value;
        return (
          <Touchable
            accessibilityRole="tab"
            aria-selected={isSelected}
            key={String(option.value)}
            onPress={() => onChange?.(option.value)}
            style={[
              styles.cell,
              index > 0 && styles.following,
              isSelected && { backgroundColor: option.selectedColor },
            ]}
          >
            <Text
              color={isSelected ? colors.purple : colors.grayLight}
              look="label"
              style={styles.name}
            >
              {option.name}
            </Text>
            {isSelected && <View style={styles.underline} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.lightGray2 },
  cell: { flex: 1, minHeight: TOUCH_SIZE, justifyContent: 'center', padding: space.xs },
  following: { borderLeftWidth: 1, borderColor: colors.lightGray2 },
  name: { textAlign: 'center' },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: 2,
    backgroundColor: colors.darkPurple,
  },
});
