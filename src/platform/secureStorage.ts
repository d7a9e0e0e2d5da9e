import { inBrowser } from '@/platform/browserFiles';
import { createBrowserStore } from '@/platform/browserStore';
import { listen, phoneAnswers } from '@/platform/phone';
import { createSecureStorage, type SecureStorage, type Vault } from '@/platform/vault';

type BrowserVault = Vault & { clear(): void };

function createSealedVault(): BrowserVault {
  interface Sealed {
    iv: Uint8Array<ArrayBuffer>;
    data: ArrayBuffer;
  }
  const texts = createBrowserStore<Sealed>('secure-texts');
  const keys = createBrowserStore<CryptoKey>('secure-key');
  let key: Promise<CryptoKey | undefined> | undefined;

  async function createKey(): Promise<CryptoKey> {
    const algorithm = { name: 'AES-GCM', length: 256 };
    // Not exportable: a script can use the key but never read it.
    const created = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
    await keys.set('key', created);
    return created;
  }

  /** The one kept so far. Where there is none, only who writes needs one made. */
  function currentKey(make?: typeof createKey): Promise<CryptoKey | undefined> {
    key = (key ?? keys.get('key'))
      .then((kept) => kept ?? make?.())
      .catch((error) => {
        key = undefined;
        throw error;
      });
    return key;
  }

  return {
    async read(name) {
      const [sealed, secret] = await Promise.all([texts.get(name), currentKey()]);
      if (!sealed || !secret) return undefined;
      return crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, secret, sealed.data).then(
        (bytes) => new TextDecoder().decode(bytes),
        () => undefined,
      );
    },
    async write(name, text) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const bytes = new TextEncoder().encode(text);
      const secret = (await currentKey(createKey)) as CryptoKey;
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, secret, bytes);
      await texts.set(name, { iv, data });
    },
    remove: (name) => texts.remove(name),
    names: async () => (await texts.entries()).map(([name]) => name),
    clear: () => void texts.clear(),
  };
}

/** For tests, and for pages without encryption: forgotten with the page, so nothing lies open. */
function createMemoryVault(): BrowserVault {
  const texts = new Map<string, string>();
  return {
    read: async (name) => texts.get(name),
    write: async (name, text) => void texts.set(name, text),
    remove: async (name) => void texts.delete(name),
    names: async () => [...texts.keys()],
    clear: () => texts.clear(),
  };
}

const vault = inBrowser && globalThis.crypto?.subtle ? createSealedVault() : createMemoryVault();

export const secureStorage: SecureStorage = phoneAnswers(
  'secureStorage',
  createSecureStorage(vault),
);

listen('phone.onReset', vault.clear);
