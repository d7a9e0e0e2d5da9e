import type { Dia } from '@/core/format';
import { getState } from '@/core/store';
import type { AgendamentoMedicamento, SituacaoAgendamentoMedicamento } from '../records';

/** What members said of their doses. Only this phone knows it, until the app is closed. */
const marks = new Map<string, SituacaoAgendamentoMedicamento>();

const keyOf = (dia: Dia, { id }: AgendamentoMedicamento) =>
  JSON.stringify([getState().beneficiario.usuario?.id, dia, id]);

/** The member took that day's dose, or forgot it. */
export const mark = (dia: Dia, dose: AgendamentoMedicamento, wasTaken: boolean) =>
  void marks.set(keyOf(dia, dose), wasTaken ? 'CONFIRMADO' : 'IGNORADO');

export const withMarks = (dia: Dia, doses: AgendamentoMedicamento[]) =>
  doses.map((dose) => ({ ...dose, situacao: marks.get(keyOf(dia, dose)) ?? dose.situacao }));

/** "13:10" */
export const timeOf = ({ dataHoraInicio }: AgendamentoMedicamento) => dataHoraInicio?.slice(0, 5);
