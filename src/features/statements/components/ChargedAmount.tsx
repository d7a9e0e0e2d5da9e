import { StyleSheet } from 'react-native';
import { formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** What the member pays for an entry, under the rows of its detail. */
export const ChargedAmount = ({ label, valor }: { label: string; valor: Maybe<number> }) => (
  <Text look="detail" style={styles.line}>
    {label}
    <Text look="label">{formatReais(valor)}</Text>
  </Text>
);

const styles = StyleSheet.create({
  line: { paddingVertical: space.m, textAlign: 'right' },
});
