/** What a form holds, by field name. */
// biome-ignore lint/suspicious/noExplicitAny: each form knows its own values
export type Values = Record<string, any>;

const keysOf = (path: string) => path.split(/[.[\]]+/).filter(Boolean);

/** The key of the values that a path leads into. */
export const rootOf = (path: string) => keysOf(path)[0] ?? path;

/** The value at a path such as `enderecos[0].cep`. */
export const getIn = (values: unknown, path: string) =>
  keysOf(path).reduce<unknown>((at, key) => (at as Values | undefined)?.[key], values);

/** A copy with another value at the path. Lists and records on the way are made where missing. */
export const setIn = <T extends object>(values: T, path: string, value: unknown) =>
  replace(values, keysOf(path), value) as T;

function replace(at: unknown, [key, ...rest]: string[], value: unknown): unknown {
  if (key === undefined) return value;
  const copy: Values =
    Array.isArray(at) || (!at && /^\d+$/.test(key))
      ? [...((at as []) ?? [])]
      : { ...(at as object) };
  copy[key] = replace(copy[key], rest, value);
  return copy;
}

export const isRecord = (value: unknown): value is Values =>
  value !== null && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype;

/** An emptied field has no value, in lists and records too. */
export function withoutEmptyTexts(value: unknown): unknown {
  if (value === '') return undefined;
  if (Array.isArray(value)) return value.map(withoutEmptyTexts);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, withoutEmptyTexts(entry)]),
  );
}
