import { StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import type { BoletoInadimplente } from '@/core/member';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

export const TitulosBeneficiario = ({ data }: { data: BoletoInadimplente[] }) => (
  <View style={styles.table}>
    <Text accessibilityRole="header" look="title" style={styles.title}>
      Titulos em atraso
    </Text>
    <View style={[styles.row, styles.head]}>
      <Text look="label">Mês</Text>
      <Text look="label">Valor</Text>
    </View>
    {data.map(({ competencia, valor }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a title may have no number, and none moves
      <View accessible key={place} style={styles.row}>
        <Text>{competencia}</Text>
        <Text look="strong">{formatReais(valor)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { borderColor: colors.menuBorderGray, borderTopWidth: 1, paddingTop: space.m },
  title: { marginBottom: space.s },
  row: { ...row, justifyContent: 'space-between', padding: space.s },
  head: { backgroundColor: colors.lightGray, borderRadius: 4 },
});
