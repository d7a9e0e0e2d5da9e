import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from '@/platform/clipboard';
import { fromPhone, PhoneError } from '@/platform/phoneError';

export const clipboard: Clipboard = {
  copy: (text) =>
    fromPhone(async () => {
      if (!(await setStringAsync(text))) throw new PhoneError('refused');
    }),
};
