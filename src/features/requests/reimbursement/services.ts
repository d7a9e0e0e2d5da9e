import {
  addressOf,
  apiClient,
  asPdf,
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
  NovaSolicitacao,
  ParametrosSolicitacao,
  Solicitacao,
  SolicitacaoCriada,
} from './records';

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

/** Files go to a request by its id: where the list has none, it can't show one to go on with. */
async function listarComId(cartao: string) {
  const list = await listarReembolso(cartao);
  return list.ok && list.data.some(({ id }) => !id) ? NOT_SHOWN : list;
}

const awaitsFilesOf =
  ({ valor, motivo }: NovaSolicitacao) =>
  (listed: Solicitacao) =>
    listed.valor === valor && listed.motivo === motivo && !listed.anexos?.length;

/** The files follow, to what it answers with. */
export const postEnviarSolicitacao = service(
  REEMBOLSOS,
  async (url, data: NovaSolicitacao): Promise<Outcome<SolicitacaoCriada>> => {
    const { beneficiario } = data;
    const made = await apiClient.post<Pick<Solicitacao, 'id'>>(url, {
      data,
      expects: ({ id }) => id,
      ifLost: await newIn(() => listarComId(beneficiario), awaitsFilesOf(data)),
    });
    return made.ok ? success({ id: Number(made.data.id), beneficiario }) : made;
  },
);

async function getAnexos({ id, beneficiario }: SolicitacaoCriada) {
  const list = await listarReembolso(beneficiario);
  if (!list.ok) return list;
  const listed = list.data.find((each) => each.id === id);
  return listed ? success(listed.anexos) : NOT_SHOWN;
}

export const postUploadFotoSolicitacao = service(
  `${REEMBOLSOS}/{id}`,
  async (url, file: ArquivoEnvio, isLast: boolean, solicitacao: SolicitacaoCriada) =>
    postAnexo<Comprovante>({ url, vars: { id: solicitacao.id } }, file, isLast, {
      part: 'anexo',
      ifLost: await newFile(() => getAnexos(solicitacao), {}),
    }),
);

export const getCarta = service(ANEXO, (url, file: string) =>
  apiClient.get<ArrayBuffer>(url, {
    ...asPdf,
    clientConfig: { ...asPdf.clientConfig, tokenParam: 'access_token' },
    params: { file },
  }),
);
