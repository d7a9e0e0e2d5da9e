import { createDraft } from '@/forms/draft';
import type { Contato, Opened } from './sending';

/** A request until it is sent, beside the search that it begins with. */
interface Pedido {
  /** The doctors that are ticked, by their `keyOf`. */
  medicos: string[];
  contato?: Partial<Contato>;
  /** Not known to have reached a doctor: a second try goes on with it. */
  opened?: Opened;
}

export const NO_PEDIDO: Pedido = { medicos: [] };

export const [PedidoDraft, usePedido] = createDraft<Pedido>();
