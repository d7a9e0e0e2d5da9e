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
  /** What is on its way, as it stood here. Whatever differs by now is meant for the next request. */
  asked?: Pick<Pedido, 'medicos' | 'contato'> & Pick<Opened, 'sent'>;
}

/** The next request, if one is begun: the words of the one before are not its own. */
function nextOf({ medicos, contato, asked }: Pedido): Pedido | undefined {
  const isTold = !isEqual(contato, asked?.contato);
  const isBegun = isTold || (medicos.length > 0 && !isEqual(medicos, asked?.medicos));
  return isBegun ? { medicos, contato: isTold ? contato : undefined } : undefined;
}

const NO_PEDIDO: Pedido = { medicos: [] };

/** By the patients' cards: nobody's complaint goes along with another one's request. */
export const [PedidosDraft, usePedidos] = createDraft<Each<Pedido>>();

export function usePedido(cartao: string) {
  const pedidos = usePedidos();
  const change = (next: (pedido: Pedido) => Pedido | undefined) =>
    pedidos.put((now) => (now[cartao] ? { [cartao]: next(now[cartao]) } : {}));
  /** Unless the member has given it up, or sent another one, meanwhile. */
  const changeIfStill = (sent: string, next: typeof nextOf) =>
    change((now) => (now.asked?.sent === sent ? next(now) : now));

  return {
    ...draftFor(pedidos, cartao, NO_PEDIDO),
    /** It is on its way from now on. */
    depart: (sent: string) =>
      change((now) => ({ ...now, asked: { sent, medicos: now.medicos, contato: now.contato } })),
    /** Notes how far its sending got. */
    note: (sent: string, part: Partial<Pedido>) =>
      changeIfStill(sent, (now) => ({ ...now, ...part })),
    /** Ends with it, but for the next one. */
    arrive: (sent: string) => changeIfStill(sent, nextOf),
  };
}

/** Nothing else is begun, and how they end is told wherever the member is. */
export const areOnTheirWay = (pedidos: Each<Pedido>) =>
  Object.values(pedidos).every((pedido) => !pedido || !nextOf(pedido));
