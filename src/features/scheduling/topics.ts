import { topic } from '@/core/topic';

/** Booked by members themselves. */
export const agendamentos = topic();

/** Requests for an appointment, with the answers of the doctors' offices. */
export const solicitacoesAgenda = topic();
