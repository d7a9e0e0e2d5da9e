/*
 * Walks through all pages of a period, feeds them to a chart builder and hands the finished chart
 * to the loading hook.
 */
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { percorreTimeline, timeline } from '@/features/timeline';
import type { ConsultaPeriodo, Tab } from '../periodo';
import { graficoBuilder } from './grafico';

async function load(consulta: ConsultaPeriodo, tab: Tab) {
  // A new builder for each load, since it keeps sums and counts that a second run would add to.
  const { take, build } = graficoBuilder(tab, consulta);
  const outcome = await percorreTimeline(consulta, take);
  // If the walk fails, the half-filled chart is dropped and the failure returned.
  return outcome.ok ? success(build()) : outcome;
}

/** The chart of a period. */
export const useGrafico = (consulta: ConsultaPeriodo, tab: Tab) =>
  useLoad(load, [consulta, tab], { of: timeline });
