import { useUnreadCount } from '@/features/notifications';
import { BotaoHeader } from './BotaoHeader';

/** The bell: a dot says that there are unread notifications, never how many. */
export function BotaoNotificacao() {
  const hasUnread = useUnreadCount() > 0;

  return (
    <BotaoHeader
      accessibilityLabel="Notificações"
      badge={hasUnread}
      eventName="header_home_notificacoes"
      name="notification"
      page="Notificacoes"
    />
  );
}
