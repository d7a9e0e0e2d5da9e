import { inBrowser } from '@/platform/browserFiles';
import { listen, phoneAnswers } from '@/platform/phone';

/** Plain texts that are neither secret nor health data. */
export interface Storage {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(...keys: string[]): Promise<void>;
  keys(): Promise<string[]>;
}

const OWN = 'storage/';
const texts: Record<string, string> = inBrowser ? localStorage : {};
const ownKeys = () => Object.keys(texts).filter((key) => key.startsWith(OWN));

export const storage: Storage = phoneAnswers('storage', {
  get: async (key: string) => texts[OWN + key],
  async set(key: string, text: string) {
    texts[OWN + key] = text;
  },
  async remove(...keys: string[]) {
    for (const key of keys) delete texts[OWN + key];
  },
  keys: async () => ownKeys().map((key) => key.slice(OWN.length)),
});

listen('phone.onReset', () => {
  for (const key of ownKeys()) delete texts[key];
});
