import {
  apiClient,
  fileAddress,
  type IfLost,
  NOT_SHOWN,
  type Outcome,
  quietly,
  type Reporting,
  seenIn,
  service,
  success,
} from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { theOnly } from '@/core/util/lists';
import { type ArquivoEnvio, newFile, postAnexo } from '@/forms/attachments/postAnexo';
import type {
  Autorizacao,
  EventoAutorizacao,
  HistoricoSituacao,
  PendenciaAutorizacao,
} from './records';
import type { FiltroAutorizacao } from './routes';
import { IS_CANCELADA } from './situations/autorizacao';
import { guias } from './topics';

/** A no of the cooperative's own system, in words for the member: support could do nothing. */
export const isIntegrationRefusal = (code: string) => code === 'INT-1';

/** Stands for the words that come with the last photo, when they were lost. */
export const receiptOf = (protocolo: Maybe<string>) => ({
  mensagemProtocolo: protocolo && `Protocolo: ${protocolo}`,
});

/** The address of a photo that the back end keeps. */
export const getFoto = (path: string) => fileAddress('/autorizacao', path);

/** What the list of a card holds is for that card, whether it says so or not. */
export const autorizacaoDe =
  (cartao: string) =>
  (autorizacao: Autorizacao): Autorizacao => ({
    ...autorizacao,
    numeroCartao: autorizacao.numeroCartao || cartao,
  });

async function listOf(
  cartao: string,
  url: string,
  options?: Reporting & { params?: FiltroAutorizacao },
) {
  const list = await apiClient.list<Autorizacao>({ url, vars: { cartao } }, options);
  return list.ok ? success(list.data.map(autorizacaoDe(cartao))) : list;
}

export const getListAutorizacoes = service(
  '/autorizacao/app/v1/autorizacoes/{cartao}/recentes',
  (url, cartao: string) => listOf(cartao, url),
);

export const getBuscaAutorizacoes = service(
  '/autorizacao/app/v1/autorizacoes/pesquisar/{cartao}/',
  (url, cartao: string, params: FiltroAutorizacao, hideSupport: boolean = false) =>
    listOf(cartao, url, { params, hideSupport }),
);

/** Without data when the card has none of that number. */
export async function getAutorizacao(
  cartao: string,
  numero: number | string,
): Promise<Outcome<Autorizacao | undefined>> {
  const found = await getBuscaAutorizacoes(cartao, { numero: String(numero) }, true);
  const isMeant = ({ autorizacao }: Autorizacao) => String(autorizacao) === String(numero);
  return found.ok ? success(found.data.find(isMeant) ?? found.data[0]) : found;
}

export const getListEvento = service(
  'autorizacao/app/v1/autorizacoes/{cartao}/autorizacao/{autorizacao}/eventos',
  (url, autorizacao: string, cartao: string) =>
    apiClient.list<EventoAutorizacao>({ url, vars: { cartao, autorizacao } }, { orRecord: true }),
);

export const getListPendencia = service(
  'autorizacao/app/v1/pendencias/{autorizacao}',
  (url, autorizacao: string) =>
    apiClient.list<PendenciaAutorizacao>({ url, vars: { autorizacao } }, { orRecord: true }),
);

/** The item as it is now. Where there was none, the first photo makes it. */
export async function getPendencia(autorizacao: Maybe<string>, opened: PendenciaAutorizacao) {
  const items = autorizacao ? await getListPendencia(autorizacao) : success([]);
  if (!items.ok) return items;
  // One without an id is one that says the same; so does what the first photo makes.
  const isMeant = (item: PendenciaAutorizacao) =>
    opened.id ? item.id === opened.id : item.docsPendentes === opened.docsPendentes;
  return success(theOnly(items.data, isMeant) ?? opened);
}

/** Without an id, any may be meant. */
const isPendencia = (id: Maybe<number>) => (item: PendenciaAutorizacao) => !id || item.id === id;

export type EnvioPendencia = Received<{
  idAutorizacao: string;
  /** Of the signed-in member's own card. */
  contrato?: string;
  idPendencia?: number;
  /** Of the authorization. */
  protocolo?: string;
}>;

