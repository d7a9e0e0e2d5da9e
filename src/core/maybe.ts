/** The back end leaves a value out or sends null: to whoever shows it, both are the same. */
export type Maybe<T> = T | null | undefined;

/**
 * A record as the back end sends it: what may be absent may be null too, at any depth. Read such a
 * field with `??`, `?.` or `== null`; a default value and `=== undefined` let null through.
 */
export type Received<T> = T extends ArrayBuffer
  ? T
  : T extends object
    ? { [Key in keyof T]: Received<T[Key]> | (undefined extends T[Key] ? null : never) }
    : T;
