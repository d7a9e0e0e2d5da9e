/*
 * Loads the member's indicators, then the charts of those chosen over a year, a month or a day.
 * The choice of period and of indicators lives here as state and is joined into one `filtro`,
 * which serves both as the request and as the period the charts are drawn over. A change of either
 * gives a new filter and with it a new request. The two loads have their own blocks, so each fails
 * and is retried by itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsDrawn, useLoad, useToday } from '@/core/hooks';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { space } from '@/ui/theme';
import { FiltrarPor } from '../FiltrarPor';
import { type ResTabProps, ResUltimaAtualizacao } from '../ResUltimaAtualizacao';
import { ResVazio } from '../ResVazio';
import { registro } from '../topics';
import { useResRefresh } from '../useResRefresh';
import type { PeriodoDoGrafico } from './grafico';
import { resFormatText } from './indicadores';
import { filtroDe, type PeriodoEscolhido, periodoDeHoje } from './periodo';
import { ResResultadoExamesAtendimentosGraficosGrafico } from './ResResultadoExamesAtendimentosGraficosGrafico';
import { ResResultadoExamesAtendimentosGraficosPeriodo } from './ResResultadoExamesAtendimentosGraficosPeriodo';
import type { GraficoIndicadorRes } from './records';
import { getIndicadores, getIndicadoresGrafico } from './services';

/** What exams have measured, as one chart for each indicator. */
export function ResResultadoExamesAtendimentosGraficos(props: ResTabProps) {
  // Holds just what the member has changed, laid over the defaults of today. An untouched field
  // thus follows the day when it turns, and a chosen one stays.
  const [period, setPeriod] = useState<Partial<PeriodoEscolhido>>({});
  const periodo = { ...periodoDeHoje(useToday()), ...period };
  // All of them until the member says otherwise.
  const [chosen, setChosen] = useState<string[]>();

  const indicadores = useLoad(getIndicadores, [], { of: registro });
  const options = (indicadores.data ?? []).map(({ id }) => ({
    label: resFormatText(id),
    value: id,
  }));
  // Undefined means that nothing was chosen yet and stands for all; an empty list is a choice and
  // stays empty. The load below then gets `false` instead of arguments and sends no request.
  const ids = chosen ?? options.map(({ value }) => value);
  const filtro = filtroDe(periodo, ids);
  const graficos = useLoad(getIndicadoresGrafico, ids.length > 0 && [filtro], { of: registro });
  // Without indicators there are no ids to ask charts for, so a refresh has to fetch those first;
  // the charts follow from them.
  useResRefresh(() => (indicadores.data ? graficos : indicadores).reload());

  return (
    <View style={styles.tab}>
      <ResUltimaAtualizacao {...props} />
      <ResResultadoExamesAtendimentosGraficosPeriodo
        onChange={(changed) => setPeriod((before) => ({ ...before, ...changed }))}
        value={periodo}
      />
      <FiltrarPor marcarTodos onChange={setChosen} options={options} values={ids} />
      <Load block="os indicadores" load={indicadores} skeleton={SKELETON}>
        {() =>
          ids.length === 0 && <ResVazio text="Selecione filtros para visualizar os gráficos" />
        }
      </Load>
      <Load block="os gráficos" load={graficos} skeleton={SKELETON}>
        {(data) => <Graficos graficos={data} periodo={filtro} />}
      </Load>
    </View>
  );
}

interface GraficosProps {
  graficos: GraficoIndicadorRes[];
  periodo: PeriodoDoGrafico;
}

/** As many as any screen shows at once. */
const IN_VIEW = 3;

/** Those that are in view don't wait for the others, of which there may be sixteen. */
function Graficos({ graficos, periodo }: GraficosProps) {
  // Stands before the early return because hooks must run in the same order at each render. Of
  // sixteen charts three are drawn at first, then all, as `slice(0, undefined)` cuts nothing.
  const isDrawn = useIsDrawn();
  if (graficos.length === 0) return <ResVazio text="Sem gráficos para filtros selecionados" />;
  return graficos.slice(0, isDrawn ? undefined : IN_VIEW).map((grafico, place) => (
    <ResResultadoExamesAtendimentosGraficosGrafico
      grafico={grafico}
      // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells them apart for sure
      key={place}
      periodo={periodo}
    />
  ));
}

const SKELETON = <Skeleton blocks={[{ height: 300 }, { height: 300 }, { height: 300 }]} />;

const styles = StyleSheet.create({ tab: { gap: space.m } });
