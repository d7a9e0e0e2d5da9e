import type { Maybe, Received } from '@/core/maybe';

export type IdSolicitacao = number | string;

export type TipoConta = 'CONTA_CORRENTE' | 'CONTA_POUPANCA';

/** A request as its card's list shows it. */
export type Solicitacao = Received<{
  /** Not every list tells it. */
  id?: IdSolicitacao;
  protocolo?: string;
  /** A day or an instant, as ISO text. */
  dataSolicitacao?: string;
  /** In reais. */
  valor?: number;
  /** Of `ParametrosSolicitacao`, or `OUTROS`. */
  motivo?: number;
  motivoDescricao?: string;
  situacao?: number;
  situacaoDesc?: string;
  textoStatus?: string;
  /** Number of the card that it is for. */
  beneficiario?: string;
  dadosBancarios?: {
    instituicaoDesc?: string;
    tipoConta?: TipoConta;
    agencia?: string;
    conta?: string;
    nomeTitular?: string;
    cpf?: string;
  };
  /** Files for `getFoto`. */
  anexos?: string[];
  /** The letter that explains a refusal: a file for `getCarta`. */
  cartaIndeferimento?: string;
}>;

/** What a request can be chosen from. */
export type ParametrosSolicitacao = Received<{
  motivos?: { id: number; descricao?: string; categoria?: string }[];
  instituicoes?: { codigo: string; descricao?: string }[];
}>;

/** The reason that the member puts into words. */
export const OUTROS = 0;

/** A request as it is made. */
export interface NovaSolicitacao {
  beneficiario: string;
  beneficiarioNome: string;
  valor: number;
  motivo: number;
  motivoDescricao: string;
  motivoCategoria: string;
  email: string;
  celular: string;
  dadosBancarios: {
    instituicao: string;
    instituicaoDesc: string;
    tipoConta: TipoConta;
    agencia: string;
    conta: string;
    nomeTitular: string;
    cpf: string;
  };
}

/** What the files are sent to. */
export interface SolicitacaoCriada {
  id: IdSolicitacao;
  protocolo?: Maybe<string>;
  /** The card whose list shows it. */
  beneficiario: string;
}

/** Comes with the last file. */
export type Comprovante = Received<{
  textoAcompanhamentoSolicitacao?: string;
  mensagemProtocolo?: string;
}>;
