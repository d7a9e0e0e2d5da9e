import { useInView } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { getCPFUsuarioPrincipal } from '@/core/session';
import { forgetCredential, isKeptFor, updateGenericPassword } from './biometry';
import { useLegacyPrompt } from './useLegacyPrompt';

/**
 * After a change of the login a credential that the phone keeps for it follows; and its prompt.
 * `before` is the address that a new one has replaced.
 */
export function useRenewCredential() {
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();
  const isInView = useInView();

  async function renew(login: { username: string; password?: string }, before?: Maybe<string>) {
    const email = before === undefined ? login.username : before;
    if (!(await isKeptFor({ email, cpf: getCPFUsuarioPrincipal() }))) return;
    // Who has left is not asked for finger or face out of the blue.
    if (isInView()) await updateGenericPassword(showLegacyPrompt, login);
    else await forgetCredential();
  }

  // The change itself is done; at worst the member signs in by password next time.
  const renewCredential: typeof renew = (...change) => renew(...change).catch(() => {});
  return [legacyPrompt, renewCredential] as const;
}
