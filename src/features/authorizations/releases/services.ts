import {
  apiClient,
  type Reporting,
  type RequestOptions,
  restOfPath,
  saysNo,
  saysOk,
  service,
  success,
} from '@/core/http';
import type { Received } from '@/core/maybe';
import { type ArquivoEnvio, newFile, postAnexo } from '@/forms/attachments/postAnexo';
import type { ItemSolicitacao, Solicitacao } from '../records';
import { autorizacaoDe, receiptOf } from '../services';
import { Ordenacao } from '../situations/solicitacao';
import type { FotoGuia } from '../wizard/record';

export interface PesquisaSolicitacoes {
  cartaoUsuario: string;
  /** One of `Ordenacao`. */
  ordenacao: string;
  /** Absent or zero: any period. */
  qtdDias?: number;
  autorizacao?: string;
  protocolo?: string;
}

/** Either half may leave to the other, or to the list, what it is asked for by. */
const ofCard =
  (cartao: string) =>
  ({ solicitacao, autorizacao }: ItemSolicitacao): ItemSolicitacao => ({
    autorizacao: autorizacao && {
      ...autorizacaoDe(solicitacao?.cartaoBeneficiario || cartao)(autorizacao),
      autorizacao: autorizacao.autorizacao || solicitacao?.autorizacao,
    },
    solicitacao: solicitacao && {
      ...solicitacao,
      cartaoBeneficiario: solicitacao.cartaoBeneficiario || cartao,
    },
  });

export const getSolicitacoesPendentes = service(
  '/autorizacao/app/v3/solicitacoes/pesquisar',
  async (url, pesquisa: PesquisaSolicitacoes) => {
    const list = await apiClient.list<ItemSolicitacao>(url, {
      params: { ...pesquisa, qtdDias: pesquisa.qtdDias || undefined },
      hideSupport: true,
    });
    return list.ok ? success(list.data.map(ofCard(pesquisa.cartaoUsuario))) : list;
  },
);

/** All requests of a card: an old one that moves on would enter a short period as if it were new. */
export const getTodasSolicitacoes = (cartaoUsuario: string) =>
  getSolicitacoesPendentes({ cartaoUsuario, ordenacao: Ordenacao.POR_DATA });

/** Without data when the card has none of that id. */
export async function getSolicitacao(cartao: string, id: Solicitacao['id']) {
  const list = await getTodasSolicitacoes(cartao);
  const isMeant = ({ solicitacao }: ItemSolicitacao) => String(solicitacao?.id) === String(id);
  return list.ok ? success(list.data.find(isMeant)) : list;
}

/** Comes with the last photo. */
export type RespostaFoto = Received<{ ok?: boolean; mensagemProtocolo?: string }>;

type FotoEnvio = ArquivoEnvio & Pick<FotoGuia, 'uploaded' | 'ocr'>;

/** Whose photos they are. */
type Owner = Pick<Solicitacao, 'id' | 'cartaoBeneficiario' | 'protocolo'>;

async function getFotos(cartao: string, id: Solicitacao['id']) {
  const found = await getSolicitacao(cartao, id);
  return found.ok ? success(found.data?.solicitacao?.fotos) : found;
}

type Yes = Pick<RequestOptions<RespostaFoto>, 'expects' | 'ifEmpty'>;

/** A new request is complete only if the answer to its last photo says so. */
const COMPLETE: Yes = { expects: saysOk };

/** One that waits for the member was complete before: its photos have arrived unless that says no. */
const ARRIVED: Yes = {
  expects: (answer) => typeof answer === 'object' && !saysNo(answer.ok),
  ifEmpty: {},
};

const sendingOf = (
  isLast: boolean,
  { id, cartaoBeneficiario: cartao, protocolo }: Owner,
  yes: Yes,
) => ({
  ...(isLast ? yes : { expects: 'nothing' as const }),
  ifLost: cartao
    ? newFile(() => getFotos(cartao, id), { ok: true, ...receiptOf(protocolo) })
    : ('unknown' as const),
});

export const postUploadReferenciaFoto = service(
  '/autorizacao/app/v2/solicitacoes/{id}',
  (url, file: FotoEnvio, isLast: boolean, owner: Owner) =>
    apiClient.post<RespostaFoto>(
      { url, vars: { id: owner.id } },
      {
        data: { envioConcluido: String(isLast), anexo: file.ocr?.anexo },
        ...sendingOf(isLast, owner, COMPLETE),
      },
    ),
);

const fotoDe = (yes: Yes) =>
  service(
    '/autorizacao/app/v1/solicitacoes/{id}',
    (url, file: ArquivoEnvio, isLast: boolean, owner: Owner) =>
      postAnexo<RespostaFoto>({ url, vars: { id: owner.id } }, file, isLast, {
        first: 'envioConcluido',
        ...sendingOf(isLast, owner, yes),
      }),
  );

const postFotoNova = fotoDe(COMPLETE);

/** For a request that the cooperative has sent back for more photos. */
export const postFotoPendente = fotoDe(ARRIVED);

/** A photo that was sent to be read is at the back end already: only its reference travels. */
export const postUploadFotoSolicitacao = async (file: FotoEnvio, isLast: boolean, owner: Owner) =>
  file.uploaded && file.ocr?.anexo
    ? postUploadReferenciaFoto(file, isLast, owner)
    : postFotoNova(file, isLast, owner);

/** The bytes of one of a request's `anexos`, which is a whole path with its query. */
export const getAnexo = service('/autorizacao/{anexo}', (url, anexo: string) =>
  apiClient.get<ArrayBuffer>(
    { url, vars: { anexo: restOfPath(anexo) } },
    { hideSupport: true, clientConfig: { responseType: 'arraybuffer' } },
  ),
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
  (url, reporting?: Reporting) => apiClient.list<SolicitacaoAlterada>(url, reporting),
);

export const confirmLeituraPopupGuiaStatus = service(
  'autorizacao/app/v1/solicitacoes/desmarcar/home',
  (url) => apiClient.patch(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);
