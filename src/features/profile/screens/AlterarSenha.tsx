import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { outcomeOf } from '@/core/http';
import { usePermission } from '@/core/permissions';
import { signOut } from '@/core/session';
import { toast, useUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import {
  type AlteracaoSenha,
  EmailEnviado,
  recuperarSenha,
  renewCredential,
  setAlterarSenha,
  useLegacyPrompt,
} from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { useGoBack } from '@/ui/kit/useGoBack';
import { colors, fonts, row } from '@/ui/theme';
import { useCodeGate } from '../confirmation/useCodeGate';

interface AlterarSenhaProps {
  /** False while a blocked account is unlocked: no code is asked, and the change signs out. */
  permitirConfirmacaoDados?: boolean;
}

export function AlterarSenha({ permitirConfirmacaoDados = true }: AlterarSenhaProps) {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { email = '' } = useUsuario() ?? {};
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();
  const needsStrongPassword = usePermission(FUNCIONALIDADES.FUNC_SENHA_FORTE);

  async function changed(password: string) {
    await renewCredential(showLegacyPrompt, { username: email, password });
    if (permitirConfirmacaoDados) goBack();
    else await signOut();
    dispatch(toast({ type: 'success', message: 'Sua senha foi alterada com sucesso!' }));
  }

  const [change, isChanging] = usePress(async (senhas: AlteracaoSenha) => {
    const outcome = await outcomeOf(setAlterarSenha, senhas);
    if (outcome.ok && outcome.data?.ok) await changed(senhas.novaSenha);
    return outcome;
  });
  const submit = useCodeGate(change, permitirConfirmacaoDados);

  return (
    <Content title="Alterar senha">
      <Form
        campos={[
          {
            type: 'password',
            field: { name: 'senhaAntiga', required: true },
            props: { label: 'Senha atual' },
          },
          { type: 'component', field: 'esqueci', props: <ForgottenPassword /> },
          {
            type: needsStrongPassword ? 'strong-password' : 'password',
            field: { name: 'novaSenha', required: true },
            props: { label: 'Nova senha', autoComplete: 'new-password' },
          },
          {
            type: 'password',
            field: {
              name: 'confirmSenha',
              required: true,
              validation: (repeated, { novaSenha }) =>
                repeated === novaSenha ? undefined : 'Sua nova senha e confirmação não conferem',
            },
            props: { label: 'Repita nova senha', autoComplete: 'new-password' },
          },
        ]}
        onSubmit={submit}
        submitButton={{ label: 'Alterar', loading: isChanging }}
      />
      {legacyPrompt}
    </Content>
  );
}

/** In the unlock flow: what follows is the sign-in with the new password. */
export const AlterarSenhaBloqueada = () => <AlterarSenha permitirConfirmacaoDados={false} />;

function ForgottenPassword() {
  const id = useUsuario()?.id;
  const [email, setEmail] = useState<string>();
  const [send, isSending] = usePress((login: number) => outcomeOf(recuperarSenha, login), {
    done: (answer) => setEmail(answer?.email),
  });

  return (
    <View style={styles.forgotten}>
      {isSending && <Loading color={colors.gray} />}
      <Link
        config={linkConfig}
        label="Esqueci minha senha atual"
        onPress={() => id !== undefined && send(id)}
      />
      <EmailEnviado email={email} onClose={() => setEmail(undefined)} />
    </View>
  );
}

const linkConfig = {
  backgroundColor: colors.transparent,
  color: colors.green,
  fontFamily: fonts.corviaSansSemiBold,
  onClickBackgroundColor: colors.transparent,
  size: 14,
};

const styles = StyleSheet.create({
  forgotten: { ...row, gap: 8, justifyContent: 'flex-end' },
});
