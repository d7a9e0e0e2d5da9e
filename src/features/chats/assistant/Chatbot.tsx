import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { type Beneficiario, nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { images } from '@/ui/images';
import { Content } from '@/ui/kit/Content';
import { UserCard } from '@/ui/kit/UserCard';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ChatbotRoutes } from './routes';

const GREETING = 'Olá, eu sou a Tuli e estou aqui para te ajudar!';

/** Presents the assistant, who asks whom the conversation is about. */
export function Chatbot() {
  const navigation = useNavigation<ChatbotRoutes>();
  const { width } = useWindowDimensions();
  const beneficiario = useAppSelector((state) => state.beneficiario);
  const { imagemApresentacao, mensagemApresentacao } = beneficiario.singular?.configChatbot ?? {};

  return (
    <Content fixedBar title="Chat">
      <Image
        accessible={false}
        resizeMode="contain"
        source={imagemApresentacao ? { uri: imagemApresentacao } : images.apresentacaoTuli}
        style={styles.picture}
      />
      <Text
        color={colors.purple}
        look="title"
        style={[styles.greeting, { maxWidth: width * 0.7 }]}
        weight="normal"
      >
        {mensagemApresentacao || GREETING}
      </Text>
      <Text accessibilityRole="header" look="heading" style={styles.question}>
        Para quem deseja o atendimento?
      </Text>
      {offeredCards(beneficiario).map((cartao) => (
        <UserCard
          key={cartao.numero}
          name={nameOf(cartao)}
          onPress={() => navigation.navigate('Conversa', { cartao })}
          type="default"
        />
      ))}
    </Content>
  );
}

/** The cards that the member may act on: the cooperative may leave each one to its own. */
function offeredCards({ cartoes, usuario, singular }: Beneficiario) {
  const cards = cartoes?.filter(({ adicional }) => !adicional) ?? [];
  const own = cartoes?.find(({ numero }) => numero === usuario?.cartao);
  const seesOwnOnly = own?.titular
    ? singular?.titularNaoVisualizaCartoesDependentes
    : singular?.titularNaoPermitiDependentesVeremCartoes;
  return seesOwnOnly ? cards.filter(({ numero }) => numero === own?.numero) : cards;
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: 120, width: 120 },
  greeting: { alignSelf: 'center', marginTop: space.m, textAlign: 'center' },
  question: { marginBottom: space.m, marginTop: space.xl },
});
