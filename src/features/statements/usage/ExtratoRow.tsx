/*
 * Turns the day groups of a statement into one flat list of rows and draws each row by its kind.
 * `asRows` puts a date before the entries of its group and, when there is a copay, a note after
 * them. `ExtratoRow` then draws one such row and reports a press with the whole entry.
 */
import { formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { DateHeading } from '@/ui/kit/DateHeading';
import { LancamentoItem } from '../components/LancamentoItem';
import { NotaCoparticipacao, sumOf } from './ResumoExtrato';
import type { GrupoData, LancamentoUtilizacao, TotalUtilizacao } from './services';

type Row =
  | { kind: 'date'; data: Maybe<string> }
  | { kind: 'entry'; lancamento: LancamentoUtilizacao }
  | { kind: 'note' };

/** The groups as one run of rows, so that only those near the screen are drawn. */
export function asRows(groups: GrupoData[], totais: Maybe<TotalUtilizacao[]>) {
  // Holds one note or none, so that it can be spread after each group without a test there. With a
  // copay, groups of two and one entries give 4 + 3 = 7 rows; without it, 5.
  const note: Row[] = sumOf(totais, 'valorCoparticipacaoTotal') ? [{ kind: 'note' }] : [];
  return groups.flatMap(({ data, prestador }): Row[] => [
    { kind: 'date', data },
    ...prestador.map((lancamento): Row => ({ kind: 'entry', lancamento })),
    ...note,
  ]);
}

interface ExtratoRowProps {
  item: Row;
  onPress: (lancamento: LancamentoUtilizacao) => void;
}

/**
 * Gives false for a missing or zero amount, so the line has no text such as a price of nothing.
 */
const amount = (label: string, valor: Maybe<number>) =>
  Boolean(valor) && `${label}: ${formatReais(valor)}`;

/**
 * The two early returns leave `entry` as the only kind, which is what lets the code below read
 * `item.lancamento`.
 */
export function ExtratoRow({ item, onPress }: ExtratoRowProps) {
  if (item.kind === 'note') return <NotaCoparticipacao />;
  if (item.kind === 'date') return <DateHeading capitals date={item.data} />;

  const { evento, descricao, quantidade, valorPago, valorCoparticipacao } = item.lancamento;
  return (
    <LancamentoItem
      descricao={descricao}
      evento={evento}
      lines={[
        `Quantidade: ${quantidade ?? ''}`,
        amount('Valor do Procedimento', valorPago),
        amount('Valor da Coparticipação*', valorCoparticipacao),
      ]}
      onPress={() => onPress(item.lancamento)}
    />
  );
}
