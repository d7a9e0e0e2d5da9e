import { inBrowser } from '@/platform/browserFiles';
import { ask, listen, phoneAnswers } from '@/platform/phone';
import { fromMember, PhoneError } from '@/platform/phoneError';
import { type Allowed, allowedAddress, isAllowed, isWeb, schemeOf } from '@/platform/schemes';

export interface Links {
  canOpen(address: string, allowed?: Allowed): Promise<boolean>;
  /** Pass the promise of an address still to come: browsers open windows only during a press. */
  open(address: string | Promise<string | undefined>, allowed?: Allowed): Promise<void>;
  /** The app's page in the phone's settings. */
  openSettings(): Promise<void>;
  /** The link that started the app. */
  initial(): Promise<string | undefined>;
  onLink(listener: (address: string) => void): () => void;
}

/** Apps that a browser cannot reach. */
const MISSING = ['appvibo'];
const hasApp = (address: string) => !MISSING.includes(schemeOf(address) ?? '');

function openTab(): Window | undefined {
  if (!inBrowser) return undefined;
  const tab = window.open('', '_blank');
  if (!tab) throw new PhoneError('refused', 'The browser blocked the window');
  tab.opener = null;
  return tab;
}

/** Other apps open nowhere in a browser: the record of calls tells of them. */
function show(address: string, tab: Window | undefined): Window | undefined {
  if (!hasApp(address)) throw new PhoneError('unavailable');
  if (!isWeb(address)) return undefined;
  const target = tab ?? openTab();
  target?.location.replace(address);
  return target;
}

async function open(address: string | Promise<string | undefined>, allowed: Allowed = 'web') {
  const reserved = typeof address === 'string' ? undefined : openTab();
  let used: Window | undefined;
  try {
    const known = await address;
    if (known === undefined) return;
    used = await ask('links.open', [known, allowed], () =>
      show(allowedAddress(known, allowed), reserved),
    );
  } finally {
    if (reserved !== used) reserved?.close();
  }
}

/** A link's key works once: a reload must not bring it again, nor the history keep it. */
function takeAddress() {
  const { href, pathname } = window.location;
  window.history.replaceState(window.history.state, '', pathname);
  return href;
}

export const links: Links = {
  ...phoneAnswers('links', {
    canOpen: async (address: string, allowed: Allowed = 'web') =>
      isAllowed(address, allowed) && hasApp(address),
    openSettings: async () => undefined,
    initial: async () => (inBrowser ? takeAddress() : undefined),
  }),
  open: (address, allowed) => fromMember(() => open(address, allowed)),
  onLink: (listener) => listen('links.onLink', listener),
};
