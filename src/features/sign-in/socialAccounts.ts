import { GOOGLE_SIGNIN_WEBCLIENT_ID } from '@/core/config';
import { alerts } from '@/platform/alerts';
import { appEvents } from '@/platform/appEvents';
import { device } from '@/platform/device';
import { PhoneError } from '@/platform/phoneError';
import { type Provider, socialSignIn } from '@/platform/socialSignIn';

/** A provider's account as sign-in, registration and linked accounts send it on. */
export interface SocialAccount {
  type: Provider;
  /** Proves to the back end who signed in. */
  token: string;
  nome: string;
  email?: string;
  /** From Apple only. */
  authorizationCode?: string;
}

/** Those that this phone offers. */
export const socialProviders = (): Provider[] =>
  device.os === 'ios' ? ['google', 'facebook', 'apple'] : ['google', 'facebook'];

const FAULTS: Record<Provider, { title: string; message: string }> = {
  google: { title: 'Atenção', message: 'Ocorreu um erro ao tentar se logar com o Google.' },
  facebook: {
    title: 'Atenção!',
    message: 'Ocorreu um erro ao tentar buscar os dados da conta do facebook',
  },
  apple: { title: 'Atenção', message: 'Ocorreu um erro com a Apple.' },
};

const isMissingOnPhone = (error: unknown) =>
  error instanceof PhoneError && error.code === 'unavailable';

/** Nothing when the member gave up, or when it failed: they have been told then. */
export async function signInAnyAccount(provider: Provider): Promise<SocialAccount | undefined> {
  appEvents.hideKeyboard();
  try {
    if (provider === 'google')
      socialSignIn.configure({ googleClientId: GOOGLE_SIGNIN_WEBCLIENT_ID });
    const account = await socialSignIn.signIn(provider);
    if (!account) return undefined;
    const { token, name, email, authorizationCode } = account;
    return { type: provider, token, nome: name, email, authorizationCode };
  } catch (error) {
    const fault = FAULTS[provider];
    const noGoogle = provider === 'google' && isMissingOnPhone(error);
    await alerts.show(noGoogle ? { ...fault, message: 'Ocorreu um erro com o Google.' } : fault);
    return undefined;
  }
}

/** Lets the member choose another account next time. */
export const signOutAnyAccount = (provider: Provider) =>
  socialSignIn.signOut(provider).catch(() => {});
