import type { Maybe } from '@/core/maybe';
import { colors } from '@/ui/theme';
import type { ItemSolicitacao } from '../records';
import { type CoresSituacao, IS_ANALISE, IS_PENDENTE, situacaoCores } from './autorizacao';
import * as request from './solicitacao';

// A request that has become an authorization is in the authorization's situation.

export const isEmAnalise = ({ autorizacao, solicitacao }: ItemSolicitacao) =>
  autorizacao
    ? IS_ANALISE(autorizacao.situacao)
    : request.IS_AGUARDANDO_ANALISE(solicitacao?.situacao);

export const isParaComplementar = ({ autorizacao, solicitacao }: ItemSolicitacao) =>
  autorizacao
    ? IS_PENDENTE(autorizacao.situacao)
    : request.IS_PENDENTE_ENVIO_INFO(solicitacao?.situacao);

export const COMPLEMENTAR = 'A guia precisa ser complementada';

export const hasMensagens = ({ solicitacao }: ItemSolicitacao) =>
  request.IS_PENDENTE_ENVIO_INFO(solicitacao?.situacao) ||
  Boolean(solicitacao?.id && solicitacao.singularPermiteEnvioMensagem);

export function labelOf({ autorizacao, solicitacao }: ItemSolicitacao) {
  const { situacao, situacaoDesc } = autorizacao ?? solicitacao ?? {};
  return situacaoDesc || situacao;
}

export const coresOf = ({ autorizacao, solicitacao }: ItemSolicitacao) =>
  autorizacao ? situacaoCores(autorizacao.situacao) : request.situacaoCores(solicitacao?.situacao);

const LIGHT: string[] = [colors.lightLimeGreen2, colors.lightGray3, colors.darkYellow2];

/** A situation's ground, and a text colour that can be read on it. */
export function legible(cores: Maybe<CoresSituacao>) {
  const bgColor = cores?.bgColor ?? colors.lightGray3;
  return { bgColor, textColor: LIGHT.includes(bgColor) ? colors.darkGray : cores?.labelColor };
}
