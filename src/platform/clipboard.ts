import { phoneAnswers } from '@/platform/phone';

export interface Clipboard {
  /** Rejects when the phone refuses: say "copied" only afterwards. */
  copy(text: string): Promise<void>;
}

export const clipboard: Clipboard = phoneAnswers('clipboard', {
  async copy(text: string) {
    await globalThis.navigator?.clipboard?.writeText(text);
  },
});
