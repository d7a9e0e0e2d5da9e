/*
 * Lets the member pick the kind of period and then the year, month or day itself. It keeps no
 * choice of its own: the fields show `value`, and each reports the one part it has changed through
 * `onChange`, for the parent to merge. Year, month and day are separate parts, so a year of 2024
 * is still there after a switch to months and back. For a day there are two fields, one for the
 * month and one for the day in it, and both write `dia`.
 */
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/core/hooks';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { RoomFor } from '@/forms/RoomFor';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { DaySelect } from '@/ui/kit/DaySelect';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { space } from '@/ui/theme';
import { anos, meses, PERIODOS, type PeriodoEscolhido } from './periodo';

interface PeriodoProps {
  value: PeriodoEscolhido;
  /**
   * Gets the changed part alone. A parent that put it in place of the whole value, instead of
   * merging it, would lose the other parts.
   */
  onChange: (changed: Partial<PeriodoEscolhido>) => void;
}

/** A year, a month or a day, each with the field that it is chosen in. */
export function ResResultadoExamesAtendimentosGraficosPeriodo({
  value: { periodo, ano, mes, dia },
  onChange,
}: PeriodoProps) {
  // The years and months on offer are counted from this day.
  const today = useToday();
  return (
    <>
      <View style={styles.fields}>
        <RoomFor text={KIND}>
          <Select
            label="Período"
            labelHighlight
            onChange={(next) => onChange({ periodo: next })}
            options={PERIODOS}
            right={<ArrowDown />}
            value={periodo}
          />
        </RoomFor>
        {periodo === 'dia' && (
          <RoomFor text={MONTH}>
            <InputDateTime
              day={false}
              format="MMMM / YYYY"
              label="Mês"
              labelHighlight
              onChange={(next) => onChange({ dia: next })}
              value={dia}
            />
          </RoomFor>
        )}
      </View>
      {periodo === 'ano' && (
        <HorizontalSelect
          accessibilityLabel="Ano"
          onChange={(next) => onChange({ ano: next })}
          options={anos(today)}
          value={ano}
        />
      )}
      {periodo === 'mes' && (
        <HorizontalSelect
          accessibilityLabel="Mês"
          onChange={(next) => onChange({ mes: next })}
          options={meses(today)}
          value={mes}
        />
      )}
      {periodo === 'dia' && <DaySelect onChange={(next) => onChange({ dia: next })} value={dia} />}
    </>
  );
}

/** Widths of "Mensal", of "fevereiro / 2026", and of what stands around them in their fields. */
const KIND = 50;
const MONTH = 115;

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
