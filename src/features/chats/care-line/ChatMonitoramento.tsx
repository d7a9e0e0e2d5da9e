import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { useUsuario } from '@/core/slices';
import { useOwnNotifications } from '@/features/notifications';
import type { PickedFile } from '@/forms/attachments/getPicture';
import { device } from '@/platform/device';
import { LINE_HOLDS } from '@/platform/sockets';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Load } from '@/ui/kit/Load';
import { colors, flex, space } from '@/ui/theme';
import { ConversaBottom } from '../conversation/ConversaBottom';
import { ConversaFooter } from '../conversation/ConversaFooter';
import { MessageList } from '../conversation/MessageList';
import { Reconnect } from '../conversation/Reconnect';
import type { RespostaRapida } from '../conversation/records';
import { ChatMonitoramentoAttachment } from './ChatMonitoramentoAttachment';
import { ChatMonitoramentoContent } from './ChatMonitoramentoContent';
import { ChatMonitoramentoHeader } from './ChatMonitoramentoHeader';
import { ChatMonitoramentoMessage } from './ChatMonitoramentoMessage';
import { LoadingOverlay } from './LoadingOverlay';
import type { ChatMonitoramentoRoutes } from './routes';
import type { ChatItem } from './timeline';
import { useChatMonitoramento } from './useChatMonitoramento';

const EXTENSIONS = ['png', 'jpg', 'pdf', 'mp4', 'mp3'];

interface PendingFile {
  picked: PickedFile;
  /** What it adds to its message. */
  message: Pick<ChatItem, 'file' | 'fileName' | 'mime_type'>;
}

type Opened = ChatMonitoramentoRoutes['ChatMonitoramento'];

/** Each care line has a conversation of its own, and so has another contract. */
export function ChatMonitoramento() {
  const opened = useParams<ChatMonitoramentoRoutes, 'ChatMonitoramento'>();
  return <Conversation key={`${useUsuario()?.id} ${opened.linhaCuidado.id}`} {...opened} />;
}

function Conversation({ linhaCuidado, assuntos }: Opened) {
  const chat = useChatMonitoramento({ linhaCuidado, assuntos });
  const { items, selectedAssunto, connected, hasEnded, sendAgain } = chat;
  const [anexo, setAnexo] = useState<PendingFile>();
  const [percentage, setPercentage] = useState<number>();
  const [isHalfWritten, setHalfWritten] = useState(false);

  // After its end, only a new conversation tells what is new.
  useOwnNotifications('ZELORA_CHAT_MONITORAMENTO', hasEnded ? undefined : linhaCuidado.id);

  // Who leaves at once hears of no message that gets lost.
  const isUnsent = isHalfWritten || anexo !== undefined || items.some(({ envio }) => envio);

  function chooseAssunto({ value }: RespostaRapida) {
    const assunto = assuntos.find(({ valor }) => valor === value);
    if (assunto && !selectedAssunto) chat.setSelectedAssunto(assunto);
  }

  function handleSendMessage(text: string) {
    if (!text.trim() && !anexo) return;
    chat.addMessage({ status: 'MESSAGE', message: text, ...anexo?.message });
    setAnexo(undefined);
  }

  function handleSendFile(file: string, fileName: string, mime_type: string, picked: PickedFile) {
    logEvent('zl_chatMoni_anexo_press');
    setAnexo({ picked, message: { file, fileName, mime_type } });
  }

  return (
    <>
      <ChatMonitoramentoContent
        subtitle={`Linha de cuidado: ${linhaCuidado.titulo ?? ''}`}
        title={linhaCuidado.nomeSingular ?? ''}
      >
        <Load fullSize load={chat.check}>
          {() => (
            <View style={flex}>
              <ChatMonitoramentoHeader
                assunto={selectedAssunto}
                disconnected={items.length > 0 && !connected}
              />
              <MessageList
                list={chat.list}
                renderItem={(message) => (
                  <ChatMonitoramentoMessage
                    message={message}
                    onSendAgain={selectedAssunto && !hasEnded ? sendAgain : undefined}
                    onSubmit={chooseAssunto}
                  />
                )}
              />
            </View>
          )}
        </Load>
        <ConversaBottom style={styles.footer}>
          {hasEnded && <Reconnect onPressReconnect={chat.resetChat} style={styles.restart} />}
          <ConversaFooter
            attachmentDisabled={!chat.chat || hasEnded}
            attachmentExtensions={EXTENSIONS}
            disabled={!selectedAssunto || hasEnded || !connected}
            disabledTextValidation
            maxCharLimit={10_000}
            maxFileMb={device.os === 'android' ? LINE_HOLDS.fileMb : 100}
            onSendFile={handleSendFile}
            onSendMessage={handleSendMessage}
            setHalfWritten={setHalfWritten}
            setVideoLoadingPercentage={setPercentage}
          />
          {anexo && (
            <ChatMonitoramentoAttachment
              anexo={anexo.picked}
              clearAnexo={() => setAnexo(undefined)}
            />
          )}
        </ConversaBottom>
      </ChatMonitoramentoContent>
      {percentage ? <LoadingOverlay percentage={percentage} /> : null}
      <ConfirmLeave
        asks={isUnsent}
        confirmLabel="Sim, sair"
        message="Há mensagens que ainda não foram enviadas, ou que podem não ter chegado. Deseja sair mesmo assim?"
        title="Deseja sair?"
      />
    </>
  );
}

const styles = StyleSheet.create({
  restart: { marginBottom: 0, marginHorizontal: space.m, marginTop: space.m },
  footer: { borderTopColor: colors.lightGray, borderTopWidth: 1 },
});
