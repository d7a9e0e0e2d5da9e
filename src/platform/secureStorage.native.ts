import { aesEncryptAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { fromPhone } from '@/platform/phoneError';
import { createSecureStorage, type SecureStorage, type Vault } from '@/platform/vault';
import { openFile, presentKey } from '@/platform/vaultKey.native';
import { writeWhole } from '@/platform/writeWhole.native';

const folder = new Directory(Paths.document, 'vault');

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
    return file && openFile(file);
  },
  async write(name, text) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await presentKey());
    folder.create({ intermediates: true, idempotent: true });
    // Before it is written over: a draft that stands alone is the former value.
    await findFile(name);
    // Written aside first, so that a break leaves the former value whole.
    writeWhole(draftOf(name), await sealed.combined());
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
