import type { Received } from '@/core/maybe';

/** A value that exams measure. */
export interface IndicadorRes {
  /** Such as "indicador_exame_hemoglobina". */
  id: string;
}

/** All of it is sent, whatever the period needs. */
export interface FiltroGraficoRes {
  /** Always empty. */
  perfilId: string;
  /** The ids of the indicators. */
  indicadores: string[];
  periodo: 'dia' | 'mes' | 'ano';
  ano: number;
  /** From 1 to 12. */
  mes: number;
  dia: number;
}

/** The values of one indicator over a period. */
export type GraficoIndicadorRes = Received<{
  descricao?: string;
  unidade?: string;
  dados?: { data?: string; valor?: number }[];
}>;
