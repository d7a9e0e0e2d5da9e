import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { CidadeAgenda, EspecialidadeAgenda, SolicitacaoAgenda } from './records';

/** Whom the member looks for: a specialty, a doctor's name, or both. */
export interface Busca {
  cartao: Cartao;
  cidade: CidadeAgenda;
  especialidade: EspecialidadeAgenda | null;
  medico: string;
}

export type AgendaOnlineRoutes = {
  /** With `sentFor` the list turns to that card, once for each request. */
  AgendaOnline: { notification?: PushData; sentFor?: { id: string; cartao: Cartao } } | undefined;
  SolicitarAgendaForm: { cartao: Cartao };
  SolicitarAgendaSelecao: Busca;
  AgendaDetails: { consulta: SolicitacaoAgenda; cartao: Pick<Cartao, 'numero'> };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Scheduling by request: doctors' offices answer with dates. */
    AgendaOnline: Nested<AgendaOnlineRoutes>;
  }
}
