import type { Maybe } from '@/core/maybe';
import { colors } from '@/ui/theme';

export interface CoresSituacao {
  bgColor: string;
  labelColor: string;
}

export function situacaoCores(situacao: Maybe<string>): CoresSituacao | undefined {
  switch (situacao) {
    case 'CONCLUIDA':
    case 'SOLICITACAO_RECEBIDA':
      return { bgColor: colors.lightLimeGreen2, labelColor: colors.white };
    case 'PENDENTE_ENVIO_FOTO':
    case 'PENDENTE_ENVIO_INFORMACAO':
      return { bgColor: colors.purple, labelColor: colors.white };
    case 'PENDENTE':
    case 'EM_ANDAMENTO':
      return { bgColor: colors.darkYellow2, labelColor: colors.white };
    case 'CANCELADA':
      return { bgColor: colors.lightGray3, labelColor: colors.gray };
    default:
      return undefined;
  }
}
