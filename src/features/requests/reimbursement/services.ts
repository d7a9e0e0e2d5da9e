import {
  addressOf,
  apiClient,
  asPaper,
  NOT_SHOWN,
  newIn,
  type Outcome,
  service,
  success,
} from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { type ArquivoEnvio, newFile, postAnexo } from '@/forms/attachments/postAnexo';
import type {
  Comprovante,
  IdSolicitacao,
  NovaSolicitacao,
  ParametrosSolicitacao,
  Solicitacao,
  SolicitacaoCriada,
} from './records';
import { findSolicitacao } from './solicitacao';

const REEMBOLSOS = '/beneficiario/app/v1/reembolsos';
const ANEXO = `${REEMBOLSOS}/anexo`;

export const GET_PARAMETROS_SOLICITACAO_REEMBOLSO = `${REEMBOLSOS}/parametros-solicitacao`;

/** The address of a file that came with a request. */
export const getFoto = (anexo: string) => addressOf(`${ANEXO}?file=${encodeURIComponent(anexo)}`);

/** The newest first. Without a card there are none. */
export const listarReembolso = service(
  `${REEMBOLSOS}/{cartao}`,
  async (url, cartao: Maybe<string>): Promise<Outcome<Solicitacao[]>> =>
    cartao ? apiClient.list<Solicitacao>({ url, vars: { cartao } }) : success([]),
);

/** Its failure is told by the screen: without it no request can be made. */
export const getParametroSolicitacao = service(GET_PARAMETROS_SOLICITACAO_REEMBOLSO, (url) =>
  apiClient.get<ParametrosSolicitacao>(url, { hideSupport: true, hideToast: true }),
);

const hasId = (listed: Solicitacao): listed is Solicitacao & { id: IdSolicitacao } =>
  listed.id != null;

/** Those that a new request could be. Files go to it by its id: a list without can't show it. */
async function listarSemAnexos({ beneficiario, valor, motivo }: NovaSolicitacao) {
  const list = await listarReembolso(beneficiario);
  if (!list.ok) return list;
  const waiting = list.data.filter(
    (each) => each.valor === valor && each.motivo === motivo && !each.anexos?.length,
  );
  return waiting.every(hasId) ? success(waiting) : NOT_SHOWN;
}

/** The files follow, to what it answers with. */
export const postEnviarSolicitacao = service(
  REEMBOLSOS,
  async (url, data: NovaSolicitacao): Promise<Outcome<SolicitacaoCriada>> => {
    const made = await apiClient.post<Omit<SolicitacaoCriada, 'beneficiario'>>(url, {
      data,
      expects: ({ id }) => id,
      ifLost: newIn(
        () => listarSemAnexos(data),
        () => true,
      ),
    });
    if (!made.ok) return made;
    const { id, protocolo } = made.data;
    return success({ id, protocolo, beneficiario: data.beneficiario });
  },
);

async function getAnexos(criada: SolicitacaoCriada) {
  const list = await listarReembolso(criada.beneficiario);
  if (!list.ok) return list;
  const listed = findSolicitacao(list.data, criada);
  return listed ? success(listed.anexos) : NOT_SHOWN;
}

export const postUploadFotoSolicitacao = service(
  `${REEMBOLSOS}/{id}`,
  (url, file: ArquivoEnvio, isLast: boolean, solicitacao: SolicitacaoCriada) =>
    postAnexo<Comprovante>({ url, vars: { id: solicitacao.id } }, file, isLast, {
      part: 'anexo',
      ifLost: newFile(() => getAnexos(solicitacao), {}),
    }),
);

export const getCarta = service(ANEXO, (url, file: string) =>
  apiClient.get<ArrayBuffer>(url, {
    ...asPaper,
    clientConfig: { ...asPaper.clientConfig, tokenParam: 'access_token' },
    params: { file },
  }),
);
