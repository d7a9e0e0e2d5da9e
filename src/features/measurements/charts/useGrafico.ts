import { useEffect, useRef } from 'react';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { percorreTimeline, timeline } from '@/features/timeline';
import type { ConsultaPeriodo, Tab } from '../periodo';
import { contaMedicoes } from './grafico';

/** The chart of a period. Who has gone on to another one doesn't wait for the pages of this one. */
export function useGrafico(consulta: ConsultaPeriodo, tab: Tab) {
  const latest = useRef<ConsultaPeriodo>(undefined);

  async function load(asked: ConsultaPeriodo, columns: Tab) {
    latest.current = asked;
    const { take, grafico } = contaMedicoes(columns, asked);
    const outcome = await percorreTimeline(asked, take, () => latest.current === asked);
    return outcome.ok ? success(grafico()) : outcome;
  }

  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  return useLoad(load, [consulta, tab], { of: timeline });
}
