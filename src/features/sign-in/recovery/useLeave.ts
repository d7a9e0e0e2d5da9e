import { useNavigation } from '@/core/navigation';
import type { AuthRoutes } from '../routes';

/** The step before, when the link came from the member's face and not from an e-mail. */
const FACE_STEP = 'PositivarEsqueciSenha';

/** The way out of the new-password screen, which opens over any state of the app. */
export function useLeave() {
  const navigation = useNavigation<Pick<AuthRoutes, 'Entrar'>>();

  return () => {
    const names: string[] = navigation.getState().routeNames;
    // Signing in or out meanwhile took away the page beneath and brought another one.
    const root = names.find((name) => name !== 'RecuperarSenha');
    if (!navigation.canGoBack())
      navigation.reset({ index: 0, routes: [{ name: root as 'Entrar' }] });
    else if (names.includes(FACE_STEP)) navigation.navigate('Entrar');
    else navigation.goBack();
  };
}
