import { useLoad } from '@/core/hooks';
import type { Reporting } from '@/core/http';
import { memberIdentity, useLoggedIn } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import type { Prestador } from '../records';
import { getFavoritosList } from '../services';
import { addFavoritos, deleteFavoritos, setListaFavoritos } from '../slice';
import { favoritos } from '../topics';

type Id = Prestador['id'];

/** The stars that each member has pressed, for as long as services may not have heard of it. */
const pressed = new WeakMap<object, Id[]>();

const pressedHere = () => pressed.get(memberIdentity()) ?? [];

export function mark(id: Id, isFavorite: boolean) {
  pressed.set(memberIdentity(), [...pressedHere(), id]);
  dispatch(isFavorite ? addFavoritos(id) : deleteFavoritos(id));
}

/** A failure leaves the stars as they are, and one that was pressed just now stays as pressed. */
export async function fetchFavoritos(reporting?: Reporting) {
  if (!favoritos.mayLag()) pressed.delete(memberIdentity());
  const outcome = await getFavoritosList(reporting);
  if (!outcome.ok) return outcome;
  const stays = pressedHere();
  const now = getState().guiaMedico.favoritosIds;
  const listed = outcome.data.map(({ id }) => id);
  const added = now.filter((id) => stays.includes(id) && !listed.includes(id));
  const kept = listed.filter((id) => !stays.includes(id) || now.includes(id));
  dispatch(setListaFavoritos([...added, ...kept]));
  return outcome;
}

/** The member's favourites, from which the stars of every list are set. */
export const useFavoritos = (reporting?: Reporting) =>
  useLoad(fetchFavoritos, useLoggedIn() && [reporting], { of: favoritos });
