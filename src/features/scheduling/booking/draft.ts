import { createDraft, draftFor, type Each } from '@/forms/draft';
import type { TipoAtendimento } from '../appointments/agendamento';
import type { Agenda } from './agenda';
import { type LembretesChoice, NO_LEMBRETES } from './Lembretes';
import type { Contato } from './ModalContato';

/** What a member chooses on the way to a booking, beside the search. */
interface Reserva {
  /** To which the list of doctors was narrowed as the next three were chosen. */
  tipoInicial?: TipoAtendimento;
  /** The key of the time. */
  horario?: string;
  /** By which the times are filtered. */
  tipo: TipoAtendimento;
  /** "presencial" or "telemedicina", where the doctor leaves it open. */
  atendimento: string;
  /** What takes the place of the member's own. */
  contato?: Partial<Contato>;
  lembretes: LembretesChoice;
}

const NO_RESERVA: Reserva = { tipo: 'PRESENCIAL', atendimento: '', lembretes: NO_LEMBRETES };

const ATENDIMENTO = { PRESENCIAL: 'presencial', TELEATENDIMENTO: 'telemedicina' };

/** Whoever narrows the list anew looks for that kind, and for a time of it. */
function asNarrowed(reserva: Reserva, tipoInicial: Agenda['tipoInicial']): Reserva {
  if (reserva.tipoInicial === tipoInicial) return reserva;
  const { tipo, atendimento } = NO_RESERVA;
  return {
    ...reserva,
    tipoInicial,
    horario: undefined,
    tipo: tipoInicial ?? tipo,
    atendimento: tipoInicial ? ATENDIMENTO[tipoInicial] : atendimento,
  };
}

const [ReservasDraft, useReservas] = createDraft<Each<Reserva>>();

export { ReservasDraft };

/** The choices with this doctor for this patient, or for the appointment that is moved. */
export function useReserva({ cartao, prestador, atendimentoId: moved, tipoInicial }: Agenda) {
  // The rest of the record, such as the next free time, changes while the member chooses.
  const { conselho, codigoConselho, ufConselho, nomePrestador } = prestador;
  const doctor = [conselho, codigoConselho, ufConselho, nomePrestador];
  const office = [prestador.codigoConsultorio, prestador.tipoIntegracaoAgenda];
  const whom = JSON.stringify([cartao.numero, ...doctor, ...office, moved]);
  const { data, put, begin } = draftFor(useReservas(), whom, NO_RESERVA);
  return {
    data: asNarrowed(data, tipoInicial),
    put: (part: Partial<Reserva>) => put((now) => ({ ...asNarrowed(now, tipoInicial), ...part })),
    begin,
  };
}
