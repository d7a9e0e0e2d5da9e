// A line may drop after the back end has taken a change, and before its answer is here.
import { memberIdentity, whileMemberStays } from '@/core/session/tokens';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';
import { quietly } from './asker';
import { Dropped, failure, isFromTrouble, isInDoubt, type Outcome, success } from './outcome';
import { isForm, type Message } from './transport';

/** Quietly asks the back end: what the answer would have said, or nothing where none was taken. */
export type LookUp<T = unknown> = () => Promise<Outcome<T | undefined>>;

/** For a look that no refusal may lead to: it tries a password, or a refusal would look the same. */
interface IfSilent<T> {
  withoutAnswer: LookUp<T>;
}

/**
 * How to learn what became of a change whose answer was lost.
 * - `again`: done twice it is the same, so it is sent once more, unseen.
 * - A look-up, such as `seenIn`: the back end shows what it took. Also asked before a second try,
 *   and where a server in trouble gave a reason: it may have taken the change before.
 * - `withoutAnswer`: a look-up that is only made where no reason came either.
 * - `unknown`: nothing tells, and the member reads so.
 */
export type IfLost<T = unknown> = 'again' | 'unknown' | LookUp<T> | IfSilent<T>;

/** Looks for the change in what a load shows now. `find` gives what the answer would have said. */
export const seenIn =
  <Data, T>(
    load: () => Promise<Outcome<Data>>,
    find: (data: Data) => T | false | null | undefined,
  ): LookUp<T> =>
  async () => {
    const now = await quietly(load);
    return now.ok ? success(find(now.data) || undefined) : now;
  };

/** A look that can't tell: what became of the change stays unknown, and no second try waits for it. */
export const NOT_SHOWN: Outcome<never> = {
  ...failure(),
  error: { ...failure().error, status: 404 },
};

/** The sending waits no longer for the first look. A late one may show what is new already. */
const PATIENCE = 2000;

/**
 * For a record that nothing but its newness tells from others: notes those that are there before
 * the sending. Times can't tell: the phone's clock may be wrong. Nor can two that fit.
 *
 * `ifLost: newIn(() => getMensagens(id), ({ mensagem }) => mensagem === sent)`
 */
export async function newIn<Row extends { id?: unknown }>(
  load: () => Promise<Outcome<Row[]>>,
  fits: (row: Row) => boolean,
): Promise<'unknown' | LookUp<Row>> {
  const firstLook = quietly(load);
  const inTime = await Promise.race([firstLook, clock.sleep(PATIENCE)]);
  if (inTime && !inTime.ok) return 'unknown';

  return async () => {
    const before = await firstLook;
    if (!before.ok) return NOT_SHOWN;
    const now = await quietly(load);
    if (!now.ok) return now;
    const known = new Set(before.data.map(({ id }) => id));
    const [found, another] = now.data.filter((row) => !known.has(row.id) && fits(row));
    if (another || (!found && !inTime)) return NOT_SHOWN;
    return success(found);
  };
}

/** Who has waited this long is told, and presses again: a second wait would be worse. */
const LONG = 10_000;

/** A server that has too much to do would get the same once more, from everybody at once. */
export const isOverrun = (outcome: Outcome) =>
  !outcome.ok && [429, 503].includes(outcome.error.status ?? 0);

/** By then the line is back, and the same again is meant to be done again. */
const DOUBT = 30 * 60_000;

interface Doubt {
  find: LookUp;
  since: number;
  /** It was refused with a reason: only what is found speaks against that. */
  wasRefused: boolean;
}

/** Changes that somebody sent and that may have been taken unheard, with the way to find them. */
const doubts = new WeakMap<object, Map<string, Doubt>>();

function of<Entry>(all: WeakMap<object, Map<string, Entry>>, person: object) {
  const own = all.get(person) ?? new Map<string, Entry>();
  all.set(person, own);
  return own;
}

/** Tells the same press from another one. A form can't be read: its sender says what is in it. */
const keyOf = ({ method, url, params, data }: Message, same: unknown) =>
  JSON.stringify([method, url, params, same ?? data]);

/** Changes on their way: the same press made again from another screen gets their outcome. */
const underWay = new WeakMap<object, Map<string, Promise<Fate<unknown>>>>();

interface Change<T> {
  message: Message;
  ifLost: IfLost<T> | Promise<IfLost<T>>;
  same?: unknown;
  sets?: string;
  send: () => Promise<Outcome<T>>;
}

export interface Fate<T> {
  outcome: Outcome<T>;
  /** Nobody can say whether it was done. */
  isUnknown?: true;
  /** The next press looks for it again before it sends anything. */
  looksAgain?: boolean;
  /** It may have been done, though the member reads that it failed: what is shown may be old. */
  isUnheard?: boolean;
}

