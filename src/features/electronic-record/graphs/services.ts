import { apiClient, service } from '@/core/http';
import type { FiltroGraficoRes, GraficoIndicadorRes, IndicadorRes } from './records';

const INDICADORES = 'res/app/v1/indicadores';

export const getIndicadores = service(INDICADORES, (url) =>
  apiClient.get<IndicadorRes[]>(url, { expects: Array.isArray }),
);

export const getIndicadoresGrafico = service(
  `${INDICADORES}/historico/grafico`,
  (url, filtro: FiltroGraficoRes) =>
    apiClient.post<GraficoIndicadorRes[]>(url, {
      data: filtro,
      expects: Array.isArray,
      ifLost: 'again',
    }),
);
