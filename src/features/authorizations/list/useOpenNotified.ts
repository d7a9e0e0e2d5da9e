import { useEffect, useEffectEvent, useRef } from 'react';
import { useInView } from '@/core/hooks';
import { parseJson } from '@/core/util/json';
import type { Autorizacao } from '../records';
import type { NotificacaoAutorizacao } from '../routes';

/** Push services hand the record over as it is, or written out as a text. */
function numberIn({ autorizacao }: NotificacaoAutorizacao) {
  const record = typeof autorizacao === 'string' ? parseJson(autorizacao) : autorizacao;
  return String(Object(record).autorizacao ?? autorizacao);
}

/** Opens the authorization of a tapped notification, once: with the first list that comes. */
export function useOpenNotified(
  notification: NotificacaoAutorizacao | undefined,
  list: Autorizacao[] | undefined,
  open: (autorizacao: Autorizacao) => void,
) {
  const isInView = useInView();
  const isFollowed = useRef(false);

  const follow = useEffectEvent((arrived: Autorizacao[]) => {
    if (!notification?.autorizacao || isFollowed.current) return;
    isFollowed.current = true;
    const meant = arrived.find(({ autorizacao }) => autorizacao === numberIn(notification));
    if (meant && isInView()) open(meant);
  });

  useEffect(() => {
    if (list) follow(list);
  }, [list]);
}
