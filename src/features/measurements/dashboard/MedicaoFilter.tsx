import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { AtributoMedicao } from '@/features/timeline';
import { InputDateTime, type InputDateTimeProps } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { FONT_SIZE_MULTIPLIER, space } from '@/ui/theme';
import { hasSituacoes, situacoesMedicao } from '../situacoes';

const TODAS = { label: 'Todos', value: 'todos' };

interface MedicaoFilterProps {
  atribute: AtributoMedicao;
  /** The fields of the period: its day, or where it begins and ends. */
  start: InputDateTimeProps;
  end?: InputDateTimeProps;
  /** "todos" stands for all of them. */
  situation: string;
  onChangeSituation: (situation: string) => void;
}

/** Cuts the measurements of a kind to a period and, where it has any, to a situation. */
export const MedicaoFilter = ({
  atribute,
  start,
  end,
  situation,
  onChangeSituation,
}: MedicaoFilterProps) => (
  <View style={styles.filter}>
    <View style={styles.period}>
      <CampoPeriodo {...start} />
      {end && <CampoPeriodo {...end} />}
    </View>
    {hasSituacoes(atribute) && (
      <Select
        label="Situação"
        labelHighlight
        onChange={onChangeSituation}
        options={[TODAS, ...situacoesMedicao[atribute]]}
        right={<ArrowDown />}
        value={situation}
      />
    )}
  </View>
);

/** Stands beside the other one only where both dates can be read whole. */
function CampoPeriodo(props: InputDateTimeProps) {
  const scale = Math.min(useWindowDimensions().fontScale, FONT_SIZE_MULTIPLIER);
  return (
    <View style={{ flexBasis: FRAME + DATE * scale, flexGrow: 1 }}>
      <InputDateTime
        labelHighlight
        minDate="2019-01-01"
        right={InputIconCustomElement({ name: 'calendar' }, undefined, props.disabled)}
        {...props}
      />
    </View>
  );
}

/** Widths of a date, and of what stands around it in its field. */
const DATE = 80;
const FRAME = 70;

const styles = StyleSheet.create({
  filter: { gap: space.s },
  period: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
