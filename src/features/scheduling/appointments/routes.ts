import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { AtendimentoOutraCidade } from '@/features/directory';
import type { Agenda, AgendaEscolhida, FiltroAgenda } from '../booking/agenda';
import type { Agendamento } from './agendamento';

/** Every screen hands it on to the next. */
interface Onde {
  atendimentoOutraCidade?: AtendimentoOutraCidade;
}

/** What the list is told of a change. */
export interface Mudanca {
  /** When it was made: the list loads anew for each value. */
  refresh: number;
  /** For whom and for when an appointment was booked: the list turns to it. */
  agendado: { cartao: Cartao; inicio: number } | undefined;
}

export type AgendaMedicaRoutes = {
  AgendaMedica: (Onde & Partial<Mudanca>) | undefined;
  AgendaDetails: Onde & { agendamento: Agendamento; cartao: Cartao };
  AgendaForm: Onde & { cartao: Cartao };
  AgendaDisponibilidade: Onde & { filtroAgenda: FiltroAgenda };
  AgendaHorarios: Onde & { agenda: Agenda };
  AgendaConfirmacao: Onde & { agendamento: AgendaEscolhida };
  AgendaTeleatendimento: { agendamento: Agendamento; cartao?: Cartao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    AgendaMedica: Nested<AgendaMedicaRoutes>;
  }
}
