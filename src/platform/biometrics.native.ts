import {
  authenticateAsync,
  cancelAuthenticate,
  hasHardwareAsync,
  isEnrolledAsync,
} from 'expo-local-authentication';
import type { Biometrics } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { fromMember, fromPhone } from '@/platform/phoneError';

const GIVEN_UP = ['user_cancel', 'app_cancel', 'system_cancel', 'user_fallback'];

export const biometrics: Biometrics = {
  available: () => fromPhone(async () => (await hasHardwareAsync()) && (await isEnrolledAsync())),
  ask: ({ title, cancel }) =>
    fromMember(async () => {
      const answer = await authenticateAsync({
        promptMessage: title,
        cancelLabel: cancel,
        // The phone's own code proves less than the member's finger or face.
        disableDeviceFallback: true,
        fallbackLabel: '',
      });
      if (answer.success) return 'passed';
      return GIVEN_UP.includes(answer.error) ? 'cancelled' : 'failed';
    }),
  release() {
    if (device.os === 'android') cancelAuthenticate().catch(() => {});
  },
};
