import { useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, use } from 'react';
import { type Loaded, useLoadByKey } from '@/core/hooks';
import { type GrupoNotificacaoUso, type NotificacaoUso, withNotice } from '../notificacao';
import { refreshBadge } from '../refreshBadge';
import { getNotificacoesHistorico } from '../services';

interface Historico {
  notificacoes: Loaded<GrupoNotificacaoUso[]>;
  /** Shows an answered notice on every screen of the stack, without a reload. */
  updateNotificacao: (notificacao: NotificacaoUso) => void;
}

const Context = createContext<Historico | undefined>(undefined);

async function load() {
  const history = await getNotificacoesHistorico();
  void refreshBadge();
  return history;
}

export function NotificacaoUsoPlanoProvider({ children }: { children: ReactNode }) {
  // A push that is tapped while the stack is open tells of a use that the list hasn't got yet.
  const notificacoes = useLoadByKey('historico', load, { refresh: useRoute().params });

  const updateNotificacao = (now: NotificacaoUso) =>
    notificacoes.update((days) => days.map((day) => ({ ...day, list: withNotice(day.list, now) })));

  return <Context value={{ notificacoes, updateNotificacao }}>{children}</Context>;
}

export function useHistorico() {
  const historico = use(Context);
  if (!historico) throw new Error('The history of plan uses belongs to its stack');
  return historico;
}
