import { instantAnswers, memberAnswers, phoneAnswers, settings } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';

export interface Prompt {
  title: string;
  /** Where the phone lets the app name that button. */
  cancel: string;
  /** On phones whose sensor reports each try. */
  onFailedTry?: () => void;
}

export type Check = 'passed' | 'cancelled' | 'failed';

export interface Checked {
  /** "outdated": the phone has learnt another finger or face, and what was sealed is lost. */
  check: Check | 'outdated';
  /** Once the check is passed. */
  text?: string;
}

export interface Biometrics {
  /** Whether there is a sensor that knows the member's finger or face, and is hard to fool. */
  available(): Promise<boolean>;
  ask(prompt: Prompt): Promise<Check>;
  /** Asks, and encrypts with a key that only finger or face release. It replaces the former key. */
  seal(secret: string, prompt: Prompt): Promise<Checked>;
  unseal(sealed: string, prompt: Prompt): Promise<Checked>;
  /** Ends a question still open. */
  release(): void;
}

/** A browser has no such key: the text stays as it is, for the secure storage to encrypt. */
async function afterCheck(text: string, prompt: Prompt): Promise<Checked> {
  const check = await biometrics.ask(prompt);
  return check === 'passed' ? { check, text } : { check };
}

export const biometrics: Biometrics = {
  ...phoneAnswers<Pick<Biometrics, 'available'>>('biometrics', {
    available: async () => settings().biometrics,
  }),
  ...memberAnswers<Pick<Biometrics, 'ask'>>('biometrics', {
    async ask() {
      if (!settings().biometrics) throw new PhoneError('unavailable');
      return 'passed';
    },
  }),
  seal: afterCheck,
  unseal: afterCheck,
  ...instantAnswers('biometrics', { release() {} }),
};
