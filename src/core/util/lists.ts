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

/** The items under each value of a field, in their order. */
export function groupBy<Item>(list: Maybe<Item[]>, field: string) {
  const groups: Record<string, Item[]> = {};
  for (const item of list ?? []) {
    const name = String(fieldOf(item, field) ?? undefined);
    groups[name] = [...(groups[name] ?? []), item];
  }
  return groups;
}
