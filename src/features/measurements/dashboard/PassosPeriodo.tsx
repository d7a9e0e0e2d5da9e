import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { buscaTimelineInteira, timeline } from '@/features/timeline';
import { graficoBuilder } from '../charts/grafico';
import { MedicaoChart } from '../charts/MedicaoChart';
import { passosDe, passosPorDia } from '../passos';
import type { ConsultaPeriodo, Tab } from '../periodo';
import { ChartCardPassos } from './ChartCardPassos';
import { MedicoesPeriodo, type PeriodoProps } from './MedicoesPeriodo';

async function carregarPassos(consulta: ConsultaPeriodo, tab: Tab) {
  const outcome = await buscaTimelineInteira(consulta);
  if (!outcome.ok) return outcome;
  const { take, build } = graficoBuilder(tab, consulta);
  take(tab === 'day' ? outcome.data : passosPorDia(outcome.data));
  return success({ total: passosDe(outcome.data), grafico: build() });
}

/** The steps of a day as they were counted, or of each day of a week or a month. */
export function PassosPeriodo({ consulta, tab, filter }: PeriodoProps) {
  const load = useLoad(carregarPassos, [consulta, tab], { of: timeline });
  const isDia = tab === 'day';
  return (
    <MedicoesPeriodo
      card={isDia && <ChartCardPassos total={load.data?.total} />}
      filter={filter}
      load={load}
    >
      {({ grafico }) =>
        grafico.count ? (
          <MedicaoChart atribute="passos" grafico={grafico} showMedia={!isDia} tab={tab} />
        ) : null
      }
    </MedicoesPeriodo>
  );
}
