import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Cartao } from '@/core/member';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario, useCartoes, useUsuario } from '@/core/slices';
import { clock } from '@/platform/clock';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { DOUBLE_TAP } from '@/ui/kit/touchSize';
import { colors, flex } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { ConversaBottom } from '../conversation/ConversaBottom';
import { ConversaFooter } from '../conversation/ConversaFooter';
import { EnvioNote } from '../conversation/EnvioNote';
import { Mensagem } from '../conversation/Mensagem';
import { MessageList } from '../conversation/MessageList';
import { Reconnect } from '../conversation/Reconnect';
import type { RespostaRapida } from '../conversation/records';
import { type AssistantItem, createConversation, type Envio } from './conversation';
import { LoadingView } from './LoadingView';
import type { ChatbotRoutes } from './routes';

/** A conversation is about one card, and another contract has cards of its own. */
export function Conversa() {
  const { cartao } = useParams<ChatbotRoutes, 'Conversa'>();
  const isOffered = useCartoes()?.some(({ numero }) => numero === cartao.numero);
  const own = useCartaoUsuario();
  return (
    <Conversation
      cartao={isOffered ? cartao : (own ?? cartao)}
      key={`${useUsuario()?.id} ${cartao.numero}`}
    />
  );
}

function Conversation({ cartao }: { cartao: Cartao }) {
  const [talk] = useState(() => createConversation(cartao));
  const { items, isActive, isSilent } = useSyncExternalStore(talk.onChange, talk.state);
  useEffect(() => talk.enter(), [talk]);
  const isAnswered = isActive && !isSilent;
  // One at a time: it moves the list, and the second half of a double tap would send the next one.
  const [reply] = usePress(async ({ value }: RespostaRapida) => {
    talk.sendMessage(value);
    await clock.sleep(DOUBLE_TAP);
    return success(undefined);
  });

  return (
    <View style={styles.page}>
      <Header label="Chat" type="arrow" />
      <KeyboardAvoid verticalOffset={0}>
        {items.length > 0 ? (
          <MessageList
            follows
            end={isAnswered ? undefined : <Reconnect onPressReconnect={talk.restart} />}
            list={{
              data: items,
              error: undefined,
              isLoading: false,
              reload: async () => talk.restart(),
            }}
            renderItem={(item) => (
              <Item isNewest={item === items[0]} item={item} onSubmit={reply} />
            )}
          />
        ) : isAnswered ? (
          <LoadingView />
        ) : (
          <ErrorState
            buttonLabel="Reiniciar conversa"
            onPressRefresh={talk.restart}
            showButtonSuporte={false}
            text="Verifique a sua conexão, aguarde alguns instantes e tente novamente"
            title="A conversa não começou"
          />
        )}
        {/* What is half written outlasts the line. */}
        <ConversaBottom style={!isActive && styles.hidden}>
          <ConversaFooter onSendFile={talk.sendFile} onSendMessage={talk.sendMessage} />
        </ConversaBottom>
      </KeyboardAvoid>
      <ConfirmLeave
        asks={isActive}
        confirmLabel="Encerrar"
        message="Ao encerrar a conversa não será mais possível visualizar o histórico da conversa"
        title="Encerrar conversa"
      />
    </View>
  );
}

const ENVIO: Record<Envio, string> = {
  waiting: 'Enviando...',
  unsent: 'Não enviada',
  unanswered: 'Sem resposta',
};

interface ItemProps {
  isNewest: boolean;
  item: AssistantItem;
  onSubmit: (chosen: RespostaRapida) => void;
}

function Item({ isNewest, item, onSubmit }: ItemProps) {
  const { received, message, envio } = item;
  const live = useLiveRegion(received && typeof message === 'string' ? message : undefined);
  return (
    <View {...live}>
      <Mensagem data={item} disableAnimation={!isNewest} onSubmit={onSubmit} />
      {envio && <EnvioNote isUnsent={envio === 'unsent'} label={ENVIO[envio]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...flex, backgroundColor: colors.white },
  hidden: { display: 'none' },
});
