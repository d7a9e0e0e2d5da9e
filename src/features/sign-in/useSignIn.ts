import { useEffect, useState } from 'react';
import { APP } from '@/core/config';
import { useInView, usePress } from '@/core/hooks';
import { type ApiError, isLasting } from '@/core/http';
import {
  CODES_SHOWN_AT_SIGN_IN,
  type Credentials,
  endSignIn,
  initAuthUser,
  login,
} from '@/core/session';
import { appEvents } from '@/platform/appEvents';
import { biometrics } from '@/platform/biometrics';
import { secureStorage } from '@/platform/secureStorage';
import type { Credential } from '@/platform/vault';
import { colors } from '@/ui/theme';
import { offerBiometry, type ShowLegacyPrompt, unsealPassword } from './biometry';
import { type SocialAccount, signOutAnyAccount } from './socialAccounts';

export interface Notice {
  text: string;
  color: string;
}

/** What one way of signing in adds to the others. */
interface Follow {
  signedIn?: () => Promise<void>;
  refused?: () => unknown;
}

interface Phone {
  hasBiometry: boolean;
  stored?: Credential;
}

/** What the phone offers for signing in without a password; nothing until it has answered. */
function usePhone() {
  const [phone, setPhone] = useState<Phone>({ hasBiometry: false });

  useEffect(() => {
    const ask = async () => {
      const stored = await secureStorage.credential();
      setPhone({ hasBiometry: await biometrics.available(), stored });
    };
    // A phone that fails here signs in by password.
    ask().catch(() => {});
    return () => biometrics.release();
  }, []);

  return [phone, setPhone] as const;
}

/** Signing in by password, by finger or face, and through a provider's account. */
export function useSignIn(showLegacyPrompt: ShowLegacyPrompt) {
  const [phone, setPhone] = usePhone();
  const [notice, setNotice] = useState<Notice>();
  const isInView = useInView();
  useEffect(() => endSignIn, []);

  /** The credential that finger or face may release for this user name. */
  const storedFor = (username: string | undefined) =>
    phone.hasBiometry && phone.stored?.user === username ? phone.stored : undefined;

  async function explain(error: ApiError, { username }: Credentials) {
    const { code, message } = error;
    const isDead = code === 'GEN-999' && phone.hasBiometry;
    if (isDead) await secureStorage.removeCredential();
    // Changed elsewhere, the stored password would be refused for ever: the new one can be typed.
    const isRefused = isLasting(error) && storedFor(username);
    if (isDead || isRefused) setPhone({ ...phone, stored: undefined });

    if (!CODES_SHOWN_AT_SIGN_IN.includes(code)) return false;
    setNotice({ text: message, color: code === 'SEG-67' ? colors.darkYellow : colors.darkRed2 });
    return true;
  }

  const [enter] = usePress(
    async (credentials: Credentials, { refused }: Follow) => {
      appEvents.hideKeyboard();
      setNotice(undefined);
      const signIn = await login(credentials);
      // Also where the member has gone back.
      if (!signIn.ok) await refused?.();
      return signIn;
    },
    {
      async taken(signIn, _, follow) {
        // The screen is gone once the store knows the member.
        if (isInView()) await follow?.signedIn?.().catch(() => {});
        await initAuthUser(signIn);
      },
      failed: explain,
    },
  );

  async function signIn(username: string, password: string) {
    const stored = storedFor(username);
    const offer = () => offerBiometry(username, password, showLegacyPrompt);
    if (!stored) return enter({ username, password }, phone.hasBiometry ? { signedIn: offer } : {});

    const released = await unsealPassword(stored, showLegacyPrompt);
    if (!isInView()) return;
    if (released) return enter({ username, password: released }, {});
    // A sensor that doesn't know its owner must not lock them out: the password counts from now on.
    setPhone({ ...phone, hasBiometry: false });
  }

  async function signInSocially(account: SocialAccount | undefined) {
    if (!account) return;
    const { type, token, email, authorizationCode } = account;
    const credentials = {
      appId: APP,
      username: email,
      password: token,
      password_type: type,
      authorizationCode,
    };
    await enter(credentials, { refused: () => signOutAnyAccount(type) });
  }

  return { notice, storedFor, signIn, signInSocially };
}
