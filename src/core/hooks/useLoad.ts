import { NavigationContext } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { isOld, onReconnect, onTimePassed } from '@/core/age';
import { type ApiError, AS_SHOWN, askedBy, attempt, type Outcome } from '@/core/http';
import { useAppSelector } from '@/core/store';
import { eachOf, everything, type Topics } from '@/core/topic';
import { clock } from '@/platform/clock';

export interface Loaded<T> {
  /** The answer to the present question; nothing until it is there. */
  data: T | undefined;
  /** Why the last try failed. What came before it stays in `data`. */
  error: ApiError | undefined;
  /** The member has been told of that, and not only by what this screen shows. */
  isTold?: boolean | undefined;
  /** Also while it is asked again. */
  isLoading: boolean;
  /** What is shown may not be true any more: it is asked for anew, or that has failed. */
  isOutdated: boolean;
  /** When it was last asked for. */
  askedAt?: number | undefined;
  /** Asks again and keeps what is shown meanwhile. */
  reload: () => Promise<void>;
  /** Changes what is shown, as the back end has changed it, or only adds what `isMore` of it. */
  update: (change: (data: T) => T, isMore?: boolean) => void;
}

/**
 * Whether it has to be asked for anew before anything is sent by it: it may have become old while
 * nobody came back to it, or beneath a screen that has only just been left.
 */
export const isStale = ({
  error,
  isOutdated,
  askedAt,
}: Pick<Loaded<unknown>, 'error' | 'isOutdated' | 'askedAt'>) =>
  isOutdated || error !== undefined || (askedAt !== undefined && isOld(askedAt));

/** What a load with `seen` gives: nothing can be changed while no answer is there. */
export type OrSeen<L extends { update: unknown }> = Omit<L, 'update'> & Partial<Pick<L, 'update'>>;

export interface Unseen {
  seen?: undefined;
}

/** Stands for the arguments until there is something to ask. */
export type NotYet = undefined | null | false | '';

export interface LoadOptions {
  /** What is loaded: it is asked for anew after each change of it. */
  of?: Topics;
  /** Others change it too, at any time: who comes back to it is shown what is new. */
  isShared?: boolean;
  /**
   * A failure stands in a box of its page, where the answer would: at each return it is asked for
   * anew. What only appears with its answer would push away what lies beneath it.
   */
  showsFailure?: boolean;
  /**
   * Something is begun with the answer that would begin afresh with another one, such as a partner's
   * page. Once it is there, only the member asks for it anew.
   */
  isBegun?: boolean;
  /** No change makes it old, only time: where the phone is, or a link that its own use spends. */
  onlyAges?: boolean;
}

/** For what can be read without a signal, or at once. */
export interface Kept<T> {
  /** What the phone last saw of it. It shows until the answer is there, and counts as outdated. */
  seen?: T;
  /** Gets each answer that is shown, to be `seen` at the next visit. */
  save?: (answer: T) => unknown;
}

interface Known<T> extends Kept<T> {
  /**
   * What is known already, from the screen before. It counts for as much as what is shown there: it
   * is asked for anew where that is old, or could not be renewed.
   */
  given?: T;
}

const unheard = () => true;

interface State<T> {
  subject: string | undefined;
  data?: T;
  error?: ApiError;
  /** The member was told of the failure, and has its second try. */
  isTold?: boolean;
  isLoading: boolean;
  isOutdated: boolean;
  /** A look that nobody saw has failed, and is made up for. */
  isMissed?: boolean;
  /** When it was last asked for. */
  askedAt?: number;
}

function beginWith<T>(subject: string | undefined, given: T | undefined, topics: Topics): State<T> {
  if (given === undefined) return { subject, isLoading: subject !== undefined, isOutdated: false };
  const askedAt = Math.min(clock.now(), ...eachOf(topics).map((topic) => topic.shownSince()));
  const isOutdated = subject !== undefined && isOld(askedAt);
  return { subject, data: given, isLoading: isOutdated, isOutdated, askedAt };
}

/**
 * Loads what belongs to its arguments: a card, a period, a filter. Only the answer to the latest
 * question is shown, and nothing of a former one or of another person. Whoever comes back to it after
 * an hour, or on another day, finds it asked for anew.
 *
 * `const bills = useLoad(getBoletos, cartao && [cartao], { of: boletos });`
 */
