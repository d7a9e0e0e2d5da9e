import { useInView } from '@/core/hooks';
import { secureStorage } from '@/platform/secureStorage';
import { forgetCredential, updateGenericPassword } from './biometry';
import { useLegacyPrompt } from './useLegacyPrompt';

/** After a change of the login a credential that the phone keeps follows it; and its prompt. */
export function useRenewCredential() {
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();
  const isInView = useInView();

  async function renew(login: { username: string; password?: string }) {
    if (!(await secureStorage.credential())) return;
    // Who has left is not asked for finger or face out of the blue.
    if (isInView()) await updateGenericPassword(showLegacyPrompt, login);
    else await forgetCredential();
  }

  // The change itself is done; at worst the member signs in by password next time.
  const renewCredential: typeof renew = (login) => renew(login).catch(() => {});
  return [legacyPrompt, renewCredential] as const;
}
