import { formataTextoParaComparacao } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const fieldOf = (item: unknown, field?: string): unknown =>
  field ? (item as Maybe<Record<string, unknown>>)?.[field] : item;

const comparable = (item: unknown, field?: string) =>
  formataTextoParaComparacao(String(fieldOf(item, field) ?? ''));

/** Orders texts, or the records that hold them, as members read them: accents and case aside. */
export function orderAsc<Item>(a: Item, b: Item, field?: string) {
  const [first, second] = [comparable(a, field), comparable(b, field)];
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

/** A sorted copy. */
export const sort = <Item>(list: Maybe<Item[]>, compare?: (a: Item, b: Item) => number) =>
  [...(list ?? [])].sort(compare);

/** Longer answers keep the order they came in. */
const MOST_SORTED = 15;

/** The items that contain a text; nothing at all without a text, which means: no search. */
export function genericSearch<Item>(
  list: Maybe<Item[]>,
  text: Maybe<string>,
  field?: string,
  sorted = true,
): Item[] | undefined {
  if (!text) return undefined;
  const key = formataTextoParaComparacao(text);
  if (!key) return [];
  const found = (list ?? []).filter((item) => comparable(item, field).includes(key));
  return sorted && found.length <= MOST_SORTED
    ? found.sort((a, b) => orderAsc(a, b, field))
    : found;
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
