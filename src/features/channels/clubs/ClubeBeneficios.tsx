/*
 * Asks whether the member has an account in the benefits club and shows one of two views by the
 * answer. `Access` fetches a redirect page and opens the site that it leads to, while `Join` leads
 * to the sign-in and sign-up screens of the same stack. Until the answer is known neither view is
 * drawn, so a failed check can't pass for a missing account.
 */
import { StyleSheet } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { openSite } from './openSite';
import type { ClubeBeneficiosRoutes } from './routes';
import { getClubeBeneficios, getRedirectInfo } from './services';

const FAILURE = {
  text: 'Não foi possível verificar o seu registro neste Programa de Relacionamento',
};

/** The door to the benefits club: with an account to its site, else to a sign-in or a sign-up. */
export function ClubeBeneficios() {
  const registro = useLoad(getClubeBeneficios, []);
  return (
    <LoadContent
      contentContainerStyle={styles.content}
      failure={FAILURE}
      fixedBar
      load={registro}
      title="CLUBE DE BENEFÍCIOS"
    >
      {({ registrado, texto }) => (registrado ? <Access texto={texto} /> : <Join />)}
    </LoadContent>
  );
}

/**
 * The text is optional and is left out when it is null or empty; the button is there either way.
 */
function Access({ texto }: { texto: Maybe<string> }) {
  // The redirect page is fetched anew for each press, and its promise goes to `openSite`
  // unawaited, since that has to be called within the press.
  const [access, isOpening] = usePress(() => openSite(getRedirectInfo()));
  return (
    <>
      {texto ? <Text>{texto}</Text> : null}
      <Button label="ACESSAR" loading={isOpening} onPress={access} type="green" />
    </>
  );
}

function Join() {
  const { navigate } = useNavigation<ClubeBeneficiosRoutes>();
  return (
    <>
      <Button label="LOGIN" onPress={() => navigate('EntrarClubeBeneficios')} type="green" />
      <Button
        label="Criar Conta"
        onPress={() => navigate('CadastrarClubeBeneficios')}
        type="lightGreen"
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: space.m } });
