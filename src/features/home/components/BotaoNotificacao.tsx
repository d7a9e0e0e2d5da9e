import { useEffect } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { outcomeOf } from '@/core/http';
import { badgeText, setBadge } from '@/core/slices';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getQuantidadeNotificacoesNaoLidas } from '../services';
import { BotaoHeader } from './BotaoHeader';

const { PAGE_NOTIFICACOES } = FUNCIONALIDADES;

/** The bell: a dot says that there are unread notifications, never how many. */
export function BotaoNotificacao() {
  const dispatch = useAppDispatch();
  const hasUnread = useAppSelector(({ badge }) => Boolean(badgeText(badge[PAGE_NOTIFICACOES])));

  useEffect(() => {
    void outcomeOf(getQuantidadeNotificacoesNaoLidas).then((answer) => {
      if (answer.ok) dispatch(setBadge({ [PAGE_NOTIFICACOES]: answer.data.quantidade || '' }));
    });
  }, [dispatch]);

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
