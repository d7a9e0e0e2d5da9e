import { parseJson } from '@/core/util/json';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { secureStorage } from '@/platform/secureStorage';

type Tree = Record<string, unknown>;

interface PersistedStore {
  getState(): object;
  subscribe(listener: () => void): () => void;
}

/** Each key of the tree is stored by itself, so that a toast does not rewrite the member record. */
const entry = (key: string) => `root:${key}`;

/** What an earlier run left of these keys. What cannot be read counts as never saved. */
export async function restoreTree(keys: readonly string[]): Promise<Tree> {
  const read = async (key: string) =>
    [key, parseJson(await secureStorage.get(entry(key)).catch(() => undefined))] as const;
  const entries = await Promise.all(keys.map(read));
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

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
  const record = saved as Tree;
  const known = Object.entries(initial).map(([key, value]) => [key, laidOver(value, record[key])]);
  return { ...record, ...Object.fromEntries(known) };
}

/** Changes are gathered for this long, so that no press waits for the storage. */
const PAUSE = 500;

/**
 * Keeps the stored keys in step with the tree. Returns what writes the rest and stops. Another
 * person's tree is written whole: what could not be read at the start may still lie there.
 */
export function persistTree(
  store: PersistedStore,
  keys: readonly string[],
  personOf: (tree: object) => unknown,
  stored: object = store.getState(),
) {
  let saved = stored as Tree;
  let cancelWait: (() => void) | undefined;

  async function write() {
    cancelWait?.();
    cancelWait = undefined;
    const tree = store.getState() as Tree;
    const isOther = personOf(tree) !== personOf(saved);
    const changed = keys.filter((key) => isOther || tree[key] !== saved[key]);
    saved = tree;
    await Promise.all(
      changed.map((key) =>
        secureStorage.set(entry(key), JSON.stringify(tree[key])).catch(() => {
          // Differs from whatever comes next, so the next change tries again.
          saved = { ...saved, [key]: undefined };
        }),
      ),
    );
  }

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
