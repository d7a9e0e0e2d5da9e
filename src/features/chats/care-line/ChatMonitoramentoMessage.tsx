import { StyleSheet, View } from 'react-native';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Mensagem } from '../conversation/Mensagem';
import type { RespostaRapida } from '../conversation/records';
import { type ChatItem, textOf } from './timeline';

interface MessageProps {
  message: ChatItem;
  onSubmit: (chosen: RespostaRapida) => void;
  /** Missing where nothing can be sent. */
  onSendAgain?: (message: ChatItem) => void;
}

/** One item of the conversation. The member's own say so while they haven't arrived. */
export const ChatMonitoramentoMessage = ({ message, onSubmit, onSendAgain }: MessageProps) =>
  message.type === 'info' ? (
    <Text color={colors.darkGray3} look="note" style={styles.info}>
      {textOf(message)}
    </Text>
  ) : (
    <>
      <Mensagem
        data={message}
        disableAnimation
        elementsStyle={elementsStyle}
        onSubmit={onSubmit}
        style={styles.bubble}
      />
      {message.envio && message.envio !== 'sent' && (
        <Way message={message} onSendAgain={onSendAgain} />
      )}
    </>
  );

const Way = ({ message, onSendAgain }: Pick<MessageProps, 'message' | 'onSendAgain'>) => (
  <View accessibilityLiveRegion="polite" style={styles.way}>
    {message.envio === 'unsent' ? (
      <>
        <Text color={colors.toast.error.text} look="footnote">
          Não enviada
        </Text>
        {onSendAgain && (
          <Link config={linkConfig} label="Tentar novamente" onPress={() => onSendAgain(message)} />
        )}
      </>
    ) : (
      <Text color={colors.grayLight} look="footnote">
        Enviando...
      </Text>
    )}
  </View>
);

const linkConfig = { color: colors.darkGreen, size: 12 };

const styles = StyleSheet.create({
  info: { marginTop: space.m, textAlign: 'center' },
  bubble: { borderRadius: 8 },
  reply: { alignSelf: 'flex-start', borderRadius: 8, borderWidth: 1 },
  replyText: { fontSize: 13 },
  way: { ...row, alignSelf: 'flex-end', gap: space.m },
});

const elementsStyle = { container: styles.reply, text: styles.replyText };