export function useLoad<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  args: NoInfer<Args> | NotYet,
  options?: LoadOptions & Known<T> & Unseen,
): Loaded<T>;
export function useLoad<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  args: NoInfer<Args> | NotYet,
  options: LoadOptions & Known<T>,
): OrSeen<Loaded<T>>;
export function useLoad<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  args: NoInfer<Args> | NotYet,
  options: LoadOptions & Known<T> = {},
): OrSeen<Loaded<T>> {
  const { of: topics, seen, save, isShared, showsFailure, isBegun, onlyAges } = options;
  const person = useAppSelector(({ beneficiario }) => beneficiario.usuario?.id);
  const [opener] = useState(person);
  const given = person === opener ? options.given : undefined;
  const subject = args ? JSON.stringify([person, ...args]) : undefined;
  const [held, setState] = useState(() => beginWith(subject, given, topics));
  const state = held.subject === subject ? held : beginWith(subject, given, topics);
  if (state !== held) setState(state);
  const shown = state.data === undefined ? seen : state.data;

  // Whoever holds `reload` from an earlier drawing asks the question of the moment all the same.
  const present = useRef({ subject, args, load, save });
  useLayoutEffect(() => {
    present.current = { subject, args, load, save };
  });
  const latest = useRef<{ isQuiet: () => boolean }>(undefined);
  const underWay = useRef<Promise<unknown>>(undefined);
  /** What `update` has replaced: services may tell it once more, from copies that they keep. */
  const replaced = useRef<T[]>([]);

  const change = (about: typeof subject, next: (before: State<T>) => Partial<State<T>>) =>
    setState((before) => (before.subject === about ? { ...before, ...next(before) } : before));

  /** `isAgain`: what is shown is most likely true, and nobody sees that it is looked at once more. */
  async function askFor(isQuiet = () => false, isAgain = false) {
    const question = { ...present.current, isQuiet };
    const asked = question.args;
    const isWanted = () => latest.current === question;
    latest.current = question;
    if (!asked) return;
    if (!isAgain) change(question.subject, () => ({ isLoading: true, error: undefined }));
    await Promise.all(eachOf(topics).map((topic) => topic.settled()));
    if (!isWanted()) return;
    const askedAt = clock.now();
    if (!eachOf(topics).some((topic) => topic.mayLag())) replaced.current = [];
    const load = () => attempt(() => question.load(...asked));
    const isUnheard = isQuiet();
    const answer = askedBy({ isWanted, isQuiet: isUnheard }, load);
    underWay.current = answer;
    const outcome = await answer;
    if (!isWanted()) return;
    question.isQuiet = unheard;
    const isCopy = outcome.ok && replaced.current.some((each) => isEqual(each, outcome.data));
    const isNews = outcome.ok && outcome !== AS_SHOWN && !isCopy;
    if (isNews) question.save?.(outcome.data);
    // Who pulled the screen hears of a failure: where no call has told of it, the screen does.
    const isUntold = !isUnheard && !outcome.ok && !outcome.shown;
    const answered = outcome.ok
      ? { ...(isNews && { data: outcome.data }), error: undefined, isOutdated: false }
      : { error: outcome.error, isTold: outcome.shown };
    change(question.subject, ({ data, isOutdated }) => {
      const isMissed = isAgain && !outcome.ok && !isOutdated && data !== undefined;
      return {
        isOutdated: isOutdated || (isUntold && data !== undefined),
        ...(!isMissed && answered),
        isMissed,
        askedAt,
        isLoading: false,
      };
    });
  }

  // Nobody pressed for it. What shows that it failed is the screen itself, unless it takes the place
  // of what the member is waiting for.
  const askUnseen = useEffectEvent(() => void askFor(latest.current?.isQuiet ?? unheard));

  const screen = use(NavigationContext);
  const isCovered = () => screen?.isFocused() === false;

  const ask = useEffectEvent(() => {
    // A failure that is told belongs to the screen in view, and would take the member away from it.
    // A screen that opens within others is in view a moment later.
    if (shown === undefined) void askFor(isCovered);
    else if (state.data === undefined || state.isOutdated) askUnseen();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each subject
  useEffect(() => {
    ask();
    return () => {
      // Nobody waits any more for what was asked before, nor on a screen that has gone.
      latest.current = undefined;
      replaced.current = [];
    };
  }, [subject]);

  const askAnew = useEffectEvent(() => {
    if (isBegun && state.data !== undefined && !state.isOutdated) return;
    change(subject, ({ data }) => ({ isOutdated: data !== undefined }));
    askUnseen();
  });
  // What is on its way comes first: on a slow line the member would wait for it twice.
  const askAgain = useEffectEvent(async () => {
    if (isBegun && state.data !== undefined) return;
    const question = latest.current;
    await underWay.current;
    if (latest.current === question) void askFor(question?.isQuiet ?? unheard, true);
  });
  useEffect(() => {
    const followed = onlyAges ? [] : [everything, ...eachOf(topics)];
    const stops = followed.map((topic) =>
      topic.onChange((isAgain) => void (isAgain ? askAgain() : askAnew())),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [topics, onlyAges]);

  const catchUp = useEffectEvent((isBack: boolean) => {
    const { data, error, isTold, askedAt, isLoading, isOutdated, isMissed } = state;
    if (isLoading || isCovered()) return;
    const hasAged = askedAt !== undefined && isOld(askedAt);
    if (hasAged || (isBack && isOutdated)) askAnew();
    // Once a return, and never by a clock: millions of phones would keep a service down.
    else if (isBack && isMissed) askUnseen();
    else if (showsFailure && error) askUnseen();
    else if (isBack && isShared && (data !== undefined || (error && !isTold))) askUnseen();
  });
  useEffect(() => screen?.addListener('focus', () => catchUp(true)), [screen]);
  useEffect(() => onTimePassed(() => catchUp(false)), []);

  const isSeen = state.data === undefined && seen !== undefined;
  const hasFailed = state.error !== undefined;
  const isDoubtful = state.isLoading || state.isOutdated || hasFailed;
  const since = shown === undefined ? undefined : (state.askedAt ?? 0);
  useEffect(() => {
    if (since === undefined) return;
    const stops = eachOf(topics).map((topic) => topic.show({ since, isDoubtful }));
    return () => {
      for (const stop of stops) stop();
    };
  }, [topics, since, isDoubtful]);

  const isLacking = hasFailed || state.isMissed;
  useEffect(() => (isLacking ? onReconnect(() => askUnseen()) : undefined), [isLacking]);

  return {
    data: shown,
    error: state.error,
    isTold: state.isTold,
    isLoading: state.isLoading,
    isOutdated: state.isOutdated || isSeen,
    askedAt: state.askedAt,
    // Who has gone on to another screen meanwhile didn't press for it there.
    reload: () => askFor(isCovered),
    update: isSeen
      ? undefined
      : (next, isMore = false) => {
          if (state.data !== undefined && !isMore) replaced.current.push(state.data);
          change(subject, ({ data }) => (data === undefined ? {} : { data: next(data) }));
        },
  };
}
