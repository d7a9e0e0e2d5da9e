import { createDraft, draftFor, type Each } from '@/forms/draft';
import type { Contato, Opened } from './sending';

/** A request until it is sent, beside the search that it begins with. */
interface Pedido {
  /** The doctors that are ticked, by their `keyOf`. */
  medicos: string[];
  contato?: Partial<Contato>;
  /** Not known to have reached a doctor: a second try goes on with it. */
  opened?: Opened;
  isSending?: boolean;
}

const NO_PEDIDO: Pedido = { medicos: [] };

/** By the patients' cards: nobody's complaint goes along with another one's request. */
export const [PedidosDraft, usePedidos] = createDraft<Each<Pedido>>();

export function usePedido(cartao: string) {
  const pedidos = usePedidos();
  return {
    ...draftFor(pedidos, cartao, NO_PEDIDO),
    /** Notes how far its sending got, unless the member has given it up meanwhile. */
    note: (part: Partial<Pedido>) =>
      pedidos.put((now) => (now[cartao] ? { [cartao]: { ...now[cartao], ...part } } : {})),
  };
}

/** Nothing else is begun: whoever leaves now loses it only if it fails. */
export const areOnTheirWay = (pedidos: Each<Pedido>) =>
  Object.values(pedidos).every((pedido) => !pedido || pedido.isSending);
