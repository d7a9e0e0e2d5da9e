import { apiClient, type Reporting, service } from '@/core/http';
import { dispatch } from '@/core/store';
import { orderAsc, sort } from '@/core/util/lists';
import type { Especialidade } from '../records';
import { setEspecialidades } from '../slice';

export type { Especialidade };

export const getTabelaEspecialidades = service(
  '/guia-medico/app/v1/guia-medico/tabela/especialidades/',
  (url, reporting?: Reporting) =>
    apiClient.get<Especialidade[]>(url, { ...reporting, expects: Array.isArray }),
);

/** Renews the stored table, unseen: the list that lacks it says so, and asks again. */
export async function fetchEspecialidades() {
  const outcome = await getTabelaEspecialidades({ quiet: true });
  const table = outcome.ok ? sort(outcome.data, (a, b) => orderAsc(a, b, 'descricao')) : [];
  dispatch(setEspecialidades(table));
  return outcome;
}
