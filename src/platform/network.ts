import { inBrowser } from '@/platform/browserFiles';
import { follow } from '@/platform/follow';
import { ask, listen, phone, settings } from '@/platform/phone';
import { fromPhone } from '@/platform/phoneError';
import { playLine } from '@/platform/playedLine';

export interface Network {
  /**
   * Whether the phone has a line, so that something may go out: Android also takes one that filters
   * for one without internet. Always a definite answer: none within five seconds is offline.
   */
  online(): Promise<boolean>;
  /** Whether the line leads to the internet, as far as the phone can tell. */
  reachable(): Promise<boolean>;
  /** Follows `reachable`, and starts with the current state once it is known. */
  onOnline(listener: (online: boolean) => void): () => void;
  /** The member has asked their browser to fetch only what is needed. A phone holds all its code. */
  savesData(): boolean;
}

const LONGEST_WAIT = 5000;
const isOnline = () => settings().online ?? (!inBrowser || navigator.onLine);
const online = () =>
  fromPhone(() => ask('network.online', [], isOnline), LONGEST_WAIT).catch(() => false);
const browserSavesData = () => Reflect.get(navigator, 'connection')?.saveData === true;

export const network: Network = {
  online,
  reachable: online,
  onOnline: (listener) => follow(online, (report) => listen('network.onOnline', report), listener),
  savesData: () => settings().savesData ?? (inBrowser && browserSavesData()),
};

const tellOfChange = () => phone.emit('network.onOnline', isOnline());
listen('phone.onSet', tellOfChange);
if (inBrowser) {
  playLine();
  window.addEventListener('online', tellOfChange);
  window.addEventListener('offline', tellOfChange);
}
