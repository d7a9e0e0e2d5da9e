import isEqual from 'fast-deep-equal';
import { type Campo, fieldName, leaves } from './campo';
import { isMissing } from './rules';
import { isRecord, rootOf, type Values } from './values';

/** Nothing, however deep in lists and records. */
const isBlank = (value: unknown): boolean =>
  Array.isArray(value) || isRecord(value) ? Object.values(value).every(isBlank) : isMissing(value);

/** An emptied field is like one that nobody has touched. */
const isSame = (a: unknown, b: unknown) => isEqual(a, b) || (isBlank(a) && isBlank(b));

/** The names of entries that say one thing, each list for one. */
export type Wholes = readonly (readonly string[])[];

/**
 * Those that the form names, a row such as a day with its hour, and a choice with the answers that
 * another one leaves untrue.
 */
export function wholesOf(campos: readonly Campo[], together: readonly string[] = []): Wholes {
  const rows = campos.flatMap((campo) =>
    campo.type === 'row' ? [campo.columns.map((column) => fieldName(column.campo))] : [],
  );
  const choices = leaves(campos).flatMap(({ campo }) =>
    campo.clears ? [[fieldName(campo), ...campo.clears]] : [],
  );
  return [together, ...rows, ...choices].map((names) => names.map(rootOf));
}

/**
 * The entries that are the member's own, for they hold something else than the form began with. Of
 * those that say one thing, one change makes all of them so.
 */
export function changesOf(values: Values, start: Values, wholes: Wholes = []): Values {
  let own = Object.keys({ ...start, ...values }).filter(
    (name) => !isSame(values[name], start[name]),
  );
  // Two of them may have an entry in common.
  for (const _ of wholes) {
    const touched = wholes.filter((whole) => whole.some((name) => own.includes(name)));
    own = [...new Set([...own, ...touched.flat()])];
  }
  return Object.fromEntries(own.map((name) => [name, values[name]]));
}
