import { useEffect, useState, useSyncExternalStore } from 'react';
import { useToday } from '@/core/hooks';
import { useInformacoesPerfil } from '@/features/profile';
import { createConversation } from './conversation';
import type { ChatMonitoramentoRoutes } from './routes';
import { subjectChoice, withDays } from './timeline';

/** The conversation of this visit, as its screen draws it. It ends when the screen does. */
export function useChatMonitoramento({
  linhaCuidado,
  assuntos,
}: ChatMonitoramentoRoutes['ChatMonitoramento']) {
  const { nome } = useInformacoesPerfil();
  const [chat] = useState(() => createConversation({ linhaCuidado, assuntos, nome }));
  const [choice] = useState(() => subjectChoice(assuntos));
  const state = useSyncExternalStore(chat.onChange, chat.state);
  useEffect(() => chat.enter(), [chat]);

  const { selectedAssunto, isUpdating, nextPage, pageError } = state;
  const shown = withDays(state.items, state.protocolos, useToday());
  return {
    ...chat,
    ...state,
    /** Whether a conversation is open already. */
    check: {
      data: state.check === 'done' || undefined,
      error: state.error,
      isLoading: state.check === 'asked',
      isOutdated: false,
      reload: chat.begin,
    },
    list: {
      data: selectedAssunto ? shown : [...shown, choice],
      error: undefined,
      isLoading: isUpdating,
      reload: chat.getMoreMessages,
      hasMore: selectedAssunto !== undefined && nextPage !== undefined,
      moreError: pageError,
      loadMore: chat.getMoreMessages,
    },
  };
}
