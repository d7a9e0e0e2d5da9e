/*
 * Asks for the e-mail and password of the new account, or lets a sign-in provider take their
 * place, and hands either to useRegister. The rules that came with the check of the card, kept in
 * conta, decide on the phone field and the strength of the password. Where a consent term comes
 * back, the session starts only after the term has been closed.
 */
import { useState } from 'react';
import { initAuthUser } from '@/core/session';
import { ResTermoCadastro } from '@/features/record-consent';
import { partOf } from '@/forms/draft';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { campoConfirmEmail } from '../components/camposRepetidos';
import { SignInAccounts } from '../components/SignInAccounts';
import { useCadastro } from './draft';
import { useRegister } from './useRegister';

/** The last step: how the person will sign in from now on. */
export function EmailSenha() {
  const cadastro = useCadastro();
  // A visitor skips the successful check that brings these rules, so they may be undefined: then
  // the phone isn't shown and the ordinary password type applies.
  const { habilitarSenhaForte, exibeCelularCadastro, validarObrigatorioCelularCadastro } =
    cadastro.data.conta ?? {};
  const { register, registerSocially, consent } = useRegister();
  // Hides the term at once, while consent itself is still needed for signing in.
  const [isAnswered, setAnswered] = useState(false);

  // Serves each closing of the term alike, since it takes no argument that would tell the answer.
  // The sheet is hidden first, and the session starts through afterDialog.
  function enter() {
    setAnswered(true);
    afterDialog(() => consent && initAuthUser(consent.signIn));
  }

  return (
    <Content title="Criar nova conta">
      <Text look="strong">Dados de acesso</Text>
      <Text look="instruction" style={{ marginBottom: space.m, marginTop: space.s }}>
        As informações abaixo serão solicitadas em seu próximo acesso ao app
      </Text>
      <Form
        campos={[
          {
            type: 'mobile-phone',
            field: {
              name: 'celular',
              required: validarObrigatorioCelularCadastro ? 'whenShown' : false,
            },
            // Required counts only when shown: with validarObrigatorioCelularCadastro true but
            // exibeCelularCadastro missing, the form goes through without a phone, and onSubmit
            // leaves celular out.
            conditionToRender: () => exibeCelularCadastro === true,
            props: { label: 'Celular' },
          },
          {
            type: 'email',
            field: { name: 'email', required: true },
            props: { label: 'E-mail' },
          },
          campoConfirmEmail('Confirme seu e-mail', 'email'),
          {
            type: habilitarSenhaForte ? 'strong-password' : 'password',
            field: { name: 'senha', required: true },
            props: { label: 'Senha', autoComplete: 'new-password' },
          },
        ]}
        draft={partOf(cadastro, 'acesso')}
        onSubmit={({ celular, email, senha }) =>
          register({ email, senha, ...(exibeCelularCadastro && { celular }) })
        }
        submitButton={{ label: 'Continuar' }}
      />
      <SignInAccounts onAuth={registerSocially} type="continue" />
      {consent && (
        <ResTermoCadastro
          cartao={consent.cartao}
          onClose={enter}
          termo={consent.termo}
          visible={!isAnswered}
        />
      )}
    </Content>
  );
}
