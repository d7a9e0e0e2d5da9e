import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { Header } from '@/ui/kit/Header';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { ClubeBeneficiosRoutes } from './routes';
import { postCadastrarClubeBeneficios } from './services';

export function CadastrarClubeBeneficios() {
  const { navigate } = useNavigation<ClubeBeneficiosRoutes>();
  const [register, isSending] = usePress(postCadastrarClubeBeneficios, {
    taken: () => say('success', 'Cadastro realizado com sucesso.'),
    done: () => navigate('ClubeBeneficios'),
  });

  return (
    <View style={Page}>
      <Header label="CLUBE DE BENEFÍCIOS" type="arrow" />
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
        fullSize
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
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: space.m } });
