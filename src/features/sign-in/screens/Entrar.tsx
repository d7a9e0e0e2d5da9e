/*
 * Shows the sign-in page: a form for an e-mail or CPF and a password, with links to the pages
 * around it. `useSignIn` supplies the notice on top, the test for a stored login and both ways of
 * signing in, while the form checks the input before `submit` hands it on. The links out of the
 * page call `endSignIn` before they navigate, so that a sign-in still running does not take over
 * the page that opens.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { emailValidate, validateCpf } from '@/core/format';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { endSignIn } from '@/core/session';
import { Form, type FormHandle, fieldValidation, REQUIRED } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Refusal } from '@/ui/kit/Refusal';
import { Shield } from '@/ui/kit/Shield';
import { space } from '@/ui/theme';
import { SignInAccounts } from '../components/SignInAccounts';
import { TextLink } from '../components/TextLink';
import type { AuthRoutes } from '../routes';
import { useLegacyPrompt } from '../useLegacyPrompt';
import { useSignIn } from '../useSignIn';

/**
 * A rule returns a message for bad text and nothing for good text, which is why `isEmail` negates
 * it.
 */
const emailRule = fieldValidation({ type: 'email' });

/** Whoever could register with an address can sign in with it. */
const isEmail = (text: string) => emailValidate(text) || !emailRule(text, {});

/**
 * An @ settles which check applies, so text with one is never tried as a CPF. Dots and hyphens are
 * dropped first: 123.456.789-09 is checked as 12345678909.
 */
const isEmailOrCpf = (text: string) =>
  text.includes('@') ? isEmail(text) : validateCpf(text.replace(/[.-]/g, ''));

/**
 * Empty text passes here because `required` on the field already reports it.
 */
const usernameRule = (text?: string) =>
  !text || isEmailOrCpf(text) ? undefined : 'E-mail ou CPF inválido';

export function Entrar() {
  const navigation = useNavigation<AuthRoutes>();
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();
  const { notice, storedFor, signIn, signInSocially } = useSignIn(showLegacyPrompt);
  const canSeeSharedCard = useCanOpen<AuthRoutes>('VerCartaoCompartilhado');
  const form = useRef<FormHandle>(null);

  // The password is absent when its field is not rendered, so it falls back to an empty string and
  // `signIn` is still called.
  function submit({ username, password = '' }: { username: string; password?: string }) {
    // Should the sensor fail, the password field that comes back is no omission yet.
    if (storedFor(username)) form.current?.cleanForm({ values: { username } });
    return signIn(username, password);
  }

  /** What is entered there must not be lost to a sign-in that is late. */
  function goOnTo(page: 'EsqueciSenha' | 'VerCartaoCompartilhado') {
    endSignIn();
    navigation.navigate(page);
  }

  function register() {
    endSignIn();
    // Its first step, for a registration that has led here may be open beneath.
    navigation.navigate('Cadastro', { screen: 'CPF' });
  }

  function askForSupport() {
    endSignIn();
    navigation.navigate('Suporte', { error: null, errorString: '' });
  }

  // The key of the Shield changes when a notice appears or goes, and React then mounts a new one.
  // One notice replacing another keeps the key, and so the same Shield.
  return (
    <>
      <Content title="Entrar">
        {notice && (
          <Refusal text={notice.text}>
            <HelperMessage color={notice.color} text={notice.text} />
          </Refusal>
        )}
        <Form
          campos={[
            {
              type: 'email',
              field: { name: 'username', required: true, validation: usernameRule },
              props: { label: 'Seu e-mail ou CPF', autoComplete: 'username' },
            },
            {
              type: 'password',
              field: {
                name: 'password',
                // Not marked `required`, since that depends on the username: with a stored login
                // nothing need be typed. Blanks alone count as missing, but `submit` gets the
                // password untrimmed.
                validation: (password?: string, { username } = {}) =>
                  storedFor(username) || password?.trim() ? undefined : REQUIRED,
              },
              // Must use the same test as the validation above, or a field that nobody sees could
              // hold back the form.
              conditionToRender: ({ username }) => !storedFor(username),
              props: { label: 'Sua senha', returnKeyType: 'go' },
            },
            {
              type: 'component',
              field: 'recuperar',
              leadsAway: true,
              props: (
                <TextLink
                  align="right"
                  label="Esqueci/Trocar senha ou e-mail"
                  onPress={() => goOnTo('EsqueciSenha')}
                />
              ),
            },
          ]}
          onSubmit={submit}
          ref={form}
          submitButton={{ label: 'Entrar' }}
        />
        {canSeeSharedCard && (
          <TextLink
            label="Ver cartão virtual com código de acesso"
            onPress={() => goOnTo('VerCartaoCompartilhado')}
            style={styles.link}
          />
        )}
        <TextLink label="Criar nova conta" onPress={register} style={styles.link} />
        <SignInAccounts onAuth={signInSocially} type="signin" />
        <TextLink label="Suporte do aplicativo" onPress={askForSupport} style={styles.link} />
        {legacyPrompt}
      </Content>
      {/* A notice moves the page as it comes and goes: the second tap would press what has come to stand
          there. */}
      <Shield key={notice ? 'below the notice' : 'alone'} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: space.l },
});
