import { instantAnswers, memberAnswers, phoneAnswers, settings } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';

export interface Biometrics {
  /** Whether there is a sensor that knows the member's finger or face. */
  available(): Promise<boolean>;
  ask(how: {
    title: string;
    cancel: string;
    /** On phones whose sensor reports each try. */
    onFailedTry?: () => void;
  }): Promise<'passed' | 'cancelled' | 'failed'>;
  /** Ends a question still open. */
  release(): void;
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
  ...instantAnswers('biometrics', { release() {} }),
};
