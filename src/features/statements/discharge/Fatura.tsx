/*
 * Draws one paid bill as a list item: first the bill's own figures as pairs of label and value,
 * then, if it has a breakdown, a title and each member's part. The breakdown is split off from the
 * bill, and the remaining fields go to the block of figures. Amounts pass through formatReais and
 * days through dayOf before they reach a row.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { DeclaracaoQuitacaoStyle as styles } from './DeclaracaoQuitacaoStyle';
import { dayOf } from './dates';
import type { FaturaPaga, Parcela } from './services';

/**
 * Chosen by responsavelFinanceiro: true reads "Titular", while false, null and a missing flag read
 * "Dependente".
 */
const TipoBen = { TITULAR: 'Titular', DEPENDENTE: 'Dependente' } as const;

/** A paid bill, with each member's part of it. */
export const Fatura = ({ detalhamento, ...dados }: FaturaPaga) => (
  <ListItem>
    <View style={styles.bill}>
      <DadosFatura {...dados} />
      {detalhamento && <TitleBeneficiario />}
      {detalhamento?.map((parcela, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part need not name its card
        <Fragment key={index}>
          <BeneficiarioDependente {...parcela} />
          <LineSeparator indice={index + 1} total={detalhamento.length} />
        </Fragment>
      ))}
    </View>
  </ListItem>
);

/**
 * A date without a day number shows as "-": "2024-03-05" becomes 05/03/2024, but "2024-03" has no
 * day to show.
 */
const DadosFatura = ({ fatura, vencimento, pagamento, desconto, acrescimo, valor }: FaturaPaga) => (
  <>
    <Row label="Fatura:" value={fatura} />
    <Row label="Data vencimento:" value={dayOf(vencimento)} />
    <Row label="Data pagamento:" value={dayOf(pagamento)} />
    <Row label="Desconto:" value={formatReais(desconto)} />
    <Row label="Juros/multa/acréscimos:" value={formatReais(acrescimo)} />
    <Row isStrong label="Valor pago:" value={formatReais(valor)} />
  </>
);

const TitleBeneficiario = () => (
  <>
    <View style={styles.line} />
    <Text look="detail" weight="bold">
      Valor por beneficiário
    </Text>
  </>
);

/**
 * The part is a single accessible element, so a screen reader takes name, role, amount and card
 * together. Without a card number the icon goes too; the explicit null keeps an empty string from
 * landing in the View, where React Native expects text to be inside a Text.
 */
const BeneficiarioDependente = ({
  nomeBeneficiario,
  responsavelFinanceiro,
  valor,
  numeroCartao,
}: Parcela) => (
  <View accessible>
    <Text look="detail" weight="bold">
      {nomeBeneficiario}
    </Text>
    <Row
      isStrong
      label={responsavelFinanceiro ? TipoBen.TITULAR : TipoBen.DEPENDENTE}
      value={formatReais(valor)}
    />
    {numeroCartao ? (
      <View style={styles.besideIcon}>
        <Icon color={colors.mediumGray} name="credit-card" size={15} />
        <Text look="caption">{numeroCartao}</Text>
      </View>
    ) : null}
  </View>
);

/**
 * indice counts from 1, so the line stands between parts and not after the last: of three parts, 1
 * and 2 are below the total and get one, 3 does not.
 */
const LineSeparator = ({ indice, total }: { indice: number; total: number }) =>
  indice < total && <View style={styles.line} />;

interface RowProps {
  label: string;
  value: Maybe<string>;
  isStrong?: boolean;
}

const Row = ({ label, value, isStrong }: RowProps) => (
  <View accessible style={styles.pair}>
    <Text color={colors.grayLight} look="detail">
      {label}
    </Text>
    <Text look="detail" style={styles.value} weight={isStrong ? 'bold' : undefined}>
      {value}
    </Text>
  </View>
);
