import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WeightBalanceReading } from '@/features/devices/device-layer';
import { Collapsible } from '@/ui/kit/Collapsible';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

type Medida = [label: string, value: number | undefined, unit?: string, decimals?: number];

const asPercent = (label: string, value: number | undefined): Medida => [label, value, '%'];

const Linha = ({ medida: [label, value, unit = '', decimals = 2] }: { medida: Medida }) => (
  <View style={styles.row}>
    <Text look="note" style={flex}>
      {label}
    </Text>
    <Text look="label">{value ? value.toFixed(decimals) + unit : '-'}</Text>
  </View>
);

/** What a scale tells of the body beside its weight. */
export function WeightExpandable({ values }: { values: WeightBalanceReading }) {
  const [isOpen, setOpen] = useState(false);
  const first = [
    asPercent('Gordura corporal', values.bodyFatPercent),
    asPercent('Massa muscular', values.musclePercent),
    asPercent('Massa magra', values.smPercent),
  ];
  const rest: Medida[] = [
    ['Gordura visceral', values.visceralFat],
    asPercent('Gordura subcutânea', values.subcutaneousFatPercent),
    ['Massa óssea', values.boneMass, 'kg'],
    asPercent('Hidratação', values.moisturePercent),
    asPercent('Proteína', values.proteinPercent),
    ['Taxa metabólica basal', values.bmr, 'kcal', 1],
    ['Idade corporal', values.physicalAge, '', 0],
  ];
  const linhas = (medidas: Medida[]) =>
    medidas.map((medida) => <Linha key={medida[0]} medida={medida} />);

  return (
    <View>
      {linhas(first)}
      <Collapsible collapsed={!isOpen}>{linhas(rest)}</Collapsible>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.more}>
        <Text color={colors.green} look="note">
          {isOpen ? 'Ver menos' : 'Ver mais'}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...row,
    borderBottomColor: colors.menuBorderGray,
    borderBottomWidth: 1,
    gap: space.m,
    paddingVertical: space.s,
  },
  more: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
