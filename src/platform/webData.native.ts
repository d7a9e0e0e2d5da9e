import { requireNativeModule } from 'expo';
import { Image } from 'expo-image';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { device } from '@/platform/device';
import { fromPhone } from '@/platform/phoneError';
import type { WebData } from '@/platform/webData';

/** On Android the app's own requests and its web views keep their cookies in one place. */
interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

const clearCookies = () =>
  new Promise<void>((resolve) =>
    TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve()),
  );

/** An iPhone's web views keep nothing beyond the page; Android's do, see `modules/corvia-native`. */
const clearStorage = async () =>
  device.os === 'android' && requireNativeModule<{ clear(): Promise<void> }>('WebStorage').clear();

export const webData: WebData = {
  clear: () =>
    fromPhone(async () => {
      await Promise.all([clearCookies(), clearStorage(), Image.clearDiskCache()]);
    }),
};
