import { File } from 'expo-file-system';
import { secureStorage } from './secureStorage.native';

// Nothing is encrypted here: what counts is where the bytes lie.
jest.mock('expo-secure-store', () => ({ getItemAsync: async () => 'key' }));
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: { import: async () => ({}) },
  AESSealedData: { fromCombined: (bytes: Uint8Array) => bytes },
  aesEncryptAsync: async (bytes: Uint8Array) => ({ combined: async () => bytes }),
  aesDecryptAsync: async (bytes: Uint8Array) => bytes,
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
