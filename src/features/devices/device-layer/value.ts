import { createEvent, tell } from '@/platform/event';

export interface Value<T> {
  get(): T;
  /** Tells the value at once, and whenever it is set. Returns what ends the listening. */
  on(listener: (value: T) => void): () => void;
}

export function createValue<T>(initial: T): Value<T> & { set(value: T): void } {
  const changed = createEvent<[T]>();
  let value = initial;
  return {
    get: () => value,
    set(next) {
      value = next;
      changed.emit(next);
    },
    on(listener) {
      const end = changed.on(listener);
      tell(listener, value);
      return end;
    },
  };
}
