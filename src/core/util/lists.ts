import { formataTextoParaComparacao } from '@/core/format';
import type { Maybe } from '@/core/maybe';

/** The name of a field, or what gives an item's text. */
type Field<Item> = string | ((item: Item) => string);

function fieldOf<Item>(item: Item, field?: Field<Item>): unknown {
  if (typeof field === 'function') return field(item);
  return field ? (item as Maybe<Record<string, unknown>>)?.[field] : item;
}

const comparable = <Item>(item: Item, field?: Field<Item>) =>
  formataTextoParaComparacao(String(fieldOf(item, field) ?? ''));

/** Orders texts, or the records that hold them, as members read them: accents and case aside. */
export function orderAsc<Item>(a: Item, b: Item, field?: Field<Item>) {
  const [first, second] = [comparable(a, field), comparable(b, field)];
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

/** A sorted copy. */
export const sort = <Item>(list: Maybe<Item[]>, compare?: (a: Item, b: Item) => number) =>
  [...(list ?? [])].sort(compare);

/** Longer answers keep the order they came in. */
const MOST_SORTED = 15;

const TITLE = /^(dr|doutor)a?$/;

/** Of a person who has a profession. All other words are as they are: "Vitorino" is not "Vitória". */
const ENDING = /(ista|[ae]tra|log[ao]|euta|giao)$/;

/**
 * Tells which names have a word like it for each word of a text: "pediatra" and "Pediatria" begin
 * alike. Titles don't count, for no register has the one of "Dra. Ana Lima".
 */
function alike(text: string) {
  const words = text.match(/[a-z\d]+/g) ?? [];
  const beginnings = words
    .filter((word) => !TITLE.test(word))
    .map((word) => (ENDING.test(word) ? word.slice(0, Math.max(5, word.length - 4)) : word))
    .map((beginning) => new RegExp(`\\b${beginning}`));
  return ({ name }: { name: string }) =>
    words.length > 0 && beginnings.every((beginning) => beginning.test(name));
}

/**
 * The items that contain a text; where none does, those that say it in other words. Nothing at all
 * without a text, which means: no search.
 */
export function genericSearch<Item>(
  list: Maybe<Item[]>,
  text: Maybe<string>,
  field?: Field<Item>,
  sorted = true,
): Item[] | undefined {
  if (!text) return undefined;
  const key = formataTextoParaComparacao(text);
  if (!key) return [];
  const named = (list ?? []).map((item) => ({ item, name: comparable(item, field) }));
  const exact = named.filter(({ name }) => name.includes(key));
  const found = exact.length > 0 ? exact : named.filter(alike(key));
  const items = found.map(({ item }) => item);
  return sorted && items.length <= MOST_SORTED
    ? items.sort((a, b) => orderAsc(a, b, field))
    : items;
}

/** The item that fits. Of several nobody can say which one is meant. */
export function theOnly<Item>(list: Item[], fits: (item: Item) => boolean) {
  const [found, another] = list.filter(fits);
  return another === undefined ? found : undefined;
}

/** The list without the item, or with it at its end where it was missing. */
export const toggled = <Item>(list: Item[], item: Item) =>
  list.includes(item) ? list.filter((each) => each !== item) : [...list, item];

type Group<Item> = [first: Item, ...others: Item[]];

/** The items that share a key, in their order; the groups in the order of their first items. */
export function groupsOf<Item>(list: Maybe<Item[]>, keyOf: (item: Item) => unknown) {
  const groups = new Map<unknown, Group<Item>>();
  for (const item of list ?? []) {
    const key = keyOf(item) ?? undefined;
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return [...groups.values()];
}

/** The rows of a list whose groups share a key. The first of each group bears its heading. */
export const underHeadings = <Item>(list: Item[], keyOf: (item: Item) => unknown) =>
  groupsOf(list, keyOf).flatMap((group) =>
    group.map((item, place) => ({ item, isFirst: place === 0 })),
  );

/** The items under each value of a field. A record puts small numbers first: see `groupsOf`. */
export function groupBy<Item>(list: Maybe<Item[]>, field: string): Record<string, Item[]> {
  const nameOf = (item: Item) => String(fieldOf(item, field) ?? undefined);
  return Object.fromEntries(groupsOf(list, nameOf).map((group) => [nameOf(group[0]), group]));
}
