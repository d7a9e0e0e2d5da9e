import type { CrashReports } from '@/platform/crashReports';
import { noteFaultsBy } from '@/platform/event';
import { emptyingFormer, sendingTo } from '@/platform/firebase.native';

const attributesOf = emptyingFormer('');
const send = sendingTo(
  () => import('@react-native-firebase/crashlytics'),
  ({ getCrashlytics }) => getCrashlytics(),
);

interface Engine {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }): void;
}

export const crashReports: CrashReports = {
  log: (line) => send((firebase, service) => firebase.log(service, line)),
  error: (error) =>
    send((firebase, service) =>
      firebase.recordError(service, error instanceof Error ? error : new Error(String(error))),
    ),
  user(id = '', attributes = {}) {
    const values = attributesOf(attributes);
    send(async (firebase, service) => {
      await firebase.setUserId(service, id);
      await firebase.setAttributes(service, values);
    });
  },
  catchAll() {
    // Whoever develops the app is shown them.
    if (__DEV__) return;
    const report = (error: unknown) => crashReports.error(error);
    ErrorUtils.setGlobalHandler(report);
    // The library watches a kind of promise that phones no longer use.
    const engine = HermesInternal as Engine | null;
    engine?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, error) => report(error),
    });
    noteFaultsBy(report);
  },
};
