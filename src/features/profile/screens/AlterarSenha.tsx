import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { signOut } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import {
  campoConfirmSenha,
  EmailSent,
  setAlterarSenha,
  useRenewCredential,
  useSendLink,
} from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { useClose } from '@/ui/kit/useGoBack';
import { colors, fonts, row, space } from '@/ui/theme';
import { useCodeGate } from '../confirmation/useCodeGate';

interface AlterarSenhaProps {
  /** False while a blocked account is unlocked: no code is asked, and the change signs out. */
  permitirConfirmacaoDados?: boolean;
}

export function AlterarSenha({ permitirConfirmacaoDados = true }: AlterarSenhaProps) {
  const close = useClose();
  const { email = '' } = useUsuario() ?? {};
  const [legacyPrompt, renewCredential] = useRenewCredential();
  const needsStrongPassword = usePermission(FUNCIONALIDADES.FUNC_SENHA_FORTE);

  const [change, isChanging] = usePress(setAlterarSenha, {
    async taken(_, { novaSenha }) {
      await renewCredential({ username: email, password: novaSenha });
      if (!permitirConfirmacaoDados) await signOut();
      say('success', 'Sua senha foi alterada com sucesso!');
      close();
    },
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
          { type: 'component', field: 'esqueci', leadsAway: true, props: <ForgottenPassword /> },
          {
            type: needsStrongPassword ? 'strong-password' : 'password',
            field: { name: 'novaSenha', required: true },
            props: { label: 'Nova senha', autoComplete: 'new-password' },
          },
          campoConfirmSenha('confirmSenha', 'Repita nova senha', 'novaSenha'),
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
  const usuario = useUsuario();
  const email = usuario?.email;
  const main = useAppSelector(({ contratos }) => contratos.find(({ principal }) => principal));
  // The password is the login's, also while the app acts for another contract.
  const id = main?.id ?? usuario?.id;
  const { send, isSending, sent, forget } = useSendLink(email);

  return (
    <View style={styles.forgotten}>
      {isSending && <Loading color={colors.gray} />}
      <Link
        config={linkConfig}
        label="Esqueci minha senha atual"
        onPress={() => id != null && send(id)}
      />
      <EmailSent email={sent?.email} onClose={forget} />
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
  forgotten: { ...row, gap: space.s, justifyContent: 'flex-end' },
});
