import { useEffect, useState } from 'react';
import { Image, LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { useCartaoUsuario, useSingular } from '@/core/slices';
import { clock } from '@/platform/clock';
import { Icon } from '@/ui/icons/Icon';
import { images } from '@/ui/images';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

const GREETING = 'Olá, eu sou a Tuli e estou aqui para te ajudar!';
const FOLD_AFTER = 5000;

function useHasChatbot() {
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_CHATBOT);
  return useCanOpen('Chatbot') && isAllowed;
}

/** The assistant, floating over the home. With `autoClose` it makes itself small after a while. */
export function ChatbotButton({ autoClose }: { autoClose: boolean }) {
  return useHasChatbot() && <Bubble autoClose={autoClose} />;
}

/** Lets the end of the page scroll clear of the assistant. */
export const ChatbotHomeSpace = () => useHasChatbot() && <View style={styles.space} />;

function Bubble({ autoClose }: { autoClose: boolean }) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { mensagemApresentacao, imagemTelaInicial, exibirSelecaoBeneficiario } =
    useSingular()?.configChatbot ?? {};
  const cartao = useCartaoUsuario();
  const [isFolded, setFolded] = useState(false);

  useEffect(() => {
    if (!autoClose) return;
    return clock.after(FOLD_AFTER, () => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
      setFolded(true);
    });
  }, [autoClose]);

  const open = () => {
    const isForOwnCard = exibirSelecaoBeneficiario === false && cartao;
    if (isForOwnCard)
      navigateToPage(navigation, { stack: 'Chatbot', page: 'Conversa' }, { cartao });
    else navigateToPage(navigation, { page: 'Chatbot' });
  };

  return (
    <Touchable
      accessibilityLabel="Falar com a assistente"
      onPress={open}
      style={[styles.bubble, { bottom: bottom + 12 }, isFolded && styles.folded]}
    >
      {isFolded ? (
        <Icon color={colors.green} name="chatbubble-ellipses-outline" size={30} />
      ) : (
        <>
          <Text
            color={colors.green}
            look="detail"
            numberOfLines={2}
            style={[styles.greeting, { maxWidth: width / 2 }]}
          >
            {mensagemApresentacao || GREETING}
          </Text>
          <Image
            resizeMode="contain"
            source={imagemTelaInicial ? { uri: imagemTelaInicial } : images.avatarTuli}
            style={styles.persona}
          />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  space: { height: 30 },
  bubble: {
    alignItems: 'center',
    backgroundColor: colors.lightLimeGreen3,
    borderRadius: 4,
    flexDirection: 'row',
    padding: space.s,
    position: 'absolute',
    right: 12,
  },
  folded: { borderRadius: 50, padding: 12 },
  greeting: { lineHeight: 18 },
  persona: { height: 75, width: 75 },
});
