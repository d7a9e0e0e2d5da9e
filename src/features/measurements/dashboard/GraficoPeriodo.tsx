import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { MedicaoChart } from '../charts/MedicaoChart';
import { useGrafico } from '../charts/useGrafico';
import type { ConsultaPeriodo, Tab } from '../periodo';
import { ChartCardFreqCardiaca, ChartCardPeso } from './ChartCard';
import { ChartCardPassos } from './ChartCardPassos';

export interface PeriodoProps {
  consulta: ConsultaPeriodo;
  tab: Tab;
  /** The fields of the period, which stand between the card and the chart. */
  filter: ReactNode;
}

/** The chart of a kind, under a card where it has one. */
export function GraficoPeriodo({ consulta, tab, filter }: PeriodoProps) {
  const load = useGrafico(consulta, tab);
  const { atributo } = consulta;
  const isPassosDia = atributo === 'passos' && tab === 'day';
  const card = { data: load.data?.latest, loading: !load.data };

  return (
    <>
      {(load.data || load.isLoading) && (
        <>
          {atributo === 'frequencia_cardiaca' && <ChartCardFreqCardiaca {...card} />}
          {atributo === 'peso' && <ChartCardPeso {...card} />}
          {isPassosDia && <ChartCardPassos total={load.data && (load.data.lines[0]?.sum ?? 0)} />}
        </>
      )}
      {filter}
      <Load block="as medições" load={load} skeleton={<Waiting />}>
        {(grafico) =>
          grafico.count ? (
            <MedicaoChart
              atribute={atributo}
              grafico={grafico}
              showMedia={!isPassosDia}
              tab={tab}
            />
          ) : (
            <SemMedicoes />
          )
        }
      </Load>
    </>
  );
}

const NONE = 'O período selecionado não tem informação cadastrada.';

export const SemMedicoes = ({ text = NONE }: { text?: string }) => (
  <Text color={colors.grayLight} look="detail" style={styles.none}>
    {text}
  </Text>
);

/** As high as a chart, so that nothing moves when it comes. */
export const Waiting = () => <Loading size="large" style={styles.waiting} />;

const styles = StyleSheet.create({
  none: { paddingVertical: space.l, textAlign: 'center' },
  waiting: { height: 280 },
});
