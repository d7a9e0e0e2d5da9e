import type { Nested } from '@/core/navigation';
import type { NotificacaoUso } from '../notificacao';

export type UsoPlanoRoutes = {
  NotificacaoUsoPlano: undefined;
  DetalhesNotificacaoUsoPlano: { notificacao: NotificacaoUso };
  Avaliar: { notificacao: NotificacaoUso };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    NotificacaoUsoPlano: Nested<UsoPlanoRoutes>;
  }
}
