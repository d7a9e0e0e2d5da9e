import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { AtendimentoOutraCidade } from '@/features/directory';
import type { Agenda, AgendaEscolhida, FiltroAgenda } from '../booking/agenda';
import type { Agendamento } from './agendamento';

/** Every screen hands it on to the next. */
interface Place {
  atendimentoOutraCidade?: AtendimentoOutraCidade;
}

export type AgendaMedicaRoutes = {
  /** With `agendado` the list turns to that card and month, once for each `id`. */
  AgendaMedica: (Place & { agendado?: { id: string; cartao: Cartao; inicio: number } }) | undefined;
  AgendaDetails: Place & { agendamento: Agendamento; cartao: Cartao };
  AgendaForm: Place & { cartao: Cartao };
  AgendaDisponibilidade: Place & { filtroAgenda: FiltroAgenda };
  AgendaHorarios: Place & { agenda: Agenda };
  AgendaConfirmacao: Place & { agendamento: AgendaEscolhida };
  AgendaTeleatendimento: { agendamento: Agendamento; cartao?: Cartao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    AgendaMedica: Nested<AgendaMedicaRoutes>;
  }
}
