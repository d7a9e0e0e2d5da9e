/*
 * Shows the sign-up form of the benefits club and sends what is typed to
 * `postCadastrarClubeBeneficios`. Once the sign-up is taken, the member is told so and led to the
 * club's first screen, where the account can be used to sign in.
 */
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { ClubeBeneficiosRoutes } from './routes';
import { postCadastrarClubeBeneficios } from './services';

export function CadastrarClubeBeneficios() {
  const { navigate } = useNavigation<ClubeBeneficiosRoutes>();
  const close = useLeadOn(() => navigate('ClubeBeneficios'));
  // An answer that gets lost is settled in the service, which reads whether the member is
  // registered by now, so `taken` can also run for a sign-up whose own answer never came.
  const [register, isSending] = usePress(postCadastrarClubeBeneficios, {
    taken() {
      say('success', 'Cadastro realizado com sucesso.');
      close();
    },
  });

  // No field is marked as required and the two passwords are not compared here: an untouched form
  // goes out as `{}`, and the back end decides.
  return (
    <Content fixedBar title="CLUBE DE BENEFÍCIOS">
      <Form
        campos={[
          { type: 'email', field: 'email', props: { label: 'Seu e-mail' } },
          {
            type: 'password',
            field: 'senha',
            props: { label: 'Sua senha', autoComplete: 'new-password' },
          },
          {
            type: 'password',
            field: 'confirmaSenha',
            props: { label: 'Confirmar senha', autoComplete: 'new-password' },
          },
        ]}
        header={
          <View style={styles.header}>
            <Text>
              Crie uma senha para ter acesso ao clube de benefícios. A senha gerada também poderá
              ser utilizada na página.
            </Text>
            <UserCardSelect readOnly />
          </View>
        }
        onSubmit={register}
        submitButton={{ label: 'REGISTRAR', loading: isSending }}
      />
    </Content>
  );
}

const styles = StyleSheet.create({ header: { gap: space.m } });
