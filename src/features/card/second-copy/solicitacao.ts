import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { createEvent } from '@/platform/event';
import {
  type EnderecoCadastrado,
  type FormaEntrega,
  type Motivo,
  type NovoPedido,
  TipoEntrega,
  type UnidadeAtendimento,
} from './services';

/** Where the new card goes: to the member's address or to a unit, never to both. */
export interface Destino {
  endereco?: EnderecoCadastrado;
  unidade?: UnidadeAtendimento;
}

/** A request on its way through the screens. Nothing of it is stored. */
export interface Solicitacao extends Destino {
  cartao: Cartao;
  motivo: Motivo;
  formaEntrega: FormaEntrega;
  singularEnviaDataRetiradaCartao: Maybe<boolean>;
}

/** A request was taken after its screen had been left: the list doesn't hear of it by its route. */
export const takenLate = createEvent<[]>();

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
