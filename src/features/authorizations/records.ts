import type { Received } from '@/core/maybe';

/** The professional who asked for the procedures. */
export type Solicitante = Received<{
  nome?: string;
  /** "F" for a woman. */
  sexo?: string;
  conselho?: string;
  inscricao?: string;
  uf?: string;
}>;

/** The cooperative's decision on procedures, wherever they were asked for. */
export type Autorizacao = Received<{
  /** Its number. */
  autorizacao?: string;
  /** One of `Situacao`. */
  situacao?: string;
  situacaoDesc?: string;
  protocolo?: string;
  /** The patient's card. */
  numeroCartao?: string;
  solicitante?: Solicitante;
  /** Both "DD/MM/YYYY". */
  dataSolicitacao?: string;
  validade?: string;
  /** Both "YYYYMMDD". */
  dataPrazoTotal?: string;
  dataCancelamento?: string;
  /** Both with a time of day. */
  dataPrevisaoConclusao?: string;
  ultimaAtualizacao?: string;
  motivoNegativa?: string;
  /** Markup. */
  motivoCancelamento?: string;
  /** In these two alone null is not absent: see `EXIBIR_CARTA_NEGATIVA`. */
  cartaNegativaHabilitada?: boolean;
  cartaProcedimentoNegadoPdf?: string;
  /** A note on having it done at the cooperative's own service. */
  servicoProprio?: string;
  indicacaoClinica?: string;
  docsPendentes?: string;
}>;

/** A guide that the member sent from the app to have it released. */
export type Solicitacao = Received<{
  id?: number | string;
  /** One of the requests' own `Situacao`. */
  situacao?: string;
  situacaoDesc?: string;
  /** Since when it is in that situation. */
  tsSituacao?: string;
  protocolo?: string;
  protocoloRelacionado?: string;
  /** Number of the authorization that came of it. */
  autorizacao?: string;
  nomeBeneficiario?: string;
  cartaoBeneficiario?: string;
  nomeSolicitante?: string;
  conselhoSolicitante?: string;
  codigoSolicitante?: string;
  ufSolicitante?: string;
  singularPermiteEnvioMensagem?: boolean;
  automatizado?: boolean;
  /** Paths for `getFoto`. */
  fotos?: string[];
  /** Paths for `getAnexo`: what the cooperative made available. */
  anexos?: string[];
  /** Markup. */
  justificativa?: string;
  celularUsuario?: string;
  tipoSolicitacao?: { nome?: string };
  cidade?: string;
  /** Only in the answer to a new request. */
  dadosAutorizacao?: {
    situacaoAutorizacao?: string;
    situacaoAutorizacaoDesc?: string;
    validade?: string;
  };
}>;

/** A request, an authorization, or a request with its authorization. `groupItem` adds the rest. */
export type ItemSolicitacao = Received<{
  solicitacao?: Solicitacao;
  autorizacao?: Autorizacao;
  /** ISO text. */
  date?: string;
  solicitante?: Solicitante;
  numeroAutorizacao?: string;
  numeroProtocolo?: number | string;
  nomeBeneficiario?: string;
  /** An opened notification points to it. */
  refresh?: boolean;
}>;

/** One procedure of an authorization. */
export type EventoAutorizacao = Received<{
  codigo?: string;
  tabela?: string;
  descricao?: string;
  situacao?: string;
  situacaoDesc?: string;
  qtdeSolicitada?: number;
  qtdeAutorizada?: number;
  qtdeExecutada?: number | string;
  /** Both as they are to be shown. */
  dataSolicitacao?: string;
  dataAutorizacao?: string;
  motivoNegativa?: string;
}>;

/** Documents that an authorization waits for. */
export type PendenciaAutorizacao = Received<{
  id?: number;
  /** A key of `SITUACOES`. */
  situacao?: number;
  situacaoDesc?: string;
  docsPendentes?: string;
  /** Date and time of the last change. */
  dataInclusao?: string | number;
  /** Paths for `getFoto`. */
  fotos?: string[];
  retornoBeneficiario?: string;
}>;

/** One step that a request or an authorization went through. */
export type HistoricoSituacao = Received<{
  /** Date and time of the step. */
  dataSolicitacao?: string | number;
  situacaoDesc?: string;
  situacaoAutorizacao?: string;
  situacaoSolicitacao?: string;
}>;

export type MensagemSolicitacao = Received<{
  id?: number | string;
  /** "1": the cooperative wrote it. */
  tipo?: string;
  /** Markup. */
  mensagem?: string;
  /** Paths for `getFoto`. */
  anexos?: string[];
  idSolicitacaoAutorizacao?: number | string;
}>;