/**
 * Sends a change, unless the same one is on its way. What may be done twice waits for no other, for
 * the opposite may have gone out since, and nobody but their sender can say whether two forms are
 * the same: both are shared only if they say by `same` what they are.
 */
export function sendOnce<T>(change: Change<T>): Promise<Fate<T>> {
  const { message, ifLost, same, sets } = change;
  if (sets !== undefined) return setLast(change, sets);
  const isOneOfAKind = same === undefined && (ifLost === 'again' || isForm(message.data));
  if (isOneOfAKind) return findOut(change, generateUniqueKey());

  const own = of(underWay, memberIdentity());
  const key = keyOf(message, same);
  const fate =
    (own.get(key) as Promise<Fate<T>> | undefined) ??
    findOut(change, key).finally(() => own.delete(key));
  own.set(key, fate);
  return fate;
}

/** A press on what can be set back and forth. */
interface Press {
  send: () => Promise<unknown>;
  isTaken: Promise<boolean>;
  next?: Press;
}

/** The last press on each such thing. */
const lastPresses = new WeakMap<object, Map<string, Press>>();

/** The last one that is taken, once those on their way have ended. */
async function takenAfter({ next }: Press): Promise<Press | undefined> {
  if (!next) return undefined;
  const isTaken = await next.isTaken;
  return (await takenAfter(next)) ?? (isTaken ? next : undefined);
}

/**
 * Once a later press is taken, an earlier one is neither sent again nor told of. It may have arrived
 * after that one, which then goes out once more.
 */
function setLast<T>({ send, ...change }: Change<T>, thing: string) {
  const own = of(lastPresses, memberIdentity());
  const press: Press = { send, isTaken: Promise.resolve(false) };
  async function sendUnlessOver() {
    const outcome = await send();
    let last = await takenAfter(press);
    if (!last) return outcome;
    const mayCount = outcome.ok || isInDoubt(outcome);
    for (; mayCount && last; last = await takenAfter(last)) await last.send();
    throw new Dropped();
  }
  const fate = findOut({ ...change, send: sendUnlessOver }, generateUniqueKey());
  press.isTaken = fate.then(
    ({ outcome }) => outcome.ok,
    () => false,
  );
  const former = own.get(thing);
  if (former) former.next = press;
  own.set(thing, press);
  return fate;
}

/** Where the answer of a change is lost, it answers by what the back end shows. */
async function findOut<T>({ send, ...change }: Change<T>, key: string): Promise<Fate<T>> {
  const unheard = of(doubts, memberIdentity());
  const dropForFormer = whileMemberStays();
  const ifLost = await change.ifLost;
  dropForFormer();
  const doubt = unheard.get(key);
  const isFresh = doubt && clock.now() - doubt.since < DOUBT;
  const former = isFresh ? (doubt.find as LookUp<T>) : undefined;
  const settle = (outcome: Outcome<T>) => {
    unheard.delete(key);
    return { outcome };
  };

  const earlier = await former?.();
  if (earlier?.ok && earlier.data !== undefined) return settle(success(earlier.data));
  // Without a line the change wouldn't arrive either. A look that is refused can't hold it up.
  if (earlier && !earlier.ok && !earlier.error.status && !doubt?.wasRefused)
    return { outcome: earlier, isUnknown: true, looksAgain: true };

  const isOnline = network.online();
  const began = clock.now();
  const outcome = await send();
  const isUnsent = !outcome.ok && outcome.error.isUnsent === true;
  const isLost = isUnsent || isInDoubt(outcome);
  const isReadable = typeof ifLost === 'function';
  // That says nothing of an earlier press, which may have been taken.
  if (!outcome.ok && outcome.error.status === 401) return { outcome };
  if (!isLost && !(isReadable && isFromTrouble(outcome))) return settle(outcome);
  if (isLost && !(await isOnline)) return { outcome };
  if (ifLost === 'again') {
    const mayHelp = clock.now() - began < LONG && !isOverrun(outcome);
    const last = mayHelp ? await send() : outcome;
    return { outcome: last, isUnheard: isInDoubt(last) };
  }
  // An earlier press of the same may still have been taken.
  if (isUnsent) return { outcome };
  if (ifLost === 'unknown') return { outcome, isUnknown: true };

  // Kept also when it finds nothing: what timed out may still be on its way.
  const find = former ?? (isReadable ? ifLost : ifLost.withoutAnswer);
  unheard.set(key, { find, since: clock.now(), wasRefused: !isLost });
  const found = await find();
  if (found.ok && found.data !== undefined) return settle(success(found.data));
  if (found.ok || !isLost) return { outcome };
  return { outcome, isUnknown: true, looksAgain: !found.error.status };
}
