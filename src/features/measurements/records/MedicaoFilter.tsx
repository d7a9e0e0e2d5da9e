import { StyleSheet, View } from 'react-native';
import type { AtributoMedicao } from '@/features/timeline';
import { InputDateTime, type InputDateTimeProps } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { flex, space } from '@/ui/theme';
import { hasSituacoes, situacoesMedicao } from '../entry/situacoes';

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
  <View>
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

const CampoPeriodo = (props: InputDateTimeProps) => (
  <View style={flex}>
    <InputDateTime
      labelHighlight
      minDate="2019-01-01"
      right={InputIconCustomElement({ name: 'calendar' }, undefined, props.disabled)}
      {...props}
    />
  </View>
);

const styles = StyleSheet.create({
  period: { flexDirection: 'row', gap: space.s },
});
