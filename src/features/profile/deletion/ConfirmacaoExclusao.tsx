import { StyleSheet, View } from 'react-native';
import { cartaoDv, formataCartaoCorvia, validateCard } from '@/core/format';
import { useInView, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Usuario } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { excluirConta, signOut } from '@/core/session';
import { isKeptFor } from '@/features/sign-in';
import { Form, fieldValidation, type Rule } from '@/forms/Form';
import { appEvents } from '@/platform/appEvents';
import { secureStorage } from '@/platform/secureStorage';
import { Button } from '@/ui/kit/Button';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ExclusaoContaRoutes } from '../routes';

const CARD_LENGTH = 17;

const isCard = fieldValidation({ type: 'card' });

/** Not every login has a card: some know no number, others that of the cooperative alone. */
export function cardOf(titular: Maybe<Usuario>) {
  const cartao = cartaoDv(titular?.cartao);
  return validateCard(cartao) ? cartao : undefined;
}

export interface ConfirmacaoExclusaoProps {
  titular: Maybe<Usuario>;
  visitante: Maybe<boolean>;
}

/**
 * The card of whose account it is confirms the deletion, also while the app acts for another. Who has
 * none has confirmed enough.
 */
export function ConfirmacaoExclusao({ titular, visitante }: ConfirmacaoExclusaoProps) {
  const navigation = useNavigation<ExclusaoContaRoutes>();
  const isInView = useInView();
  const own = cardOf(titular);
  const isOwnCard: Rule = (cartao, values) =>
    isCard(cartao, values) ?? (cartao === own ? undefined : 'Número de cartão não confere');

  const [remove, isRemoving] = usePress(excluirConta, {
    async taken() {
      if (await isKeptFor(titular ?? {}).catch(() => true))
        await secureStorage.removeCredential().catch(() => {});
      if (isInView()) return navigation.navigate('ExclusaoLogout');
      await signOut();
      say('success', 'Conta removida com sucesso');
    },
  });

  return (
    <View style={styles.confirmation}>
      <Text>
        Para completar a remoção dos seus dados da sua conta de acesso ao aplicativo,{' '}
        {own ? 'confirme abaixo o número do seu cartão da Corvia' : 'toque em “Remover”'}
        {/* Visitors have a number, but no card to read it from. */}
        {own && visitante && `: ${formataCartaoCorvia(own)}`}
      </Text>
      {own ? (
        <Form
          campos={[
            {
              type: 'card',
              field: { name: 'cartao', required: true, validation: isOwnCard },
              // The field tells what is wrong once it is left, and the keyboard would hide the button.
              onChange: (cartao) => cartao.length === CARD_LENGTH && appEvents.hideKeyboard(),
              props: {
                accessibilityLabel: 'Número do cartão Corvia',
                placeholder: 'Número do cartão Corvia',
                returnKeyType: 'done',
              },
            },
          ]}
          onSubmit={() => remove()}
          submitButton={REMOVE}
          submitButtonDisabledOnFormInvalid
        />
      ) : (
        <Button {...REMOVE} loading={isRemoving} onPress={() => remove()} />
      )}
      <HoldScreen isSending when={isRemoving} />
    </View>
  );
}

const REMOVE = {
  label: 'Remover',
  type: 'red',
  icons: { leftIcon: { name: 'trash', color: colors.white, size: 16 } },
} as const;

const styles = StyleSheet.create({
  confirmation: {
    borderTopColor: colors.lightGray6,
    borderTopWidth: 1,
    gap: space.m,
    paddingTop: space.l,
  },
});
