import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { CircleButton } from './CircleButton';

export interface FilterOption {
  label?: Maybe<string>;
  value: unknown;
  /** Cannot be removed. */
  fixed?: boolean;
  /** Was removed. */
  hide?: boolean;
}

export interface FilterButtonsProps<Option extends FilterOption> {
  options: readonly Option[];
  /** Hears a copy of the removed chip, with `hide` set, to put in its place. */
  onChange?: (removed: Option) => void;
  style?: StyleProp<ViewStyle>;
}

/** The filters in force, as chips in a row that scrolls sideways. */
export function FilterButtons<Option extends FilterOption>({
  options,
  onChange,
  style,
}: FilterButtonsProps<Option>) {
  const shown = options.filter(({ label, hide }) => label && !hide);

  return (
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
    >
      {shown.map((option) => (
        <View key={`${option.value} ${option.label}`} style={styles.chip}>
          <Text color={colors.darkPurple} look="note">
            {option.label}
          </Text>
          {!option.fixed && (
            <CircleButton
              accessibilityLabel={`Remover filtro ${option.label}`}
              backgroundColor={colors.purple}
              color={colors.white}
              icon="close"
              onPress={() => onChange?.({ ...option, hide: true })}
              size={20}
              style={styles.remove}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: space.s, paddingHorizontal: space.m, paddingVertical: space.s },
  chip: {
    ...row,
    gap: space.s,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.lightGray3,
  },
  remove: { marginRight: -6 },
});
