import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { DocumentoComFotos } from '@/features/requests';
import { createDraft } from '@/forms/draft';
import {
  type EnderecoCadastrado,
  type FormaEntrega,
  type Motivo,
  type NovoPedido,
  TipoEntrega,
  type UnidadeAtendimento,
} from './services';

/** Where the new card goes: to the member's address or to a unit, never to both. */
export interface Destination {
  endereco?: EnderecoCadastrado;
  unidade?: UnidadeAtendimento;
}

export interface Solicitacao extends Destination {
  cartao: Cartao;
  /** With a photo in each document that it asks for, once they were taken. */
  motivo: Motivo;
  formaEntrega: FormaEntrega;
  singularEnviaDataRetiradaCartao: Maybe<boolean>;
}

export interface Escolhas {
  idMotivo?: number;
  idFormaEntrega?: number;
  idUnidadeAtendimento?: number;
}

/** What the member has entered so far. */
interface Entered {
  escolhas: Escolhas;
  /** Missing until the form was filled in, and again once it was sent. */
  solicitacao?: Solicitacao;
  documentos: DocumentoComFotos[];
}

export const NOTHING_ENTERED: Entered = { escolhas: {}, documentos: [] };
export const [SegundaViaDraft, useSegundaVia] = createDraft<Entered>();

export const isSentHome = (forma?: FormaEntrega) => forma?.tipoEntrega === TipoEntrega.ENDERECO;

export const isCollected = (forma?: FormaEntrega) => forma?.tipoEntrega === TipoEntrega.RETIRADA;

export const toPedido = ({
  cartao,
  motivo,
  formaEntrega,
  endereco,
  unidade,
}: Solicitacao): NovoPedido => ({
  beneficiarioCartao: cartao.numero,
  idMotivo: motivo.id,
  idFormaEntrega: formaEntrega.id,
  contrato: cartao.contrato,
  familia: cartao.familia,
  valor: motivo.valor,
  anexos: motivo.anexos,
  ...(isSentHome(formaEntrega) ? { endereco } : { idUnidadeAtendimento: unidade?.id }),
});

/** What the member may expect once the request is taken. */
export function nextStep({ formaEntrega, unidade, singularEnviaDataRetiradaCartao }: Solicitacao) {
  if (isCollected(formaEntrega) && singularEnviaDataRetiradaCartao) {
    return 'Agora é só aguardar, será informado uma data disponível para retirada do novo cartão no endereço informado. Para receber notificação da solicitação, certifique-se que em configurações, a notificação de cartão esteja ativada.';
  }
  const { prazoEntrega } = formaEntrega;
  const when = prazoEntrega == null ? '' : `dentro de ${prazoEntrega} dias `;
  const where = isCollected(formaEntrega) && unidade?.nome ? ` da ${unidade.nome}` : '';
  return `Agora é só aguardar, ${when}o novo cartão chegará ao endereço${where}`;
}
