/*
 * Fetches one letter, with its id filled into the path's {id}.
 */
import { apiClient, service } from '@/core/http';
import type { Carta } from '@/core/util/letters';

export const getCartaPermanencia = service(
  '/beneficiario/app/v1/cartas-permanencia/{id}',
  (url, id: number | string) => apiClient.get<Carta>({ url, vars: { id } }),
);
