import { useEffect, useRef } from 'react';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { percorreTimeline, timeline } from '@/features/timeline';
import type { ConsultaPeriodo, Tab } from '../periodo';
import { graficoBuilder } from './grafico';

/** The chart of a period. Who has gone on to another one doesn't wait for the pages of this one. */
export function useGrafico(consulta: ConsultaPeriodo, tab: Tab) {
  const latest = useRef<ConsultaPeriodo>(undefined);

  async function load(asked: ConsultaPeriodo, askedTab: Tab) {
    latest.current = asked;
    const { take, build } = graficoBuilder(askedTab, asked);
    const outcome = await percorreTimeline(asked, take, () => latest.current === asked);
    return outcome.ok ? success(build()) : outcome;
  }

  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  return useLoad(load, [consulta, tab], { of: timeline });
}
