import type { Dia } from '@/core/format';
import { type Outcome, type PaginatedList, service, success } from '@/core/http';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { withMarks } from './agenda/doses';
import type { Medicamento, ReceitaMedica } from './records';
import * as samples from './samples';

/**
 * The back end keeps no medicines yet. Until it does, nothing is sent or stored: each call takes
 * its time, and answers as the back end will.
 */
async function sample<T>(answer: () => T): Promise<Outcome<T>> {
  await clock.sleep(1000);
  return success(answer());
}

const onePage = <Row>(list: Row[]): PaginatedList<Row> => ({ list, totalPages: 1 });
const withId = <Row extends object>(row: Row) => ({ ...row, id: generateUniqueKey() });

/** The doses of a day. */
export const getAgendaMedicamentos = service(
  '/zelora/app/v3/medicamentos-agendamentos',
  (_url, dia: Dia, _page: number) => sample(() => onePage(withMarks(dia, samples.doses))),
);

export const getMedicamentos = service('/zelora/app/v3/medicamentos', () =>
  sample(() => onePage(samples.medicamentos)),
);

export const createMedicamento = service(
  '/zelora/app/v3/medicamentos',
  (_url, medicamento: Medicamento) => sample(() => withId(medicamento)),
);

export const deleteMedicamento = service(
  '/zelora/app/v3/medicamentos/{medicamentoId}',
  (_url, _medicamentoId: Medicamento['id']) => sample(() => undefined),
);

export const getReceitasMedicas = service('/zelora/app/v3/medicamento-receita', () =>
  sample(() => onePage(samples.receitas)),
);

export const createReceitaMedica = service(
  '/zelora/app/v3/medicamento-receita',
  (_url, receita: ReceitaMedica) => sample(() => withId(receita)),
);

export const deleteReceitaMedica = service(
  '/zelora/app/v3/medicamento-receita/{id}',
  (_url, _id: ReceitaMedica['id']) => sample(() => undefined),
);
