import { createTurns } from '@/platform/inTurn';

/**
 * Sends to one of Firebase's services, one thing after another. Builds without the project's
 * Firebase files have no service: there nothing is sent.
 */
export function sendingTo<Firebase, Service>(
  load: () => Promise<Firebase>,
  serviceOf: (firebase: Firebase) => Service,
) {
  const inTurn = createTurns();
  return (run: (firebase: Firebase, service: Service) => unknown) => {
    inTurn(async () => {
      const firebase = await load();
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
