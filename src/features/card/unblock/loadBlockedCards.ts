import { intoStore } from '@/core/http';
import { setCartoesBloqueados } from '../slice';
import { getListaCartaoBloqueado } from './services';

/** Asks which cards are blocked, and notes it for every screen that shows a card. */
export const loadBlockedCards = intoStore(getListaCartaoBloqueado, (blocked) =>
  setCartoesBloqueados(blocked.map(({ numero }) => numero ?? '')),
);
