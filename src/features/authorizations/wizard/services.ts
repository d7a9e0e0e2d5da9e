import { plainCode } from '@/core/format';
import { apiClient, failure, newIn, saysOk, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { getState } from '@/core/store';
import type { ArquivoEnvio, Sent } from '@/forms/attachments/postAnexo';
import { files } from '@/platform/files';
import type { Solicitacao } from '../records';
import { getTodasSolicitacoes } from '../releases/services';
import { isIntegrationRefusal } from '../services';
import { asCreated, awaitsPhotosOf } from './confirmation/lostRequest';
import { requestBody } from './confirmation/requestBody';
import type { DadosNovaLiberacao, LeituraGuia, Procedimento, SingularCidade } from './record';

type Id = number | string;

/** The first of the answer is the unit that serves the city. None serves a city without a code. */
export const validarCidade = service(
  '/autorizacao/app/v1/solicitacoes/singular/{cidade}',
  async (url, cidade: Maybe<Id>) => {
    if (!cidade) return success<SingularCidade[]>([]);
    const units = await apiClient.list<SingularCidade>({ url, vars: { cidade } });
    return units.ok ? success(units.data.map((unit) => ({ ...unit, ok: saysOk(unit) }))) : units;
  },
);

export type ProfissionalEncontrado = Received<{
  crm?: Id;
  nome?: string;
  ufCrm?: string;
  codigoPrestador?: Id;
  codigoSingular?: Id;
}>;

/** Stamps name council and state, too: "CRM 12.345/ES". All other letters belong to the number. */
const numberOn = (stamp: string, uf: string) =>
  plainCode(stamp.replace(new RegExp(`/|CRM|${uf}`, 'gi'), ''));

/** An empty record when the directory doesn't know the professional. */
export const getSolicitante = service(
  '/guia-medico/app/v1/prestador/{numero}/{uf}/{codigoSingular}',
  (url, numero: string, uf: string, codigoSingular: Maybe<Id>) =>
    apiClient.get<ProfissionalEncontrado>(
      { url, vars: { numero: numberOn(numero, uf), uf, codigoSingular } },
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

export type LeituraFotos = Received<{
  /** One for each photo, in the order sent. Null where nothing was read. */
  response?: Maybe<LeituraGuia>[];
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
    return apiClient.ask<LeituraFotos>(
      { url, vars: { cartao, buscaProcedimentos } },
      {
        data,
        hideSupport: true,
        clientConfig: { onUploadProgress, byPlace: 'response' },
      },
    );
  },
);

/** Creates the request; its photos follow under the `id` of the answer. */
export const postEnviarSolicitacao = service(
  '/autorizacao/app/v2/solicitacoes',
  async (url, dados: DadosNovaLiberacao) => {
    const cartaoUsuario = getState().beneficiario.usuario?.cartao;
    const cartao = dados.cartao?.numero;
    if (!cartaoUsuario || !cartao) return failure();
    const data = requestBody(dados, cartaoUsuario);
    return apiClient.post<Solicitacao>(url, {
      data,
      // With another phone number it is still the same request.
      same: { ...data, celularUsuario: undefined, emailUsuario: undefined },
      hideSupport: isIntegrationRefusal,
      expects: ({ id }) => id,
      ifLost: newIn(async () => {
        const list = await getTodasSolicitacoes(cartao);
        return list.ok ? success(list.data.map(asCreated)) : list;
      }, awaitsPhotosOf(dados)),
    });
  },
);
