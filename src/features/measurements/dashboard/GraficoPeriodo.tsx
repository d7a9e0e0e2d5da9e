import { MedicaoChart } from '../charts/MedicaoChart';
import { useGrafico } from '../charts/useGrafico';
import { ChartCardFreqCardiaca, ChartCardPeso } from './ChartCard';
import { MedicoesPeriodo, type PeriodoProps } from './MedicoesPeriodo';

/** The chart of a kind, under a card where it has one. */
export function GraficoPeriodo({ consulta, tab, filter }: PeriodoProps) {
  const load = useGrafico(consulta, tab);
  const { atributo } = consulta;
  const latest = { data: load.data?.latest, loading: !load.data };

  return (
    <MedicoesPeriodo
      card={
        <>
          {atributo === 'frequencia_cardiaca' && <ChartCardFreqCardiaca {...latest} />}
          {atributo === 'peso' && <ChartCardPeso {...latest} />}
        </>
      }
      filter={filter}
      load={load}
    >
      {(grafico) =>
        grafico.count ? <MedicaoChart atribute={atributo} grafico={grafico} tab={tab} /> : null
      }
    </MedicoesPeriodo>
  );
}
