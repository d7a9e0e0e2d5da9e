import { createStack } from '@/core/navigation';
import { HistoricoOcorrencias } from './list/HistoricoOcorrencias';
import { OcorrenciaForm } from './OcorrenciaForm';
import type { OcorrenciaRoutes } from './routes';

const Stack = createStack<OcorrenciaRoutes>();

export const HistoricoOcorrenciasStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={HistoricoOcorrencias} name="Ocorrencias" />
    <Stack.Screen component={OcorrenciaForm} name="FormularioOcorrencia" />
  </Stack.Navigator>
);
