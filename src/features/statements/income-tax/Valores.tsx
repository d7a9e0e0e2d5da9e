/*
 * Draws one member's year in two blocks: the fees paid with their non-deductible part, then the
 * refunds, one row for each provider. It only formats what it is given and keeps no state. An
 * empty refund list is stated in words, while a missing one leaves the card without text or
 * heading, since it is not known to be empty.
 */
import { StyleSheet, View } from 'react-native';
import { formatCnpj, formatReais } from '@/core/format';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ListItem } from '@/ui/kit/ListItem';
import { TextCenter, TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { Reembolso, ValoresIR } from './services';

/** The figures of one member. */
export const Valores = ({ valorPago, devolucao, reembolso }: ValoresIR) => (
  <View>
    <Text accessibilityRole="header" look="heading" style={styles.title}>
      Mensalidades
    </Text>
    <InfoItem label="Valor pago:" value={formatReais(valorPago)} />
    <InfoItem
      label="Parcela não dedutível (devolução):"
      showBorderBottom={false}
      value={formatReais(devolucao)}
    />
    <Text accessibilityRole="header" look="heading" style={styles.title}>
      Reembolso de serviços médicos
    </Text>
    <ListItem style={styles.card}>
      <View style={flex}>
        {reembolso?.length === 0 && (
          <Text look="detail" style={TextCenter}>
            Não possui reembolso
          </Text>
        )}
        {reembolso?.length ? <Text look="label">Prestador</Text> : null}
        {reembolso?.map((each, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a provider may stand there twice
          <Prestador key={index} {...each} />
        ))}
      </View>
    </ListItem>
  </View>
);

/**
 * `accessible` joins name, number and amount into one element, so a screen reader reads the refund
 * as a whole.
 */
const Prestador = ({ prestador, cnpjCpf, valorReembolso }: Reembolso) => (
  <View accessible style={styles.prestador}>
    <View style={styles.name}>
      <Text look="detail" style={TextTransform}>
        {prestador}
      </Text>
      <Text look="caption">{formatCnpj(cnpjCpf)}</Text>
    </View>
    <Text look="label" style={styles.amount}>
      {formatReais(valorReembolso)}
    </Text>
  </View>
);

/**
 * In a refund row the name claims at least 60% of the width. In a row 300 wide that is 180, so an
 * amount that needs more than 120 less the column gap wraps to the next line, where its automatic
 * left margin still holds it to the right.
 */
const styles = StyleSheet.create({
  title: { marginTop: space.m },
  card: { marginTop: space.s },
  prestador: {
    ...row,
    borderTopColor: colors.menuBorderGray,
    borderTopWidth: 1,
    columnGap: space.m,
    // With large texts the amount goes below, so that the provider's number is never broken.
    flexWrap: 'wrap',
    marginTop: space.s,
    paddingTop: space.s,
  },
  name: { flex: 1, minWidth: '60%' },
  amount: { marginLeft: 'auto' },
});
