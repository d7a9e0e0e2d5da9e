import type { Nested } from '@/core/navigation';
import type { AssuntoChat, LinhaCuidadoChat } from './records';

export type ChatMonitoramentoRoutes = {
  /** A notification names a care line. */
  ChatMonitoramentoMenu: { notification?: { id?: number | string } } | undefined;
  ChatMonitoramento: { linhaCuidado: LinhaCuidadoChat; assuntos: AssuntoChat[] };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ChatMonitoramento: Nested<ChatMonitoramentoRoutes>;
  }
}
