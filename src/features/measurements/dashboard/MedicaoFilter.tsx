import { StyleSheet, View } from 'react-native';
import type { AtributoMedicao } from '@/features/timeline';
import { InputDateTime, type InputDateTimeProps } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { RoomFor } from '@/forms/RoomFor';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { space } from '@/ui/theme';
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

const CampoPeriodo = (props: InputDateTimeProps) => (
  <RoomFor text={DATE}>
    <InputDateTime
      labelHighlight
      minDate="2019-01-01"
      right={InputIconCustomElement({ name: 'calendar' }, undefined, props.disabled)}
      {...props}
    />
  </RoomFor>
);

/** The width of a date. */
const DATE = 80;

const styles = StyleSheet.create({
  filter: { gap: space.s },
  period: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
