/*
 * Builds a thousand invented providers once, when the module loads, and draws one of them as a
 * row. Each field follows from the index alone, so the data is the same on every run.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

/**
 * With three names and five specialties, a pair comes back only after 15 rows: index 15 has the
 * same two as index 0. Changing either length changes that cycle.
 */
const NAMES = ['Ana Prado', 'Caio Menezes', 'Clínica Santa Luzia de Diagnóstico por Imagem'];
const SPECIALTIES = ['Cardiologia', 'Pediatria', 'Ortopedia', 'Dermatologia', 'Clínica médica'];

/** Rows of unequal height, as real ones are. */
export const providers = Array.from({ length: 1000 }, (_, index) => ({
  id: index + 1,
  name: NAMES[index % NAMES.length],
  specialty: SPECIALTIES[index % SPECIALTIES.length],
  address: `Rua das Araucárias, ${index + 1}`,
  isUrgent: index % 4 === 1,
}));

export type Provider = (typeof providers)[number];

/**
 * The tag makes every fourth row taller: those with id 2, 6, 10 and so on.
 */
export const ProviderRow = ({ name, specialty, address, isUrgent }: Provider) => (
  <Touchable style={styles.row}>
    <View style={flex}>
      <Text look="strong">{name}</Text>
      <Text look="detail">{specialty}</Text>
      <Text look="caption">{address}</Text>
      {isUrgent && <CapsuleTag label="Urgência" type="green" />}
    </View>
    <Icon color={colors.green} name="thin-arrow-right" size={14} />
  </Touchable>
);

const styles = StyleSheet.create({ row: { ...row, gap: space.m, paddingVertical: 12 } });
