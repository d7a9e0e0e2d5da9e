import { apiClient, failure, type Reporting, restOfPath, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { getState } from '@/core/store';
import {
  type ArquivoEnvio,
  postAnexo,
  type Sent,
  UPLOAD_TIMEOUT,
} from '@/forms/attachments/postAnexo';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import type { ItemSolicitacao, MensagemSolicitacao, Solicitacao } from '../records';
import { isIntegrationRefusal } from '../services';
import { type NovaSolicitacao, requestBody } from '../wizard/confirmation/requestBody';
import type { FotoGuia, LeituraGuia, Procedimento, SingularCidade } from '../wizard/record';

type Id = number | string;

export interface PesquisaSolicitacoes {
  cartaoUsuario: string;
  /** One of `Ordenacao`. */
  ordenacao: string;
  /** Absent or zero: any period. */
  qtdDias?: number;
  autorizacao?: string;
  protocolo?: string;
}

export const getSolicitacoesPendentes = service(
  '/autorizacao/app/v3/solicitacoes/pesquisar',
  (url, pesquisa: PesquisaSolicitacoes, reporting?: Reporting) =>
    apiClient.get<ItemSolicitacao[]>(url, {
      ...reporting,
      params: { ...pesquisa, qtdDias: pesquisa.qtdDias || undefined },
      hideSupport: true,
      expects: Array.isArray,
    }),
);

/** Lets the sheet in which the city was chosen close before a failure opens a page. */
const CITY_PAUSE = 500;

/** The first of the answer is the unit that serves the city. None serves a city without a code. */
export const validarCidade = service(
  '/autorizacao/app/v1/solicitacoes/singular/{cidade}',
  async (url, cidade: Maybe<Id>) => {
    if (!cidade) return success<SingularCidade[]>([]);
    await clock.sleep(CITY_PAUSE);
    return apiClient.get<SingularCidade[]>({ url, vars: { cidade } }, { ifEmpty: [] });
  },
);

export type ProfissionalEncontrado = Received<{
  crm?: Id;
  nome?: string;
  ufCrm?: string;
  codigoPrestador?: Id;
  codigoSingular?: Id;
}>;

/** An empty record when the directory doesn't know the professional. */
export const getSolicitante = service(
  '/guia-medico/app/v1/prestador/{numero}/{uf}/{codigoSingular}',
  (url, numero: string, uf: string, codigoSingular: Maybe<Id>) =>
    apiClient.get<ProfissionalEncontrado>(
      { url, vars: { numero: numero.replaceAll('/', ''), uf, codigoSingular } },
      { ifEmpty: {} },
    ),
);

/** Its sheet tells of a failure: a toast would outlast the code, and cover the next one's answer. */
export const getProcedimento = service(
  '/autorizacao/app/v1/solicitacoes/{cartao}/{singular}/evento/{codigo}',
  (url, cartao: Maybe<string>, singular: Maybe<Id>, codigo: Id, signal?: AbortSignal) =>
    apiClient.get<Procedimento>(
      { url, vars: { cartao, singular, codigo } },
      { quiet: true, ifEmpty: {}, clientConfig: { signal } },
    ),
);

/** Creates the request; its photos follow under the `id` of the answer. */
export const postEnviarSolicitacao = service(
  '/autorizacao/app/v2/solicitacoes',
  async (url, dados: NovaSolicitacao) => {
    const cartaoUsuario = getState().beneficiario.usuario?.cartao;
    if (!cartaoUsuario || !dados.cartao) return failure();
    return apiClient.post<Solicitacao & { id: Id }>(url, {
      data: requestBody(dados, cartaoUsuario),
      hideSupport: isIntegrationRefusal,
      expects: ({ id }) => id,
    });
  },
);

/** Comes with the last photo. */
export type RespostaFoto = Received<{ ok?: boolean; mensagemProtocolo?: string }>;

type FotoEnvio = ArquivoEnvio & Pick<FotoGuia, 'uploaded' | 'ocr'>;

export const postUploadReferenciaFoto = service(
  '/autorizacao/app/v2/solicitacoes/{id}',
  (url, file: FotoEnvio, isLast: boolean, vars: { id: Id }) =>
    apiClient.post<RespostaFoto | undefined>(
      { url, vars },
      { data: { envioConcluido: String(isLast), anexo: file.ocr?.anexo }, expects: 'nothing' },
    ),
);

/** A photo that was sent to be read is at the back end already: only its reference travels. */
export const postUploadFotoSolicitacao = service(
  '/autorizacao/app/v1/solicitacoes/{id}',
  (url, file: FotoEnvio, isLast: boolean, vars: { id: Id }) =>
    file.uploaded && file.ocr?.anexo
      ? postUploadReferenciaFoto(file, isLast, vars)
      : postAnexo<RespostaFoto | undefined>({ url, vars }, file, isLast, {
          first: 'envioConcluido',
        }),
);

export type LeituraFotos = Received<{
  /** One for each photo, in the order sent. */
  response?: LeituraGuia[];
  /** Of all photos together. */
  procedimentos?: Procedimento[];
}>;

export const postValidacaoFotosGuia = service(
  '/autorizacao/app/v1/solicitacoes/{cartao}/liberacaoguias/ocr/fotos/{buscaProcedimentos}',
  async (
    url,
    cartao: Maybe<string>,
    fotos: ArquivoEnvio[],
    onUploadProgress: (sent: Sent) => void,
    buscaProcedimentos: boolean,
  ) => {
    const data = new FormData();
    for (const foto of fotos) data.append('fotos', await files.forUpload(foto));
    return apiClient.post<LeituraFotos>(
      { url, vars: { cartao, buscaProcedimentos } },
      { data, hideSupport: true, clientConfig: { onUploadProgress, timeout: UPLOAD_TIMEOUT } },
    );
  },
);

/** The bytes of one of a request's `anexos`, which is a whole path with its query. */
export const getAnexo = service('/autorizacao/{anexo}', (url, anexo: string) =>
  apiClient.get<ArrayBuffer>(
    { url, vars: { anexo: restOfPath(anexo) } },
    { hideSupport: true, clientConfig: { responseType: 'arraybuffer' } },
  ),
);

export const getHistoricoMensagens = service(
  '/autorizacao/app/v1/solicitacoes/mensagem/historico/{id}',
  (url, id: Id, reporting?: Reporting) =>
    apiClient.get<MensagemSolicitacao[]>(
      { url, vars: { id } },
      { ...reporting, expects: Array.isArray },
    ),
);

export interface NovaMensagem {
  idSolicitacaoAutorizacao: Maybe<Id>;
  /** The member's. */
  nome: Maybe<string>;
  mensagem: string;
  /** No photo follows. */
  envioConcluido: boolean;
}

/** The message's photos follow under the `id` of the answer. */
export const enviarResposta = service(
  '/autorizacao/app/v1/solicitacoes/mensagem',
  (url, data: NovaMensagem) => apiClient.post<{ id: Id }>(url, { data, expects: ({ id }) => id }),
);

export const postUploadFotoHistoricoMensagem = service(
  '/autorizacao/app/v1/solicitacoes/mensagem/{id}/foto',
  (url, file: ArquivoEnvio, isLast: boolean, vars: { id: Id }) =>
    postAnexo({ url, vars }, file, isLast),
);

/** How many of the member's requests wait for a photo or an answer of theirs. */
export const getQuantidadeSolicitacoesComPendencia = service(
  '/autorizacao/app/v1/solicitacoes/quantidade/pendentes',
  (url) => apiClient.get<{ quantidadeSolicitacoesComPendencia?: number }>(url, { quiet: true }),
);

export type SolicitacaoAlterada = Received<{
  protocolo?: string;
  situacao?: string;
  situacaoDescricao?: string;
  solicitante?: string;
}>;

/** The requests whose situation has changed since the member was last told. */
export const getAutorizacoesStatus = service(
  'autorizacao/app/v1/solicitacoes/home',
  (url, reporting: Reporting = {}) =>
    apiClient.get<SolicitacaoAlterada[]>(url, { ...reporting, ifEmpty: [] }),
);

export const confirmLeituraPopupGuiaStatus = service(
  'autorizacao/app/v1/solicitacoes/desmarcar/home',
  (url) => apiClient.patch(url, { expects: 'nothing' }),
);
