/*
 * Draws the summary of a statement: a heading with its explanation, a table of totals by service,
 * and a note on the copay. `sumOf` supplies the sums and also decides whether the sum-dependent
 * parts appear at all. The table measures the heading of its last column and passes that width to
 * each line, which keeps the amounts aligned.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { ListItem } from '@/ui/kit/ListItem';
import type { TextLook } from '@/ui/looks';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { AboutExtrato } from './AboutExtrato';
import type { TotalUtilizacao } from './services';

/**
 * Shared with the statement screen, which shows the same words when its list is empty.
 */
export const NO_USES = 'Nenhum extrato de utilização encontrado.';

type Totais = Maybe<TotalUtilizacao[]>;

/** In cents, so that a charge and its refund leave nothing. */
export const sumOf = (totais: Totais, field: 'valorTotal' | 'valorCoparticipacaoTotal') =>
  (totais ?? []).reduce((cents, total) => cents + Math.round((total[field] ?? 0) * 100), 0) / 100;

/**
 * Explains the asterisk that stands beside the copay labels.
 */
export const NotaCoparticipacao = () => (
  <Text look="caption" style={styles.note}>
    * Pode haver alterações nos valores de coparticipação apresentados
  </Text>
);

/** The totals of a statement, by kind of service. */
export const ResumoExtrato = ({ totais }: { totais: Totais }) => (
  <>
    <View style={styles.title}>
      <Text accessibilityRole="header" look="heading">
        Resumo do extrato
      </Text>
      <AboutExtrato />
    </View>
    <ListItem>
      {totais?.length ? (
        <Tabela totais={totais} />
      ) : (
        <Text color={colors.grayLight} look="label">
          {NO_USES}
        </Text>
      )}
    </ListItem>
    {sumOf(totais, 'valorCoparticipacaoTotal') !== 0 && <NotaCoparticipacao />}
  </>
);

/**
 * Expects at least one total; the caller shows a text in place of an empty table.
 */
function Tabela({ totais }: { totais: TotalUtilizacao[] }) {
  // The last column is as wide as its heading, at whatever size the member reads.
  const [width, setWidth] = useState<number>();
  // Each amount is rounded to whole cents before adding. Thus 0.1 and 0.2 become 10 + 20 = 30
  // cents and give 0.3, where adding the fractions would give 0.30000000000000004. Missing amounts
  // count as 0.
  const procedimentos = sumOf(totais, 'valorTotal');
  const coparticipacao = sumOf(totais, 'valorCoparticipacaoTotal');
  // Compared with 0 and not tested for being positive, so a negative balance still gets its
  // headings and its total.
  const hasValues = procedimentos !== 0 || coparticipacao !== 0;

  // The width is undefined until the heading has been laid out, so the lines first take their
  // natural width and are drawn again once it is known. The headings depend on `hasValues`;
  // without them nothing is measured. In a line, a missing or zero amount becomes an empty text,
  // while the total line formats even a sum of 0.
  return (
    <View style={flex}>
      {hasValues && (
        <View style={[styles.values, styles.headings]}>
          <Text look="label" style={styles.value}>
            Valor proced.
          </Text>
          <Text look="label" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
            Coparticipação*
          </Text>
        </View>
      )}
      {totais.map(({ qtdTotal, servico, valorTotal, valorCoparticipacaoTotal }, index) => (
        <Line
          coparticipacao={valorCoparticipacaoTotal ? formatReais(valorCoparticipacaoTotal) : ''}
          isRuled={index > 0}
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move
          key={index}
          label={`${qtdTotal ?? ''} ${servico ?? ''}`.trim()}
          look="note"
          procedimentos={valorTotal ? formatReais(valorTotal) : ''}
          width={width}
        />
      ))}
      {hasValues && (
        <Line
          coparticipacao={formatReais(coparticipacao)}
          isRuled
          label="Total"
          look="label"
          procedimentos={formatReais(procedimentos)}
          width={width}
        />
      )}
    </View>
  );
}

/**
 * The amounts arrive as finished texts, so the same line serves a single service and the total.
 */
interface LineProps {
  label: string;
  procedimentos: string;
  coparticipacao: string;
  look: TextLook;
  /**
   * Draws the rule above the line; the first service has none.
   */
  isRuled: boolean;
  /**
   * Undefined until the column heading has been measured.
   */
  width: number | undefined;
}

/** Values that find no room beside their label go under it. */
const Line = ({ label, procedimentos, coparticipacao, look, isRuled, width }: LineProps) => (
  <View style={[styles.line, isRuled && styles.ruled]}>
    <Text look={look} style={styles.label}>
      {label}
    </Text>
    <View style={styles.values}>
      <Text look={look}>{procedimentos}</Text>
      <Text look={look} style={[styles.value, { width }]}>
        {coparticipacao}
      </Text>
    </View>
  </View>
);

/**
 * `line` may wrap, and `values` grows to fill the row it lands in. With its content set to the
 * end, the amounts stay at the right edge both beside the label and below it. `value` aligns its
 * text to the right within the measured column.
 */
const styles = StyleSheet.create({
  title: { ...row, gap: space.s, marginBottom: space.s },
  note: { marginBottom: space.m },
  headings: { alignItems: 'flex-end' },
  line: { ...row, columnGap: space.s, flexWrap: 'wrap', paddingVertical: space.s },
  ruled: { borderTopColor: colors.menuBorderGray, borderTopWidth: StyleSheet.hairlineWidth },
  label: { flexShrink: 1 },
  values: { ...row, flexGrow: 1, flexShrink: 1, gap: space.m, justifyContent: 'flex-end' },
  value: { flexShrink: 1, textAlign: 'right' },
});
