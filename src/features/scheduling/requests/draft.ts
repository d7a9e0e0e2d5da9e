import { createDraft, draftFor, type Each } from '@/forms/draft';
import type { Contato, Opened } from './sending';

/** A request until it is sent, beside the search that it begins with. */
interface Pedido {
  /** The doctors that are ticked, by their `keyOf`. */
  medicos: string[];
  contato?: Partial<Contato>;
  /** Not known to have reached a doctor: a second try goes on with it. */
  opened?: Opened;
}

const NO_PEDIDO: Pedido = { medicos: [] };

/** By the patients' cards: nobody's complaint goes along with another one's request. */
export const [PedidosDraft, usePedidos] = createDraft<Each<Pedido>>();

export const usePedido = (cartao: string) => draftFor(usePedidos(), cartao, NO_PEDIDO);
