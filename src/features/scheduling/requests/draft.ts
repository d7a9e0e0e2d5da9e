import isEqual from 'fast-deep-equal';
import { createDraft, draftFor, type Each } from '@/forms/draft';
import type { Contato, Opened } from './sending';

/** A request until it is sent, beside the search that it begins with. */
interface Pedido {
  /** The doctors that are ticked, by their `keyOf`. */
  medicos: string[];
  contato?: Partial<Contato>;
  /** Not known to have reached a doctor: a second try goes on with it. */
  opened?: Opened;
  /** The doctors of the request that is on its way. Others may be ticked for the next one by now. */
  asked?: string[];
}

const isAsked = ({ asked, medicos }: Pedido) => isEqual(asked, medicos);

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
    /** It has arrived: ends with it, but for another request that was begun meanwhile. */
    arrive: (asked: string[]) =>
      pedidos.put((now) => (isEqual(now[cartao]?.medicos, asked) ? { [cartao]: undefined } : {})),
  };
}

/** Nothing else is begun: whoever leaves now loses it only if it fails. */
export const areOnTheirWay = (pedidos: Each<Pedido>) =>
  Object.values(pedidos).every((pedido) => !pedido || isAsked(pedido));
