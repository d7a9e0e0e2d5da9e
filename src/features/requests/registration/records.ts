import type { Received } from '@/core/maybe';
import type { Anexo } from '../attachments/documentos';

export type EnderecoCadastro = Received<{
  id?: string | number;
  cep?: string;
  tipoEndereco?: string;
  tipoEnderecoDesc?: string;
  endereco?: string;
  /** Of a street that was chosen among those of a whole city's postal code. */
  codigoEndereco?: string;
  numero?: string | number;
  complemento?: string;
  bairro?: string;
  municipio?: string;
  estado?: string;
  codigoIbge?: string;
  telefone?: string;
  celular?: string;
  /** The bills go here. */
  faturamento?: boolean;
  /** Here null is not absent: it says yes. */
  editavel?: boolean;
}>;

/** The member's details, each with a key, even empty, where the cooperative asks for it. */
type DadosPessoais = Received<{
  /** Of the card. */
  numero?: string;
  titular?: boolean;
  nome?: string;
  nomeEditavel?: boolean;
  nomeSocial?: string;
  nomeSocialEditavel?: boolean;
  /** "YYYYMMDD", also as a number. */
  nascimento?: string | number;
  nomeMae?: string;
  cpf?: string;
  rg?: string;
  email?: string;
  pis?: string;
  celular?: string;
  enderecos?: EnderecoCadastro[];
  editavel?: boolean;
}>;

/** "YYYYMMDD" or a date-time; either may come as a number. */
type Data = string | number;

/** A request that the cooperative's staff examine. */
export type SolicitacaoAnalise = Received<{
  idSolicitacao?: number;
  protocolo?: string;
  dataSolicitacao?: Data;
  dataAtualizacao?: Data;
  motivoRejeicao?: string;
  /** What has to be proved. */
  anexos?: Anexo[];
  /** Only what has to be corrected. */
  camposCorrecao?: DadosPessoais;
}>;

/** A detail that is changed only with a document. */
export type CampoComprovado = Received<{
  /** Key of the record, or "endereco" for all addresses. */
  campo: string;
  documento?: string;
}>;

/** A member's registration record, with the latest request for a change of it. */
export type DadosCadastro = DadosPessoais &
  Received<{
    /** The member is asked whether all this still holds. */
    validarCadastro?: boolean;
    situacao?: number;
    situacaoDesc?: string;
    dataSolicitacao?: Data;
    dataAtualizacao?: Data;
    /** The cooperative's word on the request. */
    obs?: string;
    /** Number of a request that no staff examine. */
    atendimento?: string | number;
    reenviarAnexo?: boolean;
    solicitacaoAnalise?: SolicitacaoAnalise;
    camposAnexos?: CampoComprovado[];
  }>;

export const SituacaoAlteracaoCadastral = {
  AGUARDANDO_APROVACAO: 1,
  ALTERACAO_APROVADA: 2,
  ALTERACAO_CANCELADA: 3,
  ALTERACAO_EM_ANALISE: 4,
  ALTERACAO_REPROVADA: 5,
} as const;

/** In an answer: the change has unblocked the card. */
export const CARTAO_DESBLOQUEADO = 8;

export type RespostaAlteracaoCadastral = Received<{
  /** Refused, for the reason in `situacaoDesc`. */
  erro?: boolean;
  situacao?: number;
  situacaoDesc?: string;
  mensagemProtocolo?: string;
  obs?: string;
  /** The card stays blocked until the change has been examined. */
  acessarCadastro?: boolean;
  solicitacaoAnalise?: SolicitacaoAnalise;
}>;
