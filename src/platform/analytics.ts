import { ask } from '@/platform/phone';

export type EventParams = Record<string, string | number | boolean | undefined>;

/** Returns at once and never fails; nothing waits for it. Tokens never go in. */
export interface Analytics {
  /** Names are cut to 40 characters. */
  event(name: string, params?: EventParams): void;
  screen(name: string): void;
  /** Without an id the member is forgotten. */
  user(id?: string, properties?: Record<string, string | undefined>): void;
}

const LONGEST_NAME = 40;
const nothing = () => undefined;

export const analytics: Analytics = {
  event(name, params) {
    if (name) ask('analytics.event', [name.slice(0, LONGEST_NAME), params], nothing);
  },
  screen: (name) => ask('analytics.screen', [name], nothing),
  user: (id, properties) => ask('analytics.user', [id, properties], nothing),
};
