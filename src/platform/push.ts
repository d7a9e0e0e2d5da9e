import { instantAnswers, listen, phoneAnswers, settings } from '@/platform/phone';
import {
  createPush,
  forgetListeners,
  notificationOpened,
  notificationShows,
  type PushService,
} from '@/platform/pushService';

export type { Attached, Push, PushData } from '@/platform/pushService';

let tags: Record<string, string> = {};

const service: PushService = {
  ...instantAnswers('push', { start: (_appId: string) => undefined }),
  ...phoneAnswers('push', {
    deviceId: async () => (settings().hasPushId ? 'simulated-phone' : undefined),
    setUser: async (_id: string) => undefined,
    tags: async () => tags,
    async setTags(added: Record<string, string>) {
      tags = { ...tags, ...added };
    },
    async removeTags(...keys: string[]) {
      tags = Object.fromEntries(Object.entries(tags).filter(([key]) => !keys.includes(key)));
    },
    switchOn: async () => undefined,
    async signOut() {
      tags = {};
    },
  }),
};

export const push = createPush(service);

listen('push.onForeground', notificationShows);
listen('push.onOpened', notificationOpened);
listen('phone.onReset', () => {
  forgetListeners();
  tags = {};
});
