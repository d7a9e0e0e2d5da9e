import { createDraft, draftFor, type Each } from '@/forms/draft';
import type { TipoAtendimento } from '../appointments/agendamento';
import type { Agenda } from './agenda';
import { type LembretesChoice, NO_LEMBRETES } from './Lembretes';
import type { Contato } from './ModalContato';

/** What a member chooses on the way to a booking, beside the search. */
interface Reserva {
  /** Of the time. */
  atendimentoId?: string;
  /** By which the times are filtered. */
  tipo: TipoAtendimento;
  /** "presencial" or "telemedicina", where the doctor leaves it open. */
  atendimento: string;
  /** What takes the place of the member's own. */
  contato?: Partial<Contato>;
  lembretes: LembretesChoice;
}

const NO_RESERVA: Reserva = { tipo: 'PRESENCIAL', atendimento: '', lembretes: NO_LEMBRETES };

const [ReservasDraft, useReservas] = createDraft<Each<Reserva>>();

export { ReservasDraft };

/** The choices with this doctor for this patient, or for the appointment that is moved. */
export function useReserva({ cartao, prestador, atendimentoId: moved }: Agenda) {
  // The rest of the record, such as the next free time, changes while the member chooses.
  const { conselho, codigoConselho, ufConselho, nomePrestador } = prestador;
  const doctor = [conselho, codigoConselho, ufConselho, nomePrestador];
  const office = [prestador.codigoConsultorio, prestador.tipoIntegracaoAgenda];
  const whom = JSON.stringify([cartao.numero, ...doctor, ...office, moved]);
  return draftFor(useReservas(), whom, NO_RESERVA);
}
