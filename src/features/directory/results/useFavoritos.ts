import { useLoad } from '@/core/hooks';
import type { Reporting } from '@/core/http';
import { useLoggedIn } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import { getFavoritosList } from '../services';
import { setListaFavoritos } from '../slice';
import { favoritos } from '../topics';

const storedIds = () => getState().guiaMedico.favoritosIds;

/** A failure leaves the stars as they are, and one that was pressed meanwhile stays as pressed. */
export async function fetchFavoritos(reporting?: Reporting) {
  const before = storedIds();
  const outcome = await getFavoritosList(reporting);
  if (!outcome.ok) return outcome;
  const now = storedIds();
  const listed = outcome.data.map(({ id }) => id);
  const added = now.filter((id) => !before.includes(id) && !listed.includes(id));
  const kept = listed.filter((id) => now.includes(id) || !before.includes(id));
  dispatch(setListaFavoritos([...added, ...kept]));
  return outcome;
}

/** The member's favourites, from which the stars of every list are set. */
export const useFavoritos = (reporting?: Reporting) =>
  useLoad(fetchFavoritos, useLoggedIn() && [reporting], { of: favoritos });
