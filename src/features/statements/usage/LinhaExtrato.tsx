/*
 * Flattens the day groups of a statement into rows and draws a row by its kind. `linhasOf` keeps
 * the order of the groups and places a date before, and possibly a note after, the entries of
 * each. `LinhaExtrato` writes the date heading itself, with fallbacks for dates that can't be
 * formatted or are absent.
 */
import { StyleSheet } from 'react-native';
import { capitalizeFirstLetterOfWords, formatarReais, formatLongDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { LancamentoItem } from '../components/LancamentoItem';
import { NotaCoparticipacao, sumOf } from './ResumoExtrato';
import type { GrupoData, LancamentoUtilizacao, TotalUtilizacao } from './services';

type Linha =
  | { kind: 'date'; data: Maybe<string> }
  | { kind: 'entry'; lancamento: LancamentoUtilizacao }
  | { kind: 'note' };

/** The groups as one run of rows, so that only those near the screen are drawn. */
export function linhasOf(groups: GrupoData[], totais: Maybe<TotalUtilizacao[]>) {
  // The sum is taken over the whole statement, so either every group ends with the note or none
  // does. Copays of 10 and -10 cancel out and leave it off.
  const note: Linha[] = sumOf(totais, 'valorCoparticipacaoTotal') ? [{ kind: 'note' }] : [];
  // A day with two entries and a note becomes four rows: date, entry, entry, note.
  return groups.flatMap(({ data, prestador }): Linha[] => [
    { kind: 'date', data },
    ...prestador.map((lancamento): Linha => ({ kind: 'entry', lancamento })),
    ...note,
  ]);
}

interface LinhaExtratoProps {
  linha: Linha;
  onPress: (lancamento: LancamentoUtilizacao) => void;
}

/** Without a heading of their own, undated entries would read as of the day above them. */
const NO_DATE = 'Data não informada';

/**
 * A missing or zero amount gives false in place of a text.
 */
const amount = (label: string, valor: Maybe<number>) =>
  Boolean(valor) && `${label}: ${formatarReais(valor)}`;

export function LinhaExtrato({ linha, onPress }: LinhaExtratoProps) {
  if (linha.kind === 'note') return <NotaCoparticipacao />;
  if (linha.kind === 'date') {
    // `||` passes over empty strings as well as null: first the long date, then the date as it was
    // received, and last the fixed text.
    return (
      <Text accessibilityRole="header" look="heading" style={styles.date}>
        {capitalizeFirstLetterOfWords(formatLongDate(linha.data)) || linha.data || NO_DATE}
      </Text>
    );
  }

  // Only entries get this far, since the other two kinds have returned.
  const { evento, descricao, quantidade, valorPago, valorCoparticipacao } = linha.lancamento;
  return (
    <LancamentoItem
      descricao={descricao}
      evento={evento}
      lines={[
        `Quantidade: ${quantidade ?? ''}`,
        amount('Valor do Procedimento', valorPago),
        amount('Valor da Coparticipação*', valorCoparticipacao),
      ]}
      onPress={() => onPress(linha.lancamento)}
    />
  );
}

const styles = StyleSheet.create({
  date: { marginVertical: space.s },
});
