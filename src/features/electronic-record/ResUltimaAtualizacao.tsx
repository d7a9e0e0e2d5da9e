import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** What the record's home hands to its tabs. */
export interface ResTabProps {
  /** When the cooperative last brought the record up to date; empty if it never has. */
  dataUltimaSincronizacao: Maybe<string>;
}

/** How new the record is: the first line of both tabs. */
export function ResUltimaAtualizacao({ dataUltimaSincronizacao }: ResTabProps) {
  const ultimaAtualizacao = formatDate(dataUltimaSincronizacao, 'DD/MM/YYYY [ÀS] HH:mm');
  return (
    <Text color={colors.grayLight} look="footnote">
      {ultimaAtualizacao
        ? `ÚLTIMA ATUALIZAÇÃO FEITA EM ${ultimaAtualizacao}`
        : 'AINDA NÃO HÁ REGISTRO DE ATUALIZAÇÃO'}
    </Text>
  );
}
