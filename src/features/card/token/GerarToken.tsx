import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { CartaoTabs } from '../routes';
import { token } from '../slice';
import { CardToken } from './CardToken';
import { CardTokenComBusca } from './CardTokenComBusca';
import { ConfirmarIdentidadeToken } from './ConfirmarIdentidadeToken';
import { useTokenCartao } from './useTokenCartao';

/** The card's second tab. Its timers and calls end when the member leaves it. */
export function GerarToken() {
  return useIsFocused() ? (
    <ScrollView contentContainerStyle={styles.content}>
      <Token />
    </ScrollView>
  ) : null;
}

function Token() {
  const { cartao } = useParams<CartaoTabs, 'QRCode/Token'>();
  const dispatch = useAppDispatch();
  const { permissao, getToken, isInternetReachable } = useTokenCartao();

  const expire = () => {
    if (cartao.numero) dispatch(token({ cartao: cartao.numero }));
  };

  if (!permissao) return <CardTokenComBusca cartao={cartao} onFinishExpire={expire} />;
  if (getToken(cartao)?.positivacaoFacial)
    return <CardToken cartao={cartao} onFinishExpire={expire} />;
  // Whether a face check is due depends on it.
  if (isInternetReachable === undefined) return null;
  if (!isInternetReachable) return <CardTokenComBusca cartao={cartao} onFinishExpire={expire} />;
  return (
    <View style={styles.prompt}>
      <Text look="title" style={styles.title}>
        Confirmação de identidade
      </Text>
      <ConfirmarIdentidadeToken cartao={cartao} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: space.xl, paddingTop: space.m },
  prompt: { paddingHorizontal: space.m },
  title: { textAlign: 'center' },
});
