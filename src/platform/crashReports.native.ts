import type { CrashReports } from '@/platform/crashReports';
import { emptyingFormer, sendingTo } from '@/platform/firebase.native';

const attributesOf = emptyingFormer('');
const send = sendingTo(
  () => import('@react-native-firebase/crashlytics'),
  ({ getCrashlytics }) => getCrashlytics(),
);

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
};
