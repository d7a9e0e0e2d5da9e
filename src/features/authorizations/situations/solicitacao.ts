import { isOneOf } from './autorizacao';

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
