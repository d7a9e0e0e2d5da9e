/*
 * Lets the member move the agenda to another day through three controls that share one value. Each
 * gets the whole day and reports a whole day through the same onChange, so nothing is kept here
 * and the parent's dia stays the single source.
 */
import { StyleSheet, View } from 'react-native';
import type { Dia } from '@/core/format';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { yearsAhead } from '@/forms/yearsAhead';
import { DaySelect } from '@/ui/kit/DaySelect';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { flex, row, space } from '@/ui/theme';

interface AgendaDateFilterProps {
  dia: Dia;
  onChange: (dia: Dia) => void;
}

/** Year, month and day, each of which leaves the others as they are. */
export function AgendaDateFilter({ dia, onChange }: AgendaDateFilterProps) {
  // What both inputs share. The day is switched off here, and each input switches off one part
  // more: the first keeps the year, the second the month.
  const input = {
    day: false,
    onChange,
    right: InputIconCustomElement({ name: 'calendar' }),
    value: dia,
  };
  return (
    <View style={styles.filter}>
      <View style={styles.inputs}>
        <View style={flex}>
          <InputDateTime {...input} format="YYYY" maxDate={yearsAhead(1)} month={false} />
        </View>
        <View style={styles.month}>
          <InputDateTime {...input} captalizeText format="MMMM" year={false} />
        </View>
      </View>
      <DaySelect onChange={onChange} value={dia} />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: space.m, marginBottom: space.m },
  inputs: { ...row, gap: space.m },
  // Its longest name fits in large texts too.
  month: { flex: 1.5 },
});
