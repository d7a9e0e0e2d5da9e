import { apiClient, service } from '@/core/http';
import type { Carta } from '@/core/util/letters';

interface CartaComPrazo extends Carta {
  /** "YYYYMMDD": the letter can be read until this day begins. */
  dataCancelamento?: string;
}

export const getCartaInadimplencia = service(
  '/beneficiario/app/v1/cartas-inadimplencia/{id}',
  (url, id: number | string) => apiClient.get<CartaComPrazo>({ url, vars: { id } }),
);
