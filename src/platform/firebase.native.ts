import { createTurns } from '@/platform/inTurn';
import { whenIdle } from '@/platform/whenIdle';

/**
 * Sends to one of Firebase's services, one thing after another. Builds without the project's
 * Firebase files have no service: there nothing is sent.
 */
export function sendingTo<Firebase, Service>(
  load: () => Promise<Firebase>,
  serviceOf: (firebase: Firebase) => Service,
) {
  const inTurn = createTurns();
  let loading: Promise<Firebase> | undefined;
  // A start has something to tell at once, but not before the first screen is there.
  const loadOnce = () => {
    loading ??= new Promise<void>((resolve) => void whenIdle(resolve)).then(load);
    return loading;
  };
  return (run: (firebase: Firebase, service: Service) => unknown) => {
    inTurn(async () => {
      const firebase = await loadOnce();
      await run(firebase, serviceOf(firebase));
    }).catch(() => undefined);
  };
}

/** The services take nothing back: what the former member had and this one lacks is emptied. */
export function emptyingFormer<Empty>(empty: Empty) {
  let known: string[] = [];
  return (values: Record<string, string | undefined>) => {
    const names = new Set([...known, ...Object.keys(values)]);
    known = Object.keys(values);
    return Object.fromEntries([...names].map((name) => [name, values[name] ?? empty]));
  };
}
