import { parseJson } from '@/core/util/json';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { secureStorage } from '@/platform/secureStorage';
import { readEarlier } from './earlier';

interface PersistedStore {
  subscribe(listener: () => void): () => void;
}

/**
 * The tree, and the tokens that it was loaded by. All of it is one value: the app may end between
 * any two writes, and several values would then be of two people.
 */
export interface Saved {
  session: object;
  tree: object;
}

const ENTRY = 'root';

/** What an earlier run left. Rejects when it can't be read: that says nothing about who was here. */
export async function readSaved(keys: readonly string[]): Promise<Saved | undefined> {
  const text = await secureStorage.get(ENTRY);
  return text === undefined ? readEarlier(keys) : parseJson<Saved>(text);
}

export const removeSaved = () => secureStorage.remove(ENTRY);

const kindOf = (value: unknown) =>
  value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value;

/**
 * What was saved, in the shape that this version expects: a record gains the fields it lacks, and a
 * value of another kind than the initial one is dropped.
 */
export function laidOver<T>(initial: T, saved: unknown): T {
  if (initial === undefined || initial === null) return (saved ?? initial) as T;
  if (kindOf(saved) !== kindOf(initial)) return initial;
  if (kindOf(initial) !== 'object') return saved as T;
  const record = saved as Record<string, unknown>;
  const known = Object.entries(initial).map(([key, value]) => [key, laidOver(value, record[key])]);
  return { ...record, ...Object.fromEntries(known) };
}

/** Changes are gathered for this long, so that no press waits for the storage. */
const PAUSE = 500;

let write = async () => true;

/** Saves at once what has changed. False when the storage refuses it: the next change tries again. */
export const saveNow = () => write();

/**
 * Keeps what is saved in step with the store: only the next start reads it. `toSave` gives nothing
 * between two steps of a change. Returns what saves the rest and stops.
 */
export function keepSaved(store: PersistedStore, toSave: () => Saved | undefined) {
  let saved: string | undefined;
  let saving = Promise.resolve(true);
  let cancelWait: (() => void) | undefined;

  write = () => {
    cancelWait?.();
    cancelWait = undefined;
    const next = toSave();
    const text = next && JSON.stringify(next);
    if (text === undefined || text === saved) return saving;
    saved = text;
    saving = secureStorage.set(ENTRY, text).then(
      () => true,
      () => {
        saved = undefined;
        return false;
      },
    );
    return saving;
  };

  const unsubscribe = store.subscribe(() => {
    cancelWait ??= clock.after(PAUSE, write);
  });
  const stopWatching = appEvents.onState((state) => {
    if (state !== 'active') void write();
  });
  return async () => {
    unsubscribe();
    stopWatching();
    await write();
  };
}
