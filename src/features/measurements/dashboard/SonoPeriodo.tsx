import { useLoad } from '@/core/hooks';
import { buscaTimelineInteira, timeline } from '@/features/timeline';
import { SonoDiaGraph } from '../charts/SonoDiaGraph';
import { SonoSemanaMesGraph } from '../charts/SonoSemanaMesGraph';
import { ChartCardSono } from './ChartCardSono';
import { MedicoesPeriodo, type PeriodoProps } from './MedicoesPeriodo';

/** A night with its stages, or the nights of a week or a month. */
export function SonoPeriodo({ consulta, tab, filter }: PeriodoProps) {
  const load = useLoad(buscaTimelineInteira, [consulta], { of: timeline });
  return (
    <MedicoesPeriodo
      card={tab === 'day' && <ChartCardSono data={load.data} />}
      filter={filter}
      load={load}
    >
      {(nights) => {
        if (!nights.length) return null;
        if (tab === 'day') return <SonoDiaGraph data={nights} />;
        return <SonoSemanaMesGraph dados={nights} periodo={consulta} tab={tab} />;
      }}
    </MedicoesPeriodo>
  );
}
