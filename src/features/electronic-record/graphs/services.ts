/*
 * Asks the back end for the list of indicators, and, by a POST with the filter as its body, for
 * their values over a period.
 */
import { apiClient, service } from '@/core/http';
import type { FiltroGraficoRes, GraficoIndicadorRes, IndicadorRes } from './records';

const INDICADORES = 'res/app/v1/indicadores';

export const getIndicadores = service(INDICADORES, (url) => apiClient.list<IndicadorRes>(url));

export const getIndicadoresGrafico = service(
  `${INDICADORES}/historico/grafico`,
  (url, filtro: FiltroGraficoRes) =>
    apiClient.list<GraficoIndicadorRes>(url, { method: 'POST', data: filtro }),
);
