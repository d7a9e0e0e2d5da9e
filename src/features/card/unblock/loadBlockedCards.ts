import { dispatch } from '@/core/store';
import { setCartoesBloqueados } from '../slice';
import { getListaCartaoBloqueado } from './services';

/** Asks which cards are blocked, and notes it for every screen that shows a card. */
export async function loadBlockedCards(quiet?: boolean) {
  const outcome = await getListaCartaoBloqueado(quiet);
  if (outcome.ok) dispatch(setCartoesBloqueados(outcome.data.map(({ numero }) => numero ?? '')));
  return outcome;
}
