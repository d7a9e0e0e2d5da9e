import { File } from 'expo-file-system';
import { secureStorage } from './secureStorage.native';

// Nothing is encrypted here: what counts is where the bytes lie. They are opened as Android 9 does it.
jest.mock('expo-secure-store', () => ({ getItemAsync: async () => 'key' }));
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: { import: async () => ({}) },
  AESSealedData: {
    fromCombined: (text: Uint8Array) => ({
      text,
      combinedSize: 12 + text.length + 16,
      ivSize: 12,
      tagSize: 16,
    }),
  },
  aesEncryptAsync: async (bytes: Uint8Array) => ({ combined: async () => bytes }),
  aesDecryptAsync: async ({ text }: { text: Uint8Array }) =>
    Uint8Array.from([...text, ...Array(16).fill(0)]),
}));

/** The phone ends the app when the former file has gone, and the new one has yet to take its name. */
async function setAndEnd(key: string, text: string) {
  jest.spyOn(File.prototype, 'move').mockImplementationOnce(async (former) => {
    if (former.exists) (former as File).delete();
    throw new Error('ended');
  });
  await secureStorage.set(key, text).catch(() => {});
}

test('what was being saved when the app ended is there, and goes as all else does', async () => {
  await secureStorage.set('root', 'former');
  await setAndEnd('root', 'new');
  expect(await secureStorage.get('root')).toBe('new');
  expect(await secureStorage.keys()).toEqual(['root']);

  await setAndEnd('root', 'newer');
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(() => {
    throw new Error('ended');
  });
  await secureStorage.set('root', 'cut off').catch(() => {});
  expect(await secureStorage.get('root')).toBe('newer');

  await setAndEnd('root', 'newest');
  await secureStorage.remove('root');
  expect(await secureStorage.get('root')).toBeUndefined();
  expect(await secureStorage.keys()).toEqual([]);
});

test('what a full phone writes only in part leaves the former value', async () => {
  await secureStorage.set('root', 'former');
  const { write } = File.prototype;
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(function (this: File, bytes) {
    write.call(this, bytes.slice(0, 2));
  });
  await expect(secureStorage.set('root', 'a longer one')).rejects.toThrow('No space');
  expect(await secureStorage.get('root')).toBe('former');
});
