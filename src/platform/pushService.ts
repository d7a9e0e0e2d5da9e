import { tell } from '@/platform/event';
import { createTurns } from '@/platform/inTurn';

/** What the sender attached to a notification: any JSON. */
export type Attached = Record<string, unknown>;

/** The same for pages, which read texts: ids come as numbers, too, and records as they are. */
export type PushData = Record<string, string | undefined>;

export const textsOf = (attached: Attached): PushData =>
  Object.fromEntries(
    Object.entries(attached)
      .filter(([, value]) => value != null)
      .map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : `${value}`]),
  );

export interface Push {
  /** Comes before all else: phones end an app that asks earlier. Starting again is harmless. */
  start(appId: string): void;
  /** Nothing while the push service does not know this phone. */
  deviceId(): Promise<string | undefined>;
  setUser(id: string): Promise<void>;
  tags(): Promise<Record<string, string>>;
  setTags(tags: Record<string, string>): Promise<void>;
  removeTags(...keys: string[]): Promise<void>;
  /** Lets notifications come again after a sign-out. Where the phone doesn't, it would ask. */
  switchOn(): Promise<void>;
  /** Forgets the listeners, the tags, the user's id and e-mail. No notification stays or comes. */
  signOut(): Promise<void>;
  /** Decides whether a notification shows while the app is open. The newest listener counts. */
  onForeground(show: (attached: Attached) => boolean): () => void;
  /** Hears of the notifications that the member taps. The newest listener counts. */
  onOpened(listener: (attached: Attached) => void): () => void;
  /** For a sign-in: what was tapped before is not for whoever comes now. */
  forgetOpened(): void;
}

/** The push service itself: its calls may fail. */
export type PushService = Omit<Push, 'onForeground' | 'onOpened' | 'forgetOpened'>;

let decide: ((attached: Attached) => boolean) | undefined;
let opened: ((attached: Attached) => void) | undefined;
/** A tap that came before anyone listened: it is what started the app. */
let waiting: Attached | undefined;

export const notificationShows = (attached: object | undefined): boolean =>
  decide ? (tell(decide, { ...attached }) ?? true) : true;

export function notificationOpened(attached: object | undefined) {
  const data = { ...attached };
  if (opened) tell(opened, data);
  else waiting = data;
}

export function forgetListeners() {
  decide = undefined;
  opened = undefined;
  waiting = undefined;
}

export function createPush(service: PushService): Push {
  const inTurn = createTurns();
  /** One call after another, so that a late sign-out cannot touch the next member's tags. */
  const quietly = <T>(run: () => Promise<T>, otherwise: T): Promise<T> =>
    inTurn(() => run().catch(() => otherwise));

  return {
    start: service.start,
    deviceId: () => quietly(service.deviceId, undefined),
    setUser: (id) => quietly(() => service.setUser(id), undefined),
    tags: () => quietly(service.tags, {}),
    setTags: (tags) => quietly(() => service.setTags(tags), undefined),
    removeTags: (...keys) => quietly(() => service.removeTags(...keys), undefined),
    switchOn: () => quietly(service.switchOn, undefined),
    signOut() {
      forgetListeners();
      return quietly(service.signOut, undefined);
    },
    onForeground(show) {
      decide = show;
      return () => {
        if (decide === show) decide = undefined;
      };
    },
    onOpened(listener) {
      opened = listener;
      if (waiting) tell(listener, waiting);
      waiting = undefined;
      return () => {
        if (opened === listener) opened = undefined;
      };
    },
    forgetOpened() {
      waiting = undefined;
    },
  };
}
