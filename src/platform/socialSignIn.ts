import { instantAnswers, memberAnswers, phone } from '@/platform/phone';
import { PhoneError } from '@/platform/phoneError';

export type Provider = 'google' | 'facebook' | 'apple';

export interface Account {
  provider: Provider;
  /** Proves to the back end who signed in. */
  token: string;
  name: string;
  email?: string;
  /** From Apple only. */
  authorizationCode?: string;
}

export interface SocialSignIn {
  configure(keys: { googleClientId: string }): void;
  /** Nothing only when the member gave up; "unavailable" where the phone lacks the provider. */
  signIn(provider: Provider): Promise<Account | undefined>;
  signOut(provider: Provider): Promise<void>;
}

export const socialSignIn: SocialSignIn = {
  ...instantAnswers<Pick<SocialSignIn, 'configure'>>('socialSignIn', { configure() {} }),
  ...memberAnswers<Omit<SocialSignIn, 'configure'>>('socialSignIn', {
    async signIn(provider) {
      if (provider === 'apple' && phone.os !== 'ios') throw new PhoneError('unavailable');
      return {
        provider,
        token: `${provider}-test-token`,
        name: 'Marina Teste',
        email: 'marina@example.com',
        authorizationCode: provider === 'apple' ? 'apple-test-code' : undefined,
      };
    },
    async signOut() {},
  }),
};
