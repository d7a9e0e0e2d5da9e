import { FUNCIONALIDADES } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { hasPermission } from '@/core/permissions';
import type { Autorizacao, Solicitante } from '../records';

/** Of an authorization. Requests have names of their own, beside this file. */
export const Situacao = {
  AUTORIZADA: '1',
  EM_ANALISE: '2',
  NEGADA: '3',
  PENDENTE: '4',
  PENDENTE_OUTRO: '5',
  CANCELADA: '6',
  PARCIALMENTE_AUTORIZADA: '7',
} as const;

export const isOneOf =
  (...situacoes: string[]) =>
  (situacao: Maybe<string>) =>
    situacoes.some((each) => each === situacao);

export const IS_AUTORIZADA = isOneOf(Situacao.AUTORIZADA, Situacao.PARCIALMENTE_AUTORIZADA);
export const IS_NEGADA = isOneOf(Situacao.NEGADA);
export const IS_ANALISE = isOneOf(Situacao.EM_ANALISE);
export const IS_CANCELADA = isOneOf(Situacao.CANCELADA);
export const IS_PENDENTE = isOneOf(Situacao.PENDENTE, Situacao.PENDENTE_OUTRO);
export const IS_PARC_AUTORIZADA = isOneOf(Situacao.PARCIALMENTE_AUTORIZADA);
export const EXIBIR_MOTIVO_NEGATIVA = isOneOf(Situacao.NEGADA, Situacao.PARCIALMENTE_AUTORIZADA);

/** Where nothing is authorized, the protocol is what the member quotes. */
export const SITUACOES_PROTOCOLO: string[] = [
  Situacao.EM_ANALISE,
  Situacao.NEGADA,
  Situacao.PENDENTE,
  Situacao.PENDENTE_OUTRO,
  Situacao.CANCELADA,
];

/** Null says that the cooperative has no objection; a missing field, that it has no letters. */
const allows = (field: Maybe<boolean | string>) => field === null || Boolean(field);

export const EXIBIR_CARTA_NEGATIVA = (autorizacao: Maybe<Autorizacao>) =>
  EXIBIR_MOTIVO_NEGATIVA(autorizacao?.situacao) &&
  allows(autorizacao?.cartaNegativaHabilitada) &&
  allows(autorizacao?.cartaProcedimentoNegadoPdf);

/** While drawing, hand it the test of `useCheckPermissions`, which follows a renewed token. */
export function PERMITE_VISUALIZAR_PROCEDIMENTOS(
  autorizacao: Maybe<Autorizacao>,
  semPendentes = false,
  isAllowed = (codes: string[]) => codes.every((code) => hasPermission(code)),
) {
  const situacao = autorizacao?.situacao;
  if (IS_AUTORIZADA(situacao)) return true;
  if (IS_ANALISE(situacao) || IS_NEGADA(situacao))
    return isAllowed([FUNCIONALIDADES.FUNC_AUTORIZACOES_VER_ANALISE_NEGADA]);
  return (
    !semPendentes &&
    IS_PENDENTE(situacao) &&
    isAllowed([FUNCIONALIDADES.FUNC_AUTORIZACOES_PENDENCIA])
  );
}

export const nomeSolicitante = (solicitante: Maybe<Solicitante>) =>
  solicitante?.nome ? `${solicitante.sexo === 'F' ? 'Dra.' : 'Dr.'} ${solicitante.nome}` : '';
