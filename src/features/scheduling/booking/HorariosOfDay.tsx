/*
 * Draws one day of an agenda: its date as a heading and its times as a group of radio chips. It
 * holds no choice of its own; the parent passes the chosen key and hears the whole slot when a
 * chip is pressed. A day without times shows only the heading.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { capitalizeString, formatDate } from '@/core/format';
import { rowKeys } from '@/ui/kit/rowKeys';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { type DiaAgenda, type HorarioAgenda, horaOf, keyOf } from './agenda';

interface HorariosOfDayProps {
  dia: DiaAgenda;
  /** Apart from the day before by a band. */
  banded: boolean;
  /** Its key. */
  chosen: string | undefined;
  /**
   * Receives the slot, while `chosen` comes back as a key: the parent has to apply `keyOf` in
   * between.
   */
  onChoose: (horario: HorarioAgenda) => void;
}

/**
 * Also sets the number of gaps, one fewer than the chips.
 */
const IN_A_ROW = 4;

export function HorariosOfDay({ dia, banded, chosen, onChoose }: HorariosOfDayProps) {
  const { width } = useWindowDimensions();
  // Takes the side paddings and the gaps from the screen width and shares out the rest. If
  // `space.m` were 16 and `space.s` 8, a width of 360 would give (360 - 32 - 24) / 4 = 76.
  // Rounding up could make the row too wide and wrap its last chip.
  const minWidth = Math.floor((width - 2 * space.m - (IN_A_ROW - 1) * space.s) / IN_A_ROW);
  const day = dia.dataDisponibilidadeDate;
  const date = formatDate(day, 'DD MMMM YYYY');
  // Made from the whole list at once and read by index below, so both must keep the same order.
  const keys = rowKeys(dia.horarios, keyOf);

  return (
    <View style={[styles.day, banded && styles.banded]}>
      <Text accessibilityRole="header" look="strong">
        {capitalizeString(formatDate(day, 'ddd'))}. {date}
      </Text>
      {dia.horarios.length > 0 && (
        <View accessibilityRole="radiogroup" style={styles.chips}>
          {dia.horarios.map((horario, index) => {
            // `keyOf` returns a string, so an undefined `chosen` marks no chip.
            const isChosen = keyOf(horario) === chosen;
            return (
              <Touchable
                accessibilityLabel={`${date}, ${horaOf(horario)}`}
                accessibilityRole="radio"
                aria-checked={isChosen}
                key={keys[index]}
                onPress={() => onChoose(horario)}
                style={[styles.chip, { minWidth }, isChosen && styles.chosen]}
              >
                <Text color={isChosen ? colors.white : colors.purple} look="strong">
                  {horaOf(horario)}
                </Text>
              </Touchable>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { borderTopColor: colors.lightGray, borderTopWidth: 1, gap: space.s, padding: space.m },
  banded: { borderTopWidth: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  chip: {
    alignItems: 'center',
    borderColor: colors.purple,
    borderRadius: 8,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: TOUCH_SIZE,
    paddingHorizontal: space.xs,
  },
  chosen: { backgroundColor: colors.purple },
});
