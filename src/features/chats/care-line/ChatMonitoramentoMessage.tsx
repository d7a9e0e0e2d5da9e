import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { EnvioNote } from '../conversation/EnvioNote';
import { Mensagem } from '../conversation/Mensagem';
import { type RespostaRapida, textOf } from '../conversation/records';
import { type ChatItem, isUncertain } from './timeline';

interface MessageProps {
  message: ChatItem;
  onSubmit: (chosen: RespostaRapida) => void;
  /** Missing where nothing can be sent. */
  onSendAgain?: (message: ChatItem) => void;
}

/** One item of the conversation. The member's own say so while they haven't arrived. */
export function ChatMonitoramentoMessage({ message, onSubmit, onSendAgain }: MessageProps) {
  const { type, received, isKept, envio } = message;
  const isNews = received && !isKept;
  const live = useLiveRegion(isNews ? textOf(message) : undefined);

  if (type === 'info') {
    return (
      <Text color={colors.darkGray3} look="note" style={styles.info}>
        {textOf(message)}
      </Text>
    );
  }
  return (
    <View collapsable={false} {...(isNews && live)}>
      <Mensagem
        data={message}
        disableAnimation
        elementsStyle={elementsStyle}
        onSubmit={onSubmit}
        style={styles.bubble}
      />
      {envio === 'unsent' ? (
        <EnvioNote
          isUnsent
          label="Não enviada"
          onSendAgain={onSendAgain && (() => onSendAgain(message))}
        />
      ) : (
        isUncertain(message) && <EnvioNote label="Enviando..." />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { marginTop: space.m, textAlign: 'center' },
  bubble: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8, borderRadius: 8 },
  reply: { alignSelf: 'flex-start', borderRadius: 8, borderWidth: 1 },
  replyText: { fontSize: 13 },
});

const elementsStyle = { container: styles.reply, text: styles.replyText };
