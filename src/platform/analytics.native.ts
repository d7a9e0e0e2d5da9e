import type { Analytics } from '@/platform/analytics';
import { emptyingFormer, sendingTo } from '@/platform/firebase.native';

const LONGEST_NAME = 40;

const propertiesOf = emptyingFormer(null);
const send = sendingTo(
  () => import('@react-native-firebase/analytics'),
  ({ getAnalytics }) => getAnalytics(),
);

export const analytics: Analytics = {
  event(name, params) {
    if (!name) return;
    send((firebase, service) =>
      firebase.logEvent(service, name.slice(0, LONGEST_NAME) as string, params),
    );
  },
  screen: (name) =>
    send((firebase, service) =>
      firebase.logScreenView(service, { screen_name: name, screen_class: name }),
    ),
  user(id, properties = {}) {
    const values = propertiesOf(properties);
    send(async (firebase, service) => {
      await firebase.setUserId(service, id ?? null);
      await firebase.setUserProperties(service, values);
    });
  },
};
