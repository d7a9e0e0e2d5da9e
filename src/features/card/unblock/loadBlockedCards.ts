import { intoStore } from '@/core/http';
import { cadastros } from '@/features/requests';
import { setCartoesBloqueados } from '../slice';
import { bloqueios } from '../topics';
import { getListaCartaoBloqueado } from './services';

/** What may block or unblock a card: for some, confirming the registration data does. */
export const blockings = [bloqueios, cadastros];

/** Asks which cards are blocked, and notes it for every screen that shows a card. */
export const loadBlockedCards = intoStore(getListaCartaoBloqueado, (blocked) =>
  setCartoesBloqueados(blocked.map(({ numero }) => numero ?? '')),
);
