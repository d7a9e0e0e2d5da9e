import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type ApiError, attempt, isFailureInView, type Outcome } from '@/core/http';
import { useAppSelector } from '@/core/store';

interface OldLoaded<T> {
  /** The answer for the present key; nothing until it is there. */
  data: T | undefined;
  /** Why the last question failed. What came before it stays in `data`. */
  error: ApiError | undefined;
  /** Also while it is asked again. */
  isLoading: boolean;
  /** Asks again and keeps what is shown meanwhile. */
  reload: () => Promise<void>;
  /** Changes what is shown, as the back end has changed it. */
  update: (change: (data: T) => T) => void;
}

export type Key = string | number | boolean | null | undefined;

export interface LoadOptions {
  /** Loads anew whenever the screen comes back into view. */
  onReturn?: boolean;
  /** Loads anew for each new value: the parameter by which a later screen tells of a change. */
  refresh?: unknown;
}

interface State<T> {
  subject: string | undefined;
  data?: T;
  error?: ApiError;
  isLoading: boolean;
}

const waitingFor = (subject: string | undefined) => ({ subject, isLoading: subject !== undefined });

/**
 * Loads what belongs to a key: a card, a period, a filter. Only the answer to the latest question
 * is shown, and nothing of a former key or person. Without a key nothing is asked.
 *
 * `const bills = useLoadByKey(cartao, getBoletos);`
 */
export function useLoadByKey<K extends Key, T>(
  key: K,
  load: (key: NonNullable<K>) => Promise<Outcome<T>>,
  { onReturn = false, refresh }: LoadOptions = {},
): OldLoaded<T> & { isOutdated: false } {
  const person = useAppSelector(({ beneficiario }) => beneficiario.usuario?.id);
  const subject = key === undefined || key === null ? undefined : `${person} ${key}`;
  const [held, setState] = useState<State<T>>(() => waitingFor(subject));
  const state: State<T> = held.subject === subject ? held : waitingFor(subject);
  if (state !== held) setState(state);

  // Whoever holds `reload` from an earlier drawing asks for the key of the moment all the same.
  const present = useRef({ subject, key, load });
  useLayoutEffect(() => {
    present.current = { subject, key, load };
  });
  const latest = useRef<object>(undefined);

  const change = (about: typeof subject, next: (before: State<T>) => Partial<State<T>>) =>
    setState((before) => (before.subject === about ? { ...before, ...next(before) } : before));

  async function reload() {
    const question = { ...present.current };
    const { key: asked } = question;
    latest.current = question;
    if (asked === undefined || asked === null) return;
    change(question.subject, () => ({ isLoading: true, error: undefined }));
    const outcome = await attempt(() => question.load(asked));
    if (latest.current !== question) return;
    const answer = outcome.ok ? { data: outcome.data } : { error: outcome.error };
    change(question.subject, () => ({ ...answer, isLoading: false }));
  }

  const ask = useEffectEvent(() => void reload());
  const screen = use(NavigationContext);
  const isAway = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each of these
  useEffect(() => {
    ask();
  }, [subject, refresh]);

  useEffect(() => {
    if (!onReturn || !screen) return;
    const stops = [
      screen.addListener('blur', () => {
        // Asked anew on the way back from a failure's page, it would open that again, and again.
        isAway.current = !isFailureInView();
      }),
      screen.addListener('focus', () => {
        if (isAway.current) ask();
        isAway.current = false;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [onReturn, screen]);

  return {
    data: state.data,
    error: state.error,
    isLoading: state.isLoading,
    reload,
    isOutdated: false,
    update: (next) =>
      change(subject, ({ data }) => (data === undefined ? {} : { data: next(data) })),
  };
}
