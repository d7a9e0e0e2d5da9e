/*
 * Lets a person whose CPF matched several cards pick one, or look for a further card through its
 * cooperative. The cards come in as route parameters, and both ways on pass the CPF and the
 * position along, so the next step still knows who is asking. Title and route type are kept open
 * for use in another flow than the registration.
 */
import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { UserCard } from '@/ui/kit/UserCard';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { CartaoSearchRoutes } from './routes';
import type { CartaoEncontrado } from './services';

/** One person, several cards: which one is this account for? */
export function Carteirinhas({ title = 'Criar nova conta' }: { title?: string }) {
  const navigation = useNavigation<CartaoSearchRoutes>();
  // Opened without cards, the screen shows an empty list and still offers the search by
  // cooperative.
  const { carteirinhas = [], cpf, localizacao } = useParams<CartaoSearchRoutes, 'Carteirinhas'>();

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
      <CartoesEncontrados cartoes={carteirinhas} onChoose={choose} />
      <Button
        label="Adicionar outra carteirinha"
        onPress={() => navigation.navigate('SelecionarSingular', { cpf, localizacao })}
        type="lightGreen"
      />
    </Content>
  );
}

/**
 * The list knows nothing of navigation: it reports the number pressed and leaves the next step to
 * its owner.
 */
interface CartoesEncontradosProps {
  cartoes: CartaoEncontrado[];
  onChoose: (numero: string) => void;
}

/**
 * Yields a bare array without a wrapper, so an empty list renders nothing. The number is the React
 * key and must differ from card to card.
 */
export const CartoesEncontrados = ({ cartoes, onChoose }: CartoesEncontradosProps) =>
  cartoes.map(({ numero, nome, plano, tipoUsuario }) => (
    <UserCard
      avatar={false}
      cardNumber={numero}
      contentStyle={cardContentStyle}
      description={plano}
      key={numero}
      name={nome}
      onPress={() => onChoose(numero)}
      shadow={false}
      tipoUsuario={tipoUsuario}
      type="default"
    />
  ));

/**
 * The radius stands after the spread so that 8 wins over one that borderWithRadius may bring.
 */
const cardContentStyle = {
  ...borderWithRadius,
  borderColor: colors.lightGray6,
  borderRadius: 8,
  margin: 0,
} as const;

const styles = StyleSheet.create({
  explanation: { marginBottom: space.m, marginTop: space.s },
});
