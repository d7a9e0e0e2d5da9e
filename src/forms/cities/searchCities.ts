import { formataTextoParaComparacao } from '@/core/format';
import { type Cidade, cidades } from './cidades';
import { memberState } from './filterCidade';
import type { FiltroRede } from './filtroRede';

/** Compares plainly, as the folded names are without accents and case. */
const compare = (a: string, b: string) => (a === b ? 0 : a < b ? -1 : 1);

/** Called by nobody: it stands here because the app's design has it. */
export const sortCidade = (a: Cidade, b: Cidade) =>
  compare(formataTextoParaComparacao(a.nome), formataTextoParaComparacao(b.nome));

/** All cities by their folded names: made once, so that a search only has to find its place. */
const index = cidades
  .map((cidade) => ({ name: formataTextoParaComparacao(cidade.nome), cidade }))
  .sort((a, b) => compare(a.name, b.name));

/** The position of the first name that does not come before the text. */
function placeOf(text: string) {
  let [from, to] = [0, index.length];
  while (from < to) {
    const middle = (from + to) >> 1;
    if ((index[middle]?.name ?? '') < text) from = middle + 1;
    else to = middle;
  }
  return from;
}

/** As the app itself writes a city: "Vitória - ES". The state may still be on its way. */
const WITH_STATE = /^(.+?)\W+([a-z]{0,2})$/;

const beginningWith = (text: string) => index.slice(placeOf(text), placeOf(`${text}\uffff`));

/** Where no name begins so, the last letters are the state. */
function citiesLike(text: string) {
  const found = beginningWith(text);
  if (found.length > 0) return found;
  const [, name, state = ''] = WITH_STATE.exec(text) ?? [];
  return name
    ? beginningWith(name).filter(({ cidade }) => cidade.uf.toLowerCase().startsWith(state))
    : [];
}

/**
 * The cities of the country whose names begin with a text; without one, those of the member's
 * state. In the order of their names.
 */
export function searchCities(text: string, filter: FiltroRede = () => true): Cidade[] {
  const start = formataTextoParaComparacao(text);
  const state = memberState();
  const found = start ? citiesLike(start) : index.filter(({ cidade }) => cidade.uf === state);
  return found.map(({ cidade }) => cidade).filter(filter);
}
