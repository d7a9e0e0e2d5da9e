/** The situations of authorizations. */
export const CODES = {
  1: 'Autorizado',
  2: 'Em análise',
  3: 'Negado',
  4: 'Com pendência',
  5: 'Com pendência',
  6: 'Cancelado',
  7: 'Parc. autorizado',
};

/** Those of requests. */
export const NAMES = {
  PENDENTE_ENVIO_FOTO: 'Aguardando foto',
  PENDENTE_ENVIO_INFORMACAO: 'Aguardando informação',
  PENDENTE: 'Aguardando análise',
  EM_ANDAMENTO: 'Em andamento',
  SOLICITACAO_RECEBIDA: 'Solicitação recebida',
  CONCLUIDA: 'Concluída',
  CANCELADA: 'Cancelada',
};

export type Code = `${keyof typeof CODES}`;
export type Name = keyof typeof NAMES;

export interface Authorization {
  autorizacao: string;
  situacao: Code;
  situacaoDesc: string;
  dataSolicitacao: string;
  protocolo?: string;
  /** Left out at times: the list is that of a card. */
  numeroCartao?: string;
  solicitante?: {
    nome?: string;
    sexo?: string;
    conselho?: string;
    inscricao?: string;
    uf?: string;
  };
  validade?: string;
  dataPrazoTotal?: string;
  dataCancelamento?: string;
  dataPrevisaoConclusao?: string;
  motivoNegativa?: string;
  motivoCancelamento?: string;
  /** Both null: there is a letter. */
  cartaNegativaHabilitada?: boolean | null;
  cartaProcedimentoNegadoPdf?: string | null;
  servicoProprio?: string;
  indicacaoClinica?: string;
  docsPendentes?: string;
  ultimaAtualizacao?: string;
}

export interface GuideRequest {
  id: number;
  situacao: Name;
  situacaoDesc: string;
  tsSituacao: string;
  protocolo: string;
  protocoloRelacionado?: string;
  autorizacao?: string;
  nomeBeneficiario?: string;
  nomeSolicitante?: string;
  conselhoSolicitante?: string;
  codigoSolicitante?: string;
  ufSolicitante?: string;
  singularPermiteEnvioMensagem?: boolean;
  automatizado?: boolean;
  fotos: string[];
  anexos?: string[];
  justificativa?: string;
  celularUsuario?: string;
  tipoSolicitacao?: { nome: string };
  cidade?: string;
}

export interface Procedure {
  codigo: string;
  tabela: string;
  descricao: string;
  situacao: Code;
  situacaoDesc: string;
  qtdeSolicitada: number;
  qtdeAutorizada: number;
  qtdeExecutada?: number;
  dataSolicitacao: string;
  dataAutorizacao?: string;
  motivoNegativa?: string;
}

export interface PendingItem {
  id?: number;
  /** Only 5 takes photos. */
  situacao: number;
  situacaoDesc: string;
  docsPendentes?: string;
  /** Sent as a number, as some resources do. */
  dataInclusao: number;
  fotos: string[];
  retornoBeneficiario?: string;
}

export interface Step {
  dataSolicitacao: number;
  situacaoDesc: string;
  situacaoAutorizacao?: Code;
  situacaoSolicitacao?: Name;
}

export interface GuideMessage {
  id: number;
  /** "1": the cooperative's. */
  tipo: '1' | '2';
  mensagem: string;
  anexos: string[];
  idSolicitacaoAutorizacao: number;
}

/** A request, an authorization or both, with all that hangs on them. */
export interface Guide {
  solicitacao?: GuideRequest;
  autorizacao?: Authorization;
  /** When it was asked for: periods and the order go by it. */
  since: Date;
  eventos: Procedure[];
  pendencias: PendingItem[];
  /** The latest step first. */
  historico: Step[];
  /** The oldest first. */
  mensagens: GuideMessage[];
  /** It has changed, and the home has not told so yet. */
  isNews?: boolean;
}

export const newGuide = (since: Date, parts: Partial<Guide>): Guide => ({
  since,
  eventos: [],
  pendencias: [],
  historico: [],
  mensagens: [],
  ...parts,
});
