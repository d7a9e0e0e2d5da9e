import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { APP } from '@/core/config';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useInView, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { hasPermission } from '@/core/permissions';
import { say } from '@/core/say';
import { endSignIn, initAuthUser, type SignIn } from '@/core/session';
import { getState } from '@/core/store';
import { getResStatus } from '@/features/record-consent';
import type { Provider } from '@/platform/socialSignIn';
import { type SocialAccount, signOutAnyAccount } from '../socialAccounts';
import { useCadastro } from './draft';
import { registrarUsuario, registrarVisitante } from './services';

/** Password or provider's account, as the registration takes them. */
type Acesso =
  | { email: string; senha: string; celular?: string }
  | { appId: string; email?: string; token: string; tipo: Provider; authorizationCode?: string };

interface Consent {
  cartao: string;
  termo?: Maybe<string>;
  signIn: SignIn;
}

/** What the health record asks of a new member; nothing where it has been answered or isn't used. */
async function missingConsent(signIn: SignIn): Promise<Consent | undefined> {
  const [accessToken, record] = signIn;
  const cartao = record.usuario?.cartao;
  if (!cartao || !hasPermission(FUNCIONALIDADES.PAGE_RES, true, accessToken)) return undefined;
  const status = await getResStatus(cartao, true);
  if (!status.ok || status.data.consentimento !== false || !status.data.termo) return undefined;
  return { cartao, termo: status.data.termo, signIn };
}

/** Opens the account for which all steps before have gathered the data, and signs it in. */
export function useRegister() {
  const navigation = useNavigation();
  const isInView = useInView();
  const { singular, visitante, ...dados } = useCadastro().data.conta ?? {};
  const [consent, setConsent] = useState<Consent>();
  useEffect(() => endSignIn, []);

  async function enter(signIn: SignIn | undefined) {
    // The screen is gone once the store knows the member, so questions come before.
    const missing = signIn && (await missingConsent(signIn));
    if (missing && isInView()) return setConsent(missing);
    if (signIn && (await initAuthUser(signIn))) return;
    // The account is there, but its record could not be had, or its owner has gone back: a second
    // try would be refused. Whoever has signed in meanwhile has nothing to do with it.
    if (!getState().auth.isAuthenticated)
      say('success', 'Sua conta foi criada. Entre para continuar.');
  }

  const [register] = usePress(
    (acesso: Acesso) =>
      (visitante ? registrarVisitante : registrarUsuario)({
        ...acesso,
        ...dados,
        codigoSingular: singular?.codigo,
      }),
    {
      taken: enter,
      // Nobody comes back to a registration that has ended.
      done: (signIn) => signIn ?? navigation.getParent()?.dispatch(StackActions.popTo('Entrar')),
      undo: (acesso) => 'tipo' in acesso && signOutAnyAccount(acesso.tipo),
    },
  );

  async function registerSocially(account: SocialAccount | undefined) {
    if (!account) return;
    const { type: tipo, token, email, authorizationCode } = account;
    await register({ appId: APP, email, token, tipo, authorizationCode });
  }

  return { register, registerSocially, consent };
}
