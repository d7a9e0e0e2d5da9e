import { StyleSheet, View } from 'react-native';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { DaySelect } from '@/ui/kit/DaySelect';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { flex, space } from '@/ui/theme';
import { anos, meses, PERIODOS, type PeriodoEscolhido } from './periodo';

interface PeriodoProps {
  value: PeriodoEscolhido;
  onChange: (changed: Partial<PeriodoEscolhido>) => void;
}

/** A year, a month or a day, each with the field that it is chosen in. */
export const ResResultadoExamesAtendimentosGraficosPeriodo = ({
  value: { periodo, ano, mes, dia },
  onChange,
}: PeriodoProps) => (
  <>
    <View style={styles.fields}>
      <View style={flex}>
        <Select
          label="Período"
          labelHighlight
          onChange={(next) => onChange({ periodo: next })}
          options={PERIODOS}
          right={<ArrowDown />}
          value={periodo}
        />
      </View>
      {periodo === 'dia' && (
        <View style={styles.month}>
          <InputDateTime
            day={false}
            format="MMMM / YYYY"
            label="Mês"
            labelHighlight
            onChange={(next) => onChange({ dia: next })}
            value={dia}
          />
        </View>
      )}
    </View>
    {periodo === 'ano' && (
      <HorizontalSelect onChange={(next) => onChange({ ano: next })} options={anos()} value={ano} />
    )}
    {periodo === 'mes' && (
      <HorizontalSelect
        onChange={(next) => onChange({ mes: next })}
        options={meses()}
        value={mes}
      />
    )}
    {periodo === 'dia' && <DaySelect onChange={(next) => onChange({ dia: next })} value={dia} />}
  </>
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: space.s },
  // "fevereiro / 2026" fits in large texts too.
  month: { flex: 1.5, minWidth: 0 },
});
