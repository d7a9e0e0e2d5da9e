import { createContext, type ReactNode, use } from 'react';
import { type Loaded, useLoad } from '@/core/hooks';
import { usos } from '../../topics';
import { type GrupoNotificacaoUso, isSameUse, type NotificacaoUso } from '../notificacao';
import { refreshBadge } from '../refreshBadge';
import { getNotificacoesHistorico } from '../services';

interface Historico {
  notificacoes: Loaded<GrupoNotificacaoUso[]>;
  /** Shows an answered notice at once on every screen of the stack. */
  updateNotificacao: (notificacao: NotificacaoUso) => void;
}

const Context = createContext<Historico | undefined>(undefined);

export function NotificacaoUsoPlanoProvider({ children }: { children: ReactNode }) {
  const notificacoes = useLoad(getNotificacoesHistorico, [], { of: usos });
  // The history may hold uses that the menu hasn't counted yet.
  useLoad(refreshBadge, []);

  const updateNotificacao = (now: NotificacaoUso) =>
    notificacoes.update((days) =>
      days.map(({ data, list }) => ({
        data,
        list: list.map((each) => (isSameUse(each, now) ? now : each)),
      })),
    );

  return <Context value={{ notificacoes, updateNotificacao }}>{children}</Context>;
}

export function useHistorico() {
  const historico = use(Context);
  if (!historico) throw new Error('The history of plan uses belongs to its stack');
  return historico;
}
