import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type ApiError, attempt, type Outcome, quietly } from '@/core/http';
import { useAppSelector } from '@/core/store';
import { eachOf, type Topics } from '@/core/topic';
import { network } from '@/platform/network';

export interface Loaded<T> {
  /** The answer to the present question; nothing until it is there. */
  data: T | undefined;
  /** Why the last try failed. What came before it stays in `data`. */
  error: ApiError | undefined;
  /** Also while it is asked again. */
  isLoading: boolean;
  /** What is shown has been changed since: it is asked for anew, or that has failed. */
  isOutdated: boolean;
  /** Asks again and keeps what is shown meanwhile. */
  reload: () => Promise<void>;
  /** Changes what is shown, as the back end has changed it. */
  update: (change: (data: T) => T) => void;
}

/** Stands for the arguments until there is something to ask. */
export type NotYet = undefined | null | false | '';

export interface LoadOptions {
  /** What is loaded: it is asked for anew after each change of it. */
  of?: Topics;
  /** Others change it too, at any time: who comes back to it is shown what is new. */
  isShared?: boolean;
}

interface Given<T> {
  /** What is known already, from the screen before. It is asked for only after a change. */
  given?: T;
  /** What the phone last saw of it. It shows until the answer is there, and counts as outdated. */
  seen?: T;
}

interface State<T> {
  subject: string | undefined;
  data?: T;
  error?: ApiError;
  /** The member was told of the failure, and has its second try. */
  isTold?: boolean;
  isLoading: boolean;
  isOutdated: boolean;
}

const beginWith = <T>(subject: string | undefined, given: T | undefined): State<T> => ({
  subject,
  data: given,
  isLoading: subject !== undefined && given === undefined,
  isOutdated: false,
});

/**
 * Loads what belongs to its arguments: a card, a period, a filter. Only the answer to the latest
 * question is shown, and nothing of a former one or of another person.
 *
 * `const bills = useLoad(getBoletos, cartao && [cartao], { of: boletos });`
 */
export function useLoad<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  args: NoInfer<Args> | NotYet,
  { of: topics, given, seen, isShared = false }: LoadOptions & Given<T> = {},
): Loaded<T> {
  const person = useAppSelector(({ beneficiario }) => beneficiario.usuario?.id);
  const subject = args ? JSON.stringify([person, ...args]) : undefined;
  const [held, setState] = useState(() => beginWith(subject, given));
  const state = held.subject === subject ? held : beginWith(subject, given);
  if (state !== held) setState(state);

  // Whoever holds `reload` from an earlier drawing asks the question of the moment all the same.
  const present = useRef({ subject, args, load });
  useLayoutEffect(() => {
    present.current = { subject, args, load };
  });
  const latest = useRef<object>(undefined);

  const change = (about: typeof subject, next: (before: State<T>) => Partial<State<T>>) =>
    setState((before) => (before.subject === about ? { ...before, ...next(before) } : before));

  async function askFor({ isQuiet = false } = {}) {
    const question = { ...present.current };
    const asked = question.args;
    latest.current = question;
    if (!asked) return;
    change(question.subject, () => ({ isLoading: true, error: undefined }));
    if (topics) await Promise.all(eachOf(topics).map((topic) => topic.settled()));
    if (latest.current !== question) return;
    const load = () => attempt(() => question.load(...asked));
    const outcome = await (isQuiet ? quietly(load) : load());
    if (latest.current !== question) return;
    const answer = outcome.ok
      ? { data: outcome.data, isOutdated: false }
      : { error: outcome.error, isTold: outcome.shown };
    change(question.subject, () => ({ ...answer, isLoading: false }));
  }

  const ask = useEffectEvent(() => {
    if (given === undefined) void askFor();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each subject
  useEffect(() => {
    ask();
  }, [subject]);

  const askAgain = useEffectEvent(() => void askFor({ isQuiet: true }));

  const askAnew = useEffectEvent(() => {
    change(subject, ({ data }) => ({ isOutdated: data !== undefined }));
    // Nobody pressed for it. What shows that it failed is the screen itself.
    void askFor({ isQuiet: true });
  });
  useEffect(() => {
    const stops = eachOf(topics).map((topic) => topic.onChange(() => askAnew()));
    return () => {
      for (const stop of stops) stop();
    };
  }, [topics]);

  const catchUp = useEffectEvent(() => {
    const hasFailedUnseen = state.error !== undefined && !state.isTold;
    if (state.isLoading || (state.data === undefined && !hasFailedUnseen)) return;
    if (state.isOutdated) askAnew();
    else if (isShared) void askFor({ isQuiet: true });
  });
  const screen = use(NavigationContext);
  useEffect(() => screen?.addListener('focus', () => catchUp()), [screen]);

  const hasFailed = state.error !== undefined;
  useEffect(() => {
    if (!hasFailed) return;
    let wasOffline = false;
    return network.onOnline((isOnline) => {
      if (isOnline && wasOffline) askAgain();
      wasOffline = !isOnline;
    });
  }, [hasFailed]);

  const isOld = state.data === undefined && seen !== undefined;
  return {
    data: isOld ? seen : state.data,
    error: state.error,
    isLoading: state.isLoading,
    isOutdated: state.isOutdated || isOld,
    reload: () => askFor(),
    update: (next) =>
      change(subject, ({ data }) => (data === undefined ? {} : { data: next(data) })),
  };
}
