/*
 * Shows the record in two tabs, a list and charts, which get the same props and stand in the order
 * of the options. The charts are loaded lazily, so a boundary around them alone shows a spinner
 * until their code is there.
 */
import { Boundary } from '@/ui/Boundary';
import { Loading } from '@/ui/kit/Loading';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { lazyComponent } from '@/ui/lazyComponent';
import type { ResTabProps } from '../ResUltimaAtualizacao';
import { ResResultadoExamesAtendimentosListagem } from '../results/ResResultadoExamesAtendimentosListagem';

/** Its charts are code that many never need. */
const Graficos = lazyComponent(
  () => import('../graphs/ResResultadoExamesAtendimentosGraficos'),
  'ResResultadoExamesAtendimentosGraficos',
);

export const ResResultadoExamesAtendimentos = (props: ResTabProps) => (
  <TabSwitch options={['Listagem', 'Gráficos']}>
    <ResResultadoExamesAtendimentosListagem {...props} />
    <Boundary waiting={<Loading size="large" />}>
      <Graficos {...props} />
    </Boundary>
  </TabSwitch>
);
