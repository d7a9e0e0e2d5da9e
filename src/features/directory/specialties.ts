import { dispatch } from '@/core/store';
import { orderAsc, sort } from '@/core/util/lists';
import { getTabelaEspecialidades } from './services';
import { setEspecialidades } from './slice';

/** Renews the stored table, unseen: the list that lacks it says so, and asks again. */
export async function fetchEspecialidades() {
  const outcome = await getTabelaEspecialidades({ quiet: true });
  const table = outcome.ok ? sort(outcome.data, (a, b) => orderAsc(a, b, 'descricao')) : [];
  dispatch(setEspecialidades(table));
  return outcome;
}
