import type { Analytics } from '@/platform/analytics';
import { createTurns } from '@/platform/inTurn';

type Firebase = typeof import('@react-native-firebase/analytics');
type Service = ReturnType<Firebase['getAnalytics']>;

const LONGEST_NAME = 40;
const inTurn = createTurns();
let knownProperties: string[] = [];

/** Builds without the project's Firebase files have no service: there nothing is sent. */
function send(run: (firebase: Firebase, service: Service) => unknown) {
  inTurn(async () => {
    const firebase = await import('@react-native-firebase/analytics');
    await run(firebase, firebase.getAnalytics());
  }).catch(() => undefined);
}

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
    const names = new Set([...knownProperties, ...Object.keys(properties)]);
    const values = Object.fromEntries([...names].map((name) => [name, properties[name] ?? null]));
    knownProperties = Object.keys(properties);
    send(async (firebase, service) => {
      await firebase.setUserId(service, id ?? null);
      await firebase.setUserProperties(service, values);
    });
  },
};
