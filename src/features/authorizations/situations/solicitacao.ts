import type { Maybe } from '@/core/maybe';
import { colors } from '@/ui/theme';
import { type CoresSituacao, isOneOf } from './autorizacao';

/** Of a request. Authorizations have codes of their own. */
export const Situacao = {
  PENDENTE: 'PENDENTE',
  PENDENTE_ENVIO_FOTO: 'PENDENTE_ENVIO_FOTO',
  PENDENTE_ENVIO_INFORMACAO: 'PENDENTE_ENVIO_INFORMACAO',
  EM_ANDAMENTO: 'EM_ANDAMENTO',
  CANCELADA: 'CANCELADA',
  CONCLUIDA: 'CONCLUIDA',
  SOLICITACAO_RECEBIDA: 'SOLICITACAO_RECEBIDA',
} as const;

export const Ordenacao = { POR_STATUS: '1', POR_DATA: '3' } as const;

export const IS_AGUARDANDO_ANALISE = isOneOf(Situacao.PENDENTE, Situacao.EM_ANDAMENTO);
export const IS_PENDENTE_ENVIO_INFO = isOneOf(
  Situacao.PENDENTE_ENVIO_FOTO,
  Situacao.PENDENTE_ENVIO_INFORMACAO,
);
export const IS_CANCELADA = isOneOf(Situacao.CANCELADA);
export const EXIBIR_JUSTIFICATIVA = isOneOf(
  Situacao.CANCELADA,
  Situacao.CONCLUIDA,
  Situacao.SOLICITACAO_RECEBIDA,
);

export function situacaoCores(situacao: Maybe<string>): CoresSituacao | undefined {
  switch (situacao) {
    case Situacao.CONCLUIDA:
    case Situacao.SOLICITACAO_RECEBIDA:
      return { bgColor: colors.lightLimeGreen2, labelColor: colors.white };
    case Situacao.PENDENTE_ENVIO_FOTO:
    case Situacao.PENDENTE_ENVIO_INFORMACAO:
      return { bgColor: colors.purple, labelColor: colors.white };
    case Situacao.PENDENTE:
    case Situacao.EM_ANDAMENTO:
      return { bgColor: colors.darkYellow2, labelColor: colors.white };
    case Situacao.CANCELADA:
      return { bgColor: colors.lightGray3, labelColor: colors.gray };
    default:
      return undefined;
  }
}
