import { usePress } from '@/core/hooks';
import { failed, outcomeOf } from '@/core/http';
import { getBeneficiario } from '@/core/session';
import { beneficiario, setEmail, toast, useUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import {
  type AlteracaoEmail,
  campoConfirmEmail,
  renewCredential,
  setAlterarEmail,
  useLegacyPrompt,
} from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useCodeGate } from '../confirmation/useCodeGate';

export function AlterarEmail() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const email = useUsuario()?.email;
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();

  const [change, isChanging] = usePress(
    async (emails: AlteracaoEmail) => {
      const outcome = await outcomeOf(setAlterarEmail, emails);
      return outcome.ok && !outcome.data.ok ? failed(outcome.data.msg || undefined) : outcome;
    },
    {
      async done(_, { emailNovo }) {
        await renewCredential(showLegacyPrompt, { username: emailNovo });
        goBack();
        dispatch(toast({ type: 'success', message: 'Seu email foi alterado com sucesso!' }));
        dispatch(beneficiario(await getBeneficiario()));
        // The record may have come back with the old address, or not at all.
        dispatch(setEmail(emailNovo));
      },
    },
  );
  const submit = useCodeGate(change);

  return (
    <Content title="Alterar e-mail">
      <Form
        campos={[
          {
            type: 'email',
            field: { name: 'emailNovo', required: true },
            props: { label: 'Novo email', trim: true },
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
