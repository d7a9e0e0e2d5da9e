/*
 * Holds the two pieces that the simulation screens share: a procedure's code over its description,
 * and a loading placeholder. By default the placeholder has blocks of 16, 100 and 100; heights of
 * [200] give 16 and 200.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Procedimento } from '../procedures/services';

export const ProcedimentoName = ({ of }: { of: Procedimento }) => (
  <View style={styles.name}>
    <Text look="caption">Código: {of.evento}</Text>
    <Text>{of.descricao}</Text>
  </View>
);

/** A title over blocks of these heights. */
export const Waiting = ({ heights = [100, 100] }: { heights?: number[] }) => (
  <Skeleton blocks={[{ height: 16, width: '70%' }, ...heights.map((height) => ({ height }))]} />
);

const styles = StyleSheet.create({ name: { gap: space.xxs } });
