import { inBrowser } from '@/platform/browserFiles';
import { phoneAnswers } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';

export interface Clipboard {
  /** Rejects when the phone refuses: say "copied" only afterwards. */
  copy(text: string): Promise<void>;
}

export const clipboard: Clipboard = phoneAnswers<Clipboard>('clipboard', {
  async copy(text) {
    if (!inBrowser) return;
    // Browsers offer it to secure addresses only.
    if (!navigator.clipboard) throw new PhoneError('unavailable');
    await navigator.clipboard.writeText(text).catch((error) => {
      throw new PhoneError('refused', error.message);
    });
  },
});
