import AsyncStorage from '@react-native-async-storage/async-storage';
import { fromPhone } from '@/platform/phoneError';
import type { Storage } from '@/platform/storage';

const OWN = 'storage/';

export const storage: Storage = {
  get: (key) => fromPhone(async () => (await AsyncStorage.getItem(OWN + key)) ?? undefined),
  set: (key, text) => fromPhone(() => AsyncStorage.setItem(OWN + key, text)),
  remove: (...keys) => fromPhone(() => AsyncStorage.multiRemove(keys.map((key) => OWN + key))),
  keys: () =>
    fromPhone(async () => {
      const all = await AsyncStorage.getAllKeys();
      return all.filter((key) => key.startsWith(OWN)).map((key) => key.slice(OWN.length));
    }),
};
