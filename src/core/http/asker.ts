import { markScreen } from '@/core/navigation';

/** Who a call is made for. Asked as it begins, for its failure comes later. */
export interface Asker {
  /** Nobody pressed for it: the member is told of no failure. */
  isQuiet: boolean;
  /** False once something else has been asked in its place: nobody waits for the answer. */
  isWanted: () => boolean;
  /** Whether they are still where they asked. Unless it is said, that is where the call begins. */
  isInView?: () => boolean;
}

let present: Asker = { isQuiet: false, isWanted: () => true };

export const presentAsker = () => present;

/** Makes the calls that begin in it this asker's. */
export function askedBy<T>(asker: Asker, begin: () => T): T {
  const before = present;
  present = asker;
  try {
    return begin();
  } finally {
    present = before;
  }
}

/** Begins what nobody pressed for: the calls made in it tell the member of no failure. */
export const quietly = <T>(begin: () => T) => askedBy({ ...present, isQuiet: true }, begin);

/**
 * For what waits for something before it makes a call: by then nobody would know any more who asked
 * for it, and from where. The member would read of a failure that is not theirs, or be taken to the
 * support page from a screen that has nothing to do with it.
 *
 * `const ask = keepAsker(); … await position(); return ask(() => getUnidades());`
 */
export function keepAsker() {
  const asker = { isInView: markScreen(), ...present };
  return <T>(begin: () => T) => askedBy(asker, begin);
}
