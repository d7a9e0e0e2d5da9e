import type { ItemSolicitacao } from '../records';
import { IS_ANALISE, IS_PENDENTE } from './autorizacao';
import { situacaoCores } from './cores';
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
  situacaoCores((autorizacao ?? solicitacao)?.situacao);
