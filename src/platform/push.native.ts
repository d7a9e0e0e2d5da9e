import {
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';
import { fromPhone } from '@/platform/phoneError';
import { createPush, notificationOpened, notificationShows } from '@/platform/pushService';

const { User, Notifications } = OneSignal;
let started = false;

export const push = createPush({
  start(appId) {
    if (started) return;
    started = true;
    OneSignal.initialize(appId);
    Notifications.addEventListener(
      'foregroundWillDisplay',
      (event: NotificationWillDisplayEvent) => {
        if (!notificationShows(event.getNotification().additionalData)) event.preventDefault();
      },
    );
    Notifications.addEventListener('click', (event: NotificationClickEvent) =>
      notificationOpened(event.notification.additionalData),
    );
  },
  deviceId: () => fromPhone(async () => (await User.pushSubscription.getIdAsync()) ?? undefined),
  setUser: (id) => fromPhone(() => OneSignal.login(id)),
  tags: () => fromPhone(() => User.getTags()),
  setTags: (tags) => fromPhone(() => User.addTags(tags)),
  removeTags: (...keys) => fromPhone(() => User.removeTags(keys)),
  switchOn: () => fromPhone(() => User.pushSubscription.optIn()),
  signOut: () =>
    fromPhone(async () => {
      // Its own logout leaves both: the phone would go on as nobody's, and show what is sent to it.
      User.pushSubscription.optOut();
      Notifications.clearAll();
      User.removeTags(Object.keys(await User.getTags()));
      OneSignal.logout();
    }),
});
