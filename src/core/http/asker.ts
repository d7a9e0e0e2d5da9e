/** Who a call is made for. Asked as it begins, for its failure comes later. */
export interface Asker {
  /** Nobody pressed for it: the member is told of no failure. */
  isQuiet: boolean;
  /** False once something else has been asked in its place: nobody waits for the answer. */
  isWanted: () => boolean;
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
 * For a load that waits for something before it makes a call: by then nobody would know any more who
 * asked for it, and the member would read of a failure that is not theirs.
 *
 * `const ask = keepAsker(); … await position(); return ask(() => getUnidades());`
 */
export function keepAsker() {
  const asker = present;
  return <T>(begin: () => T) => askedBy(asker, begin);
}
