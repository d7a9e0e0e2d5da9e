import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { fromPhone } from '@/platform/phoneError';
import { openSealedText } from '@/platform/sealedText.native';
import { createSecureStorage, type SecureStorage, type Vault } from '@/platform/vault';

/**
 * The phone's own safe takes short values only, so it holds one key. What that key encrypts lies
 * in files: Android's key-value store cannot read back more than 2 MB at a time.
 */
const KEY = 'vault-key';
const KEY_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const folder = new Directory(Paths.document, 'vault');
let key: Promise<AESEncryptionKey> | undefined;

async function loadKey(): Promise<AESEncryptionKey> {
  folder.create({ intermediates: true, idempotent: true });
  const kept = await SecureStore.getItemAsync(KEY, KEY_OPTIONS);
  if (kept) return AESEncryptionKey.import(kept, 'base64');
  const created = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY, await created.encoded('base64'), KEY_OPTIONS);
  return created;
}

function currentKey(): Promise<AESEncryptionKey> {
  key ??= loadKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

/** File systems treat some characters and capitals alike, digits never. */
const fileNameOf = (name: string) =>
  Array.from(new TextEncoder().encode(name), (byte) => byte.toString(16).padStart(2, '0')).join('');

const DRAFT = '.part';

const nameOf = (fileName: string) =>
  decodeURIComponent(fileName.replace(DRAFT, '').replace(/../g, (digits) => `%${digits}`));

const fileOf = (name: string) => new File(folder, fileNameOf(name));
const draftOf = (name: string) => new File(folder, fileNameOf(name) + DRAFT);

/** A draft takes the place of the former value, which is deleted first: the app may end in between. */
async function takePlace(name: string) {
  await draftOf(name).move(fileOf(name), { overwrite: true });
}

/** The file of a value, where there is one. */
async function findFile(name: string) {
  const file = fileOf(name);
  if (!file.exists && draftOf(name).exists) await takePlace(name);
  return file.exists ? file : undefined;
}

const vault: Vault = {
  async read(name) {
    const file = await findFile(name);
    // Before anything was written there is no key either, and none is made for that.
    if (!file) return undefined;
    const [secret, bytes] = await Promise.all([currentKey(), file.bytes()]);
    try {
      return await openSealedText(bytes, secret);
    } catch {
      return undefined;
    }
  },
  async write(name, text) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await currentKey());
    // Before it is written over: a draft that stands alone is the former value.
    await findFile(name);
    // Written aside first, so that a break leaves the former value whole.
    draftOf(name).write(await sealed.combined());
    await takePlace(name);
  },
  async remove(name) {
    // The draft first: without the other it would be the value.
    for (const file of [draftOf(name), fileOf(name)]) if (file.exists) file.delete();
  },
  // Like `remove` without the key: a sign-out must also work while the safe doesn't.
  async names() {
    const files = folder.exists ? folder.list().map((file) => file.name) : [];
    return [...new Set(files.map(nameOf))];
  },
};

const kept = createSecureStorage(vault);

export const secureStorage: SecureStorage = {
  get: (key) => fromPhone(() => kept.get(key)),
  set: (key, text) => fromPhone(() => kept.set(key, text)),
  remove: (...keys) => fromPhone(() => kept.remove(...keys)),
  keys: () => fromPhone(kept.keys),
  credential: () => fromPhone(kept.credential),
  setCredential: (user, password) => fromPhone(() => kept.setCredential(user, password)),
  removeCredential: () => fromPhone(kept.removeCredential),
};
