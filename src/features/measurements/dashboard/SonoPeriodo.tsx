import { useLoad } from '@/core/hooks';
import { buscaTimelineInteira, timeline } from '@/features/timeline';
import { Load } from '@/ui/kit/Load';
import { SonoDiaGraph } from '../charts/SonoDiaGraph';
import { SonoSemanaMesGraph } from '../charts/SonoSemanaMesGraph';
import { ChartCardSono } from './ChartCardSono';
import { type PeriodoProps, SemMedicoes, Waiting } from './GraficoPeriodo';

/** A night with its stages, or the nights of a week or a month. */
export function SonoPeriodo({ consulta, tab, filter }: PeriodoProps) {
  const load = useLoad(buscaTimelineInteira, [consulta], { of: timeline });
  return (
    <>
      {tab === 'day' && (load.data || load.isLoading) && <ChartCardSono data={load.data} />}
      {filter}
      <Load block="as medições" load={load} skeleton={<Waiting />}>
        {(nights) => {
          if (!nights.length) return <SemMedicoes />;
          if (tab === 'day') return <SonoDiaGraph data={nights} />;
          return <SonoSemanaMesGraph dados={nights} periodo={consulta} tab={tab} />;
        }}
      </Load>
    </>
  );
}
