import { useEffect } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { badgeText } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { countUnread } from '@/features/notifications';
import { BotaoHeader } from './BotaoHeader';

const { PAGE_NOTIFICACOES } = FUNCIONALIDADES;

/** The bell: a dot says that there are unread notifications, never how many. */
export function BotaoNotificacao() {
  const hasUnread = useAppSelector(({ badge }) => Boolean(badgeText(badge[PAGE_NOTIFICACOES])));

  useEffect(() => void countUnread(), []);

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
