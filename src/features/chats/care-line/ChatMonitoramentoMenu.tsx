import { StyleSheet } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';
import { useLoad, useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ChatMonitoramentoOption } from './ChatMonitoramentoOption';
import type { LinhaCuidadoChat } from './records';
import type { ChatMonitoramentoRoutes } from './routes';
import { getOpcoesAtendimento } from './services';

/** The care lines whose team the member may write to. */
export function ChatMonitoramentoMenu() {
  const navigation = useNavigation<ChatMonitoramentoRoutes>();
  const { notification } = useParams<ChatMonitoramentoRoutes, 'ChatMonitoramentoMenu'>();
  const options = useLoad(getOpcoesAtendimento, []);
  const linhas = options.data?.linhasCuidado ?? [];

  function open(linhaCuidado: LinhaCuidadoChat) {
    const linha = abbreviateWordWithFirstLetterFromSpacing(linhaCuidado.titulo);
    logEvent(`zl_chatMoni_card_${linha}_press`);
    const assuntos = options.data?.assuntos ?? [];
    navigation.navigate('ChatMonitoramento', { linhaCuidado, assuntos });
  }

  useOnce(
    notification?.id == null ? undefined : notification,
    (named) => {
      const linha = linhas.find(({ id }) => String(id) === String(named.id));
      if (linha) open(linha);
      else say('error', 'Não achamos esse chat.');
    },
    linhas.length > 0,
  );

  return (
    <LoadContent failure={{ title: 'Erro ao buscar chats' }} load={options} title="Chat">
      {() =>
        linhas.length > 0 ? (
          <>
            <Text accessibilityRole="header" look="title">
              Sobre qual linha de cuidado quer falar?
            </Text>
            <Text look="instruction" style={styles.subtitle}>
              Essas são as linhas de cuidado que você participa.
            </Text>
            {linhas.map((linha) => (
              <ChatMonitoramentoOption key={linha.id} linha={linha} onOpen={() => open(linha)} />
            ))}
          </>
        ) : (
          <Text look="instruction" style={styles.empty}>
            Você ainda não participa de nenhuma linha de cuidado.
          </Text>
        )
      }
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: space.m, marginTop: space.xs },
  empty: { marginTop: space.xl, textAlign: 'center' },
});
