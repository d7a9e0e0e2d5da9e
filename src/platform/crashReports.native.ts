import type { CrashReports } from '@/platform/crashReports';
import { createTurns } from '@/platform/inTurn';

type Firebase = typeof import('@react-native-firebase/crashlytics');
type Service = ReturnType<Firebase['getCrashlytics']>;

const inTurn = createTurns();
let knownAttributes: string[] = [];

/** Builds without the project's Firebase files have no service: there nothing is sent. */
function send(run: (firebase: Firebase, service: Service) => unknown) {
  inTurn(async () => {
    const firebase = await import('@react-native-firebase/crashlytics');
    await run(firebase, firebase.getCrashlytics());
  }).catch(() => undefined);
}

export const crashReports: CrashReports = {
  log: (line) => send((firebase, service) => firebase.log(service, line)),
  error: (error) =>
    send((firebase, service) =>
      firebase.recordError(service, error instanceof Error ? error : new Error(String(error))),
    ),
  user(id = '', attributes = {}) {
    // The service cannot take an attribute back, only empty it.
    const names = new Set([...knownAttributes, ...Object.keys(attributes)]);
    const values = Object.fromEntries([...names].map((name) => [name, attributes[name] ?? '']));
    knownAttributes = Object.keys(attributes);
    send(async (firebase, service) => {
      await firebase.setUserId(service, id);
      await firebase.setAttributes(service, values);
    });
  },
};
