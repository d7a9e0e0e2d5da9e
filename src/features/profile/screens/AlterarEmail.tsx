import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { followRecord } from '@/core/session';
import { setEmail, useUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import {
  type AlteracaoEmail,
  campoConfirmEmail,
  setAlterarEmail,
  useRenewCredential,
} from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { useClose } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useCodeGate } from '../confirmation/useCodeGate';

export function AlterarEmail() {
  const dispatch = useAppDispatch();
  const close = useClose();
  const email = useUsuario()?.email;
  const [legacyPrompt, renewCredential] = useRenewCredential();

  const [change, isChanging] = usePress(
    (emails: AlteracaoEmail, _before: typeof email) => setAlterarEmail(emails),
    {
      async taken(_, { emailNovo }, before) {
        dispatch(setEmail(emailNovo));
        void followRecord(
          ({ usuario }) => usuario?.email?.toLowerCase() === emailNovo.toLowerCase(),
        );
        await renewCredential({ username: emailNovo }, before);
        say('success', 'Seu email foi alterado com sucesso!');
        close();
      },
    },
  );
  const submit = useCodeGate((emails: AlteracaoEmail) => change(emails, email));

  return (
    <Content title="Alterar e-mail">
      <Form
        campos={[
          {
            type: 'email',
            field: { name: 'emailNovo', required: true },
            props: { label: 'Novo email' },
          },
          campoConfirmEmail(
            'Repita seu novo email',
            'emailNovo',
            'Seu novo email e confirmação não conferem',
          ),
        ]}
        header={
          <>
            <Text>Informe os dados abaixo para alterar seu email de acesso ao aplicativo</Text>
            <Text color={colors.mediumGray2} look="detail" style={{ marginVertical: space.m }}>
              Email atual: {email}
            </Text>
          </>
        }
        onSubmit={submit}
        submitButton={{ label: 'Alterar', loading: isChanging }}
      />
      {legacyPrompt}
    </Content>
  );
}
