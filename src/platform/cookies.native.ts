import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { Cookies } from '@/platform/cookies';
import { fromPhone } from '@/platform/phoneError';

/** On Android the app's own requests and its web views keep their cookies in one place. */
interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

export const cookies: Cookies = {
  clear: () =>
    fromPhone(
      () =>
        new Promise<void>((resolve) =>
          TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve()),
        ),
    ),
};
