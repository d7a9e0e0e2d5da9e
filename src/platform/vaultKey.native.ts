import { AESEncryptionKey } from 'expo-crypto';
import type { File } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { clock } from '@/platform/clock';
import { inFirstOf, safesOf } from '@/platform/safes.native';
import { openSealedText } from '@/platform/sealedText.native';

/**
 * The phone's own safe takes short values only, so it holds one key. What that key encrypts lies
 * in files: Android's key-value store cannot read back more than 2 MB at a time.
 */
const KEY = 'vault-key';
const SAFE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const SAFES: SecureStore.SecureStoreOptions[] = [
  SAFE,
  { ...SAFE, keychainService: 'second' },
  { ...SAFE, keychainService: 'third' },
];

const known = new Map<object, Promise<AESEncryptionKey | undefined>>();

async function loadKey(safe: SecureStore.SecureStoreOptions) {
  const kept = await SecureStore.getItemAsync(KEY, safe);
  return kept ? AESEncryptionKey.import(kept, 'base64') : undefined;
}

/** The key in that safe, where it has one. */
async function keyIn(safe: SecureStore.SecureStoreOptions) {
  const loading = known.get(safe) ?? loadKey(safe);
  known.set(safe, loading);
  const key = await loading.catch((error) => {
    known.delete(safe);
    throw error;
  });
  if (!key) known.delete(safe);
  return key;
}

const TRIES = 3;

/** A safe that is busy refuses only for a moment. */
async function insist<T>(ask: () => Promise<T>, tries = TRIES): Promise<T> {
  try {
    return await ask();
  } catch (error) {
    if (tries === 1) throw error;
    await clock.sleep(1000);
    return insist(ask, tries - 1);
  }
}

/** The key of the last safe that opens. Rejects where one may lie in a safe that doesn't. */
async function latestKey() {
  let refusal: unknown;
  for (const safe of [...safesOf(SAFES)].reverse()) {
    try {
      const key = await keyIn(safe);
      if (key) return key;
    } catch (error) {
      refusal = error;
    }
  }
  if (refusal) throw refusal;
  return undefined;
}

/** Never takes the place of a key that is only refused. */
async function makeKey() {
  const created = await AESEncryptionKey.generate();
  const text = await created.encoded('base64');
  return inFirstOf(SAFES, async (safe) => {
    const kept = await keyIn(safe);
    if (!kept) await SecureStore.setItemAsync(KEY, text, safe);
    return kept ?? created;
  });
}

let present: Promise<AESEncryptionKey> | undefined;

/** What is written from now on is sealed with one key, however many ask for it at once. */
export function presentKey(): Promise<AESEncryptionKey> {
  present ??= insist(latestKey)
    .catch(() => undefined)
    .then((key) => key ?? makeKey())
    .catch((error) => {
      present = undefined;
      throw error;
    });
  return present;
}

async function tryKeys(file: File) {
  let refusal: unknown;
  for (const safe of safesOf(SAFES)) {
    try {
      const [key, bytes] = await Promise.all([keyIn(safe), file.bytes()]);
      if (!key) continue;
      refusal = undefined;
      const text = await openSealedText(bytes, key).catch(() => undefined);
      if (text !== undefined) return text;
    } catch (error) {
      refusal = error;
    }
  }
  if (refusal) throw refusal;
  return undefined;
}

/**
 * The text of a file, whichever key it was sealed with; nothing where none opens it. Rejects while
 * its key may lie in a safe that is refused, unless a later one has taken its place.
 */
export const openFile = (file: File) => insist(() => tryKeys(file));
