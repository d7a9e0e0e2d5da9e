import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MASKS } from '@/core/config';
import { useBackPress, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { signOut } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Loading } from '@/ui/kit/Loading';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { AccountConfirmed } from '../components/AccountConfirmed';
import { TextLink } from '../components/TextLink';
import { reenviarCodigoPorEmail, validarCodigoRegistro } from '../services';

const TITLE = 'Ativação de cadastro';

const codeRule = (code = '') =>
  code.length === 6 ? undefined : 'Informe o código de 6 caracteres';

/** A new account opens with the code that its e-mail address received. */
export function ConfirmarEmailToken() {
  const navigation = useNavigation<{ AlterarEmail: undefined }>();
  const email = useUsuario()?.email;
  const [isResent, setResent] = useState(false);
  const [isConfirmed, setConfirmed] = useState(false);
  useBackPress(signOut);

  const [confirm] = usePress(validarCodigoRegistro, {
    taken: () => setConfirmed(true),
  });
  const [resend, isResending] = usePress(() => reenviarCodigoPorEmail(), {
    done: () => setResent(true),
  });

  if (isConfirmed) {
    return (
      <Content onBackPress={signOut} title={TITLE}>
        <AccountConfirmed onPending={() => setConfirmed(false)} />
      </Content>
    );
  }
  return (
    <Content onBackPress={signOut} title={TITLE}>
      <Text look="instruction">
        Para sua segurança enviamos o código de acesso para seu e-mail: {email}
      </Text>
      <TextLink
        align="left"
        label="Alterar e-mail"
        onPress={() => navigation.navigate('AlterarEmail')}
        style={styles.change}
      />
      <Form
        campos={[
          {
            type: 'text',
            field: { name: 'token', required: true, validation: codeRule },
            props: {
              autoCapitalize: 'characters',
              autoComplete: 'one-time-code',
              autoCorrect: false,
              label: 'Insira o código Token enviado no email',
              mask: MASKS.CODIGO_ACESSO,
            },
          },
        ]}
        onSubmit={({ token }) => confirm(token)}
        submitButton={{ label: 'Entrar' }}
      />
      <View style={styles.resend}>
        {isResending ? (
          <Loading color={colors.green} />
        ) : (
          <TextLink label="Não recebeu o e-mail, toque aqui" onPress={resend} />
        )}
      </View>
      <Message
        isVisible={isResent}
        label="OK, ENTENDI"
        message="Enviamos um novo código de acesso para o e-mail cadastrado."
        onClose={() => setResent(false)}
        title="Envio de código de acesso"
      />
    </Content>
  );
}

const styles = StyleSheet.create({
  change: { marginBottom: space.l, marginTop: space.s },
  resend: { alignItems: 'center', marginTop: space.xl },
});
