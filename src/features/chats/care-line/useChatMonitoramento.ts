import { useEffect, useState, useSyncExternalStore } from 'react';
import { useInformacoesPerfil } from '@/features/profile';
import { createConversation } from './conversation';
import type { ChatMonitoramentoRoutes } from './routes';

/** The conversation of this visit: it ends when the screen does. */
export function useChatMonitoramento({
  linhaCuidado,
  assuntos,
}: ChatMonitoramentoRoutes['ChatMonitoramento']) {
  const { nome } = useInformacoesPerfil();
  const [chat] = useState(() => createConversation({ linhaCuidado, assuntos, nome }));
  useEffect(() => chat.enter(), [chat]);
  return { ...chat, ...useSyncExternalStore(chat.onChange, chat.state) };
}
