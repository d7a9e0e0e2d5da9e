import type { Cartao } from '@/core/member';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { createDraft } from '@/forms/draft';
import type { NovaSolicitacao, TipoConta } from './records';

/** The form's entries. */
export interface Campos {
  /** "0" while nothing is typed. */
  valor: number | '0';
  motivo: number;
  /** Only of a reason that isn't listed. */
  motivoDescricao?: string;
  /** The bank's code. */
  instituicao: string;
  tipoConta: TipoConta;
  agencia: string;
  conta: string;
  nomeTitular: string;
  cpf: string;
  email: string;
  celular: string;
}

interface Pedido {
  /** Whom it is for. */
  cartao?: Cartao;
  campos?: Partial<Campos>;
  /** What is sent, once the form was filled in. */
  solicitacao?: NovaSolicitacao;
  anexos: ArquivoAnexo[];
}

export const NO_PEDIDO: Pedido = { anexos: [] };

export const [PedidoDraft, usePedido] = createDraft<Pedido>();
