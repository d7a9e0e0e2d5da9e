import { createDraft } from '@/forms/draft';
import type { TipoAtendimento } from '../appointments/agendamento';
import type { Agenda } from './agenda';
import { type LembretesChoice, NO_LEMBRETES } from './Lembretes';
import type { Contato } from './ModalContato';

/** What is chosen with one doctor. */
interface Consulta {
  /** Of the time. */
  atendimentoId?: string;
  /** By which the times are filtered. */
  tipo: TipoAtendimento;
  /** "presencial" or "telemedicina", where the doctor leaves it open. */
  atendimento: string;
}

/** What a member chooses on the way to a booking, beside the search. */
interface Reserva {
  /** In place of the member's own. */
  contato?: Contato;
  lembretes: LembretesChoice;
  consulta: Consulta & { agenda?: string };
}

const NO_CONSULTA: Consulta = { tipo: 'PRESENCIAL', atendimento: '' };

export const NO_RESERVA: Reserva = { lembretes: NO_LEMBRETES, consulta: NO_CONSULTA };

export const [ReservaDraft, useReserva] = createDraft<Reserva>();

/** The choices with this doctor for this patient. With another one they begin anew. */
export function useConsulta({ cartao, prestador }: Agenda) {
  const { data, put } = useReserva();
  const agenda = JSON.stringify([cartao.numero, prestador]);
  const consulta = data.consulta.agenda === agenda ? data.consulta : NO_CONSULTA;
  const choose = (chosen: Partial<Consulta>) =>
    put({ consulta: { ...consulta, ...chosen, agenda } });
  return [consulta, choose] as const;
}
