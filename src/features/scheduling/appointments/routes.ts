import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Agenda, AgendaEscolhida, FiltroAgenda } from '../booking/agenda';
import type { Agendamento } from './agendamento';
import type { AtendimentoOutraCidade } from './outraCidade';

/** Every screen hands it on to the next. */
interface Onde {
  atendimentoOutraCidade?: AtendimentoOutraCidade;
}

export type AgendaMedicaRoutes = {
  /** `refresh`: the moment of a change that the list has yet to show. */
  AgendaMedica: (Onde & { refresh?: number; cartao?: Cartao; mes?: number }) | undefined;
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
