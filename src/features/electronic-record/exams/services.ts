import { apiClient, asPdf, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';

export type TipoExame = Received<{ codigo?: string; descricao?: string }>;
export type LocalExecucao = Received<{ codigo?: string; nome?: string }>;

export type ProcedimentoExame = Received<{
  codigo?: string;
  descricao?: string;
  /** "YYYYMMDD", when the result is expected; empty once it is there. */
  dataPrevista?: string;
}>;

/** One request for exams. */
export type ExameOnline = Received<{
  /** "I" for images, "L" for the laboratory. */
  categoria?: string;
  /** "YYYYMMDD" */
  solicitacao?: string;
  nomeLocal?: string;
  protocolo?: string;
  numeroGuia?: string;
  nomeSolicitante?: string;
  /** HTML */
  mensagemAtendimento?: string;
  itens?: ProcedimentoExame[];
}>;

/** Days are written "YYYYMMDD". */
export interface FiltroExames {
  dataInicial: string;
  dataFinal: string;
  tipo?: string;
  local?: string;
}

const buscarTiposDeExame = service(
  '/beneficiario/app/v1/exames/{numeroCartao}/tipos',
  (url, numeroCartao: string) =>
    apiClient.list<TipoExame>({ url, vars: { numeroCartao } }, { quiet: true }),
);

const buscarLocaisExecucao = service(
  '/beneficiario/app/v1/exames/{numeroCartao}/locais',
  (url, numeroCartao: string) =>
    apiClient.list<LocalExecucao>({ url, vars: { numeroCartao } }, { quiet: true }),
);

/** What a search can be narrowed by. It does without what could not be loaded. */
export async function buscarOpcoes(numeroCartao: string) {
  const [tipos, locais] = await Promise.all([
    buscarTiposDeExame(numeroCartao),
    buscarLocaisExecucao(numeroCartao),
  ]);
  return success({
    tipos: tipos.ok ? tipos.data : undefined,
    locais: locais.ok ? locais.data : undefined,
  });
}

export const buscarExames = service(
  '/beneficiario/app/v1/exames/{cartao}/online',
  (url, cartao: string, params: FiltroExames) =>
    apiClient.list<ExameOnline>({ url, vars: { cartao } }, { params: { ...params } }),
);

/** The results as one PDF: of these procedures, or of all that are available. */
export const realizarDownload = service(
  '/beneficiario/app/v1/exames/downloadAll',
  (url, numeroGuia: string, numeroCartao: string, idProcedimentos?: string[]) =>
    apiClient.ask<ArrayBuffer>(url, {
      ...asPdf,
      data: { numeroGuia, numeroCartao, idProcedimentos },
    }),
);
