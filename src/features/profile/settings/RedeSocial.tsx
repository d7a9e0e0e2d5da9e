import { ScrollView, StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useInView, useLoadByKey, usePress } from '@/core/hooks';
import { changesUnderWay, success } from '@/core/http';
import {
  getRedesSociais,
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
import { Header } from '@/ui/kit/Header';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const linkChanges = changesUnderWay();

const isOf = (provider: Provider) => (link: { redeSocial?: string }) =>
  link.redeSocial?.toLowerCase() === provider;

/** The providers' accounts with which this login can sign in. */
export function RedeSocial() {
  const { data, isLoading, reload, update } = useLoadByKey(true, () =>
    linkChanges.after(getRedesSociais),
  );

  // The row is right even if the list then fails to come.
  function changed(provider: Provider, isLinked: boolean) {
    update((links) =>
      isLinked
        ? [...links, { redeSocial: provider }]
        : links.filter((link) => !isOf(provider)(link)),
    );
    return reload();
  }

  return (
    <View style={Page}>
      <Header label="REDES SOCIAIS" type="arrow" />
      <ScrollView contentContainerStyle={styles.body}>
        <Text style={styles.intro}>
          Utilize o login por redes sociais para tornar o acesso ao aplicativo mais fácil, basta
          incluir sua conta de uma rede social abaixo.
        </Text>
        <Text style={styles.intro}>
          Quando precisar utilizar o aplicativo novamente utilize a opção "Entrar com redes
          sociais".
        </Text>
        {socialProviders().map((provider) => (
          <Conta
            isLinked={Boolean(data?.some(isOf(provider)))}
            isLoading={isLoading && !data}
            key={provider}
            onChanged={(isLinked) => changed(provider, isLinked)}
            provider={provider}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ContaProps {
  provider: Provider;
  isLinked: boolean;
  isLoading: boolean;
  onChanged: (isLinked: boolean) => Promise<void>;
}

function Conta({ provider, isLinked, isLoading, onChanged }: ContaProps) {
  const name = capitalizeString(provider);
  const isInView = useInView();

  const [link, isLinking] = usePress(
    ({ token, authorizationCode }: SocialAccount) =>
      linkChanges.add(saveRedesSociais(provider, token, authorizationCode)),
    { taken: () => onChanged(true), undo: () => signOutAnyAccount(provider) },
  );
  const [unlink, isUnlinking] = usePress(() => linkChanges.add(removeRedesSociais(provider)), {
    taken: () => onChanged(false),
  });
  const isBusy = isLoading || isLinking || isUnlinking;

  async function chooseAccount() {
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
  body: { padding: space.m },
  intro: { marginBottom: space.m },
  account: {
    ...row,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    gap: space.m,
    minHeight: 50,
  },
});