async function getFotosPendencia({ idAutorizacao, idPendencia }: EnvioPendencia) {
  const items = await getListPendencia(idAutorizacao);
  if (!items.ok) return items;
  return success(items.data.filter(isPendencia(idPendencia)).flatMap(({ fotos }) => fotos ?? []));
}

type Recibo = Received<{ mensagemProtocolo?: string }>;

/** Some cooperatives keep no items, not even for a photo that came: there nothing shows it. */
async function findFoto(envio: EnvioPendencia): Promise<IfLost<Recibo>> {
  const look = await newFile(() => getFotosPendencia(envio), receiptOf(envio.protocolo));
  if (envio.idPendencia || typeof look === 'string') return look;
  return async () => {
    const items = await quietly(() => getListPendencia(envio.idAutorizacao));
    return items.ok && items.data.length === 0 ? NOT_SHOWN : look();
  };
}

export const postUploadPendencia = service(
  '/autorizacao/app/v1/pendencias/{idAutorizacao}',
  (url, file: ArquivoEnvio, isLast: boolean, envio: EnvioPendencia) =>
    postAnexo<Recibo>(
      { url: envio.idPendencia ? `${url}/{idPendencia}` : url, vars: envio },
      file,
      isLast,
      {
        fields: [['contrato', envio.contrato ?? '']],
        first: 'contrato',
        ifLost: findFoto(envio),
        ifUnknown: 'Não sabemos se a foto chegou. Você pode enviá-la novamente.',
      },
    ),
);

/** How many authorizations are in one situation. */
export type ResumoSituacao = Received<{ situacao?: string; situacaoDesc?: string; qtde?: number }>;

export const getResumoAutorizacao = service(
  'autorizacao/app/v1/autorizacoes/{cartao}/resumo',
  (url, cartao: string) =>
    apiClient.get<{ resumo?: ResumoSituacao[]; quantDias?: number }>(
      { url, vars: { cartao } },
      { quiet: true },
    ),
);

export type Revalidacao = Received<{
  /** The new date; without it `mensagemProrrogacao` says why there is none. */
  validade?: string;
  mensagemProrrogacao?: string;
  mensagemProtocolo?: string;
}>;

/** `former` is the date until now: where the answer is lost, another one shows that it was moved. */
export const revalidarAutorizacao = service(
  'autorizacao/app/v1/revalidar',
  (url, autorizacao: string, cartao: string, former: Maybe<string>) =>
    apiClient.post<Revalidacao>(url, {
      data: { cartao, autorizacao },
      hideSupport: isIntegrationRefusal,
      ifLost: seenIn(
        () => getAutorizacao(cartao, autorizacao),
        (now) => (now?.validade && now.validade !== former ? { validade: now.validade } : null),
      ),
    }),
  { changes: guias },
);

export const cancelarAutorizacao = service(
  'autorizacao/app/v1/autorizacoes/cancelar',
  (url, autorizacao: string, beneficiario: string, motivoCancelamento: string) =>
    apiClient.post<{ protocolo?: string }>(url, {
      data: { beneficiario, autorizacao, motivoCancelamento },
      hideSupport: true,
      ifEmpty: {},
      ifLost: seenIn(
        () => getAutorizacao(beneficiario, autorizacao),
        (now) => IS_CANCELADA(now?.situacao) && {},
      ),
    }),
  { changes: guias },
);

export const pdfCartaProcedimentosNegados = service(
  'autorizacao/app/v1/autorizacoes/{cartao}/autorizacao/{autorizacao}/negativas/pdf',
  (url, autorizacao: string, cartao: string) =>
    apiClient.get<ArrayBuffer>(
      { url, vars: { cartao, autorizacao } },
      { quiet: true, clientConfig: { responseType: 'arraybuffer' } },
    ),
);

/** The latest step first. */
export const getHistorico = service(
  '/autorizacao/app/v1/autorizacoes/historico',
  (url, solicitacao: Maybe<number | string>, autorizacao: Maybe<string>) =>
    apiClient.list<HistoricoSituacao>(url, { params: { solicitacao, autorizacao } }),
);
