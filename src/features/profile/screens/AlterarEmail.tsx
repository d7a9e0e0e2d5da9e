import { usePress } from '@/core/hooks';
import { outcomeOf } from '@/core/http';
import { getBeneficiario } from '@/core/session';
import { beneficiario, setEmail, toast, useUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import {
  type AlteracaoEmail,
  renewCredential,
  setAlterarEmail,
  useLegacyPrompt,
} from '@/features/sign-in';
import { Form, fieldValidation } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';
import { useCodeGate } from '../confirmation/useCodeGate';

export function AlterarEmail() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const email = useUsuario()?.email;
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();

  async function changed(emailNovo: string) {
    await renewCredential(showLegacyPrompt, { username: emailNovo });
    goBack();
    dispatch(toast({ type: 'success', message: 'Seu email foi alterado com sucesso!' }));
    dispatch(beneficiario(await getBeneficiario()));
    // The record may have come back with the old address, or not at all.
    dispatch(setEmail(emailNovo));
  }

  const [change, isChanging] = usePress(async (emails: AlteracaoEmail) => {
    const outcome = await outcomeOf(setAlterarEmail, emails);
    const { ok, msg } = (outcome.ok && outcome.data) || {};
    if (ok) await changed(emails.emailNovo);
    else if (msg) dispatch(toast({ type: 'error', message: msg }));
    return outcome;
  });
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
          {
            type: 'email',
            field: {
              name: 'confirmEmail',
              required: true,
              validation: (repeated, values) =>
                isEmail(repeated, values) ??
                (repeated === values.emailNovo
                  ? undefined
                  : 'Seu novo email e confirmação não conferem'),
            },
            props: { label: 'Repita seu novo email', trim: true },
          },
        ]}
        header={
          <>
            <Text>Informe os dados abaixo para alterar seu email de acesso ao aplicativo</Text>
            <Text color={colors.mediumGray2} size={14} style={{ marginVertical: padding.padding }}>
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

const isEmail = fieldValidation({ type: 'email' });
