import isEqual from 'fast-deep-equal';
import { isMissing } from './rules';
import type { Values } from './values';

/** An emptied field is like one that nobody has touched. */
const isSame = (a: unknown, b: unknown) => isEqual(a, b) || (isMissing(a) && isMissing(b));

/**
 * The entries that are the member's own, for they hold something else than the form began with. Of
 * those that say one thing together, one change makes all of them so.
 */
export function changesOf(values: Values, start: Values, together: readonly string[] = []): Values {
  const changed = Object.keys({ ...start, ...values }).filter(
    (name) => !isSame(values[name], start[name]),
  );
  const whole = together.some((name) => changed.includes(name)) ? together : [];
  return Object.fromEntries([...changed, ...whole].map((name) => [name, values[name]]));
}
