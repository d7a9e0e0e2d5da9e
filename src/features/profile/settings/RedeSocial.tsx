/*
 * Lets the member link or remove accounts of social providers for signing in. The page loads the
 * list of linked accounts and derives a row's state from it; a row runs the provider's sign-in or
 * the removal question, sends the request and reports the outcome upwards. The page then corrects
 * its list in place, without waiting for a new load. Rows come from `socialProviders`, so a linked
 * account of a provider not offered here has no row.
 */
import { StyleSheet } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useInView, useLoad, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import {
  getRedesSociais,
  isLinkedTo,
  redesSociais,
  removeRedesSociais,
  type SocialAccount,
  SocialIcon,
  saveRedesSociais,
  signInAnyAccount,
  signOutAnyAccount,
  socialProviders,
} from '@/features/sign-in';
import { alerts } from '@/platform/alerts';
import type { Provider } from '@/platform/socialSignIn';
import { Icon } from '@/ui/icons/Icon';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { usePull } from '@/ui/kit/usePull';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

/** The providers' accounts with which this login can sign in. */
export function RedeSocial() {
  // `changed` drops the provider's entry before it may add a new one, so no duplicate arises:
  // linking google to a list with facebook gives both once, and removing google leaves facebook
  // alone.
  const contas = useLoad(getRedesSociais, [], { of: redesSociais });

  // The row is right even if the list then fails to come.
  const changed = (provider: Provider, isLinked: boolean) =>
    contas.update((list) => [
      ...list.filter((conta) => !isLinkedTo(provider, [conta])),
      ...(isLinked ? [{ redeSocial: provider }] : []),
    ]);

  return (
    <Content fixedBar refreshControl={usePull(contas)} title="REDES SOCIAIS">
      <Text style={styles.intro}>
        Utilize o login por redes sociais para tornar o acesso ao aplicativo mais fácil, basta
        incluir sua conta de uma rede social abaixo.
      </Text>
      <Text style={styles.intro}>
        Quando precisar utilizar o aplicativo novamente utilize a opção "Entrar com redes sociais".
      </Text>
      <Load block="as suas contas" load={contas}>
        {(list) =>
          socialProviders().map((provider) => (
            <Conta
              isLinked={isLinkedTo(provider, list)}
              key={provider}
              onChanged={(isLinked) => changed(provider, isLinked)}
              provider={provider}
            />
          ))
        }
      </Load>
    </Content>
  );
}

/**
 * The row keeps no linked state of its own: `onChanged` reports the new one, and it returns
 * through `isLinked`.
 */
interface ContaProps {
  provider: Provider;
  isLinked: boolean;
  onChanged: (isLinked: boolean) => void;
}

function Conta({ provider, isLinked, onChanged }: ContaProps) {
  const name = capitalizeString(provider);
  const isInView = useInView();

  // Linking needs the token obtained beforehand from the provider. `undo` signs out of that
  // provider's account again, as the sign-in was made merely to obtain it.
  const [link, isLinking] = usePress(
    ({ token, authorizationCode }: SocialAccount) =>
      saveRedesSociais(provider, token, authorizationCode),
    { taken: () => onChanged(true), undo: () => signOutAnyAccount(provider) },
  );
  const [unlink, isUnlinking] = usePress(() => removeRedesSociais(provider), {
    taken: () => onChanged(false),
  });
  // Covers the two requests but not the time in which the provider's window or the question is
  // open; `press` guards that span.
  const isBusy = isLinking || isUnlinking;

  async function chooseAccount() {
    // A sign-in that is given up yields no account, and nothing is sent. The view is checked after
    // the await, since the member may have left the page while the provider's window was open.
    const account = await signInAnyAccount(provider);
    if (account?.token && isInView()) await link(account);
  }

  async function confirmRemoval() {
    const answer = await alerts.show({
      title: 'Redes Sociais',
      message: `Deseja remover sua conta do ${name} do aplicativo?`,
      buttons: [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'Remover', style: 'destructive' },
      ],
    });
    // The answer is the index in `buttons`: 0 is `Cancelar`, 1 is `Remover`. Reordering the
    // buttons would make cancelling remove the account.
    if (answer === 1) await unlink();
  }

  // A second tap must not open the provider's window, or the question, once more.
  const [press] = usePress(async () =>
    success(await (isLinked ? confirmRemoval() : chooseAccount())),
  );

  return (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole="checkbox"
      aria-busy={isBusy}
      aria-checked={isLinked}
      onPress={() => press()}
      style={styles.account}
    >
      <SocialIcon type={provider} />
      <Text style={flex}>{name}</Text>
      {isBusy ? (
        <Loading color={colors.gray} />
      ) : isLinked ? (
        <Icon color={colors.limeGreen} name="check-circle" size={20} />
      ) : (
        <Icon color={colors.darkGray} name="chevron-right" size={10} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  intro: { marginBottom: space.m },
  account: {
    ...row,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    gap: space.m,
    minHeight: 50,
  },
});
