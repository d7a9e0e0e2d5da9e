import { parseJson } from '@/core/util/json';
import { createTurns } from '@/platform/inTurn';
import { secureStorage } from '@/platform/secureStorage';

/** What the phone notes of people past their sign-out; a full one does so while the app runs. */
export function createNotes<T>(key: string, none: T) {
  const inTurn = createTurns();
  let unsaved: T | undefined;

  const get = async () => unsaved ?? parseJson<T>(await secureStorage.get(key)) ?? none;

  return {
    get,
    /** Resolves to what is noted from then on. */
    change: (next: (notes: T) => T) =>
      inTurn(async () => {
        const former = await get();
        const notes = next(former);
        if (notes === former && !unsaved) return notes;
        unsaved = notes;
        await secureStorage.set(key, JSON.stringify(notes)).then(
          () => {
            unsaved = undefined;
          },
          () => {},
        );
        return notes;
      }),
  };
}
