/*
 * Fetches all letters or one by id; a listed letter may lack its id, so callers must allow for
 * that.
 */
import { apiClient, service } from '@/core/http';
import type { Carta } from '@/core/util/letters';

export const getListCartaReajuste = service('/beneficiario/app/v1/cartas-reajuste', (url) =>
  apiClient.list<Carta & { id?: number }>(url),
);

export const getCartaReajuste = service(
  '/beneficiario/app/v1/cartas-reajuste/{id}',
  (url, id: number | string) => apiClient.get<Carta>({ url, vars: { id } }),
);
