import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { UserCard } from '@/ui/kit/UserCard';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { CadastroRoutes } from './routes';

/** One person, several cards: which one is this account for? */
export function Carteirinhas({ title = 'Criar nova conta' }: { title?: string }) {
  const navigation = useNavigation<CadastroRoutes>();
  const { carteirinhas = [], cpf, localizacao } = useParams<CadastroRoutes['Carteirinhas']>();

  function choose(cartao: string) {
    // The next step may be open already, for a card of another cooperative.
    navigation.navigate('ConfirmarDados', { cartao, cpf, localizacao, singular: undefined });
  }

  return (
    <Content title={title}>
      <Text look="strong">Escolha a carteirinha listada abaixo</Text>
      <Text look="instruction" style={styles.explanation}>
        Encontramos mais de uma carteirinha relacionada ao CPF, selecione abaixo um plano para
        continuar o cadastro.
      </Text>
      {carteirinhas.map(({ numero, nome, plano, tipoUsuario }) => (
        <UserCard
          avatar={false}
          cardNumber={numero}
          contentStyle={cardContentStyle}
          description={plano}
          key={numero}
          name={nome}
          onPress={() => choose(numero)}
          shadow={false}
          tipoUsuario={tipoUsuario}
          type="default"
        />
      ))}
      <Button
        label="Adicionar outra carteirinha"
        onPress={() => navigation.navigate('SelecionarSingular', { cpf, localizacao })}
        type="lightGreen"
      />
    </Content>
  );
}

/** The frame of a card in a list of cards. */
export const cardContentStyle = {
  ...borderWithRadius,
  borderColor: colors.lightGray6,
  borderRadius: 8,
  margin: 0,
} as const;

const styles = StyleSheet.create({
  explanation: { marginBottom: space.m, marginTop: space.s },
});
