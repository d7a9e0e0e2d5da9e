import { createStack } from '@/core/navigation';
import { ResResultadoExamesAtendimentosGraficoOverview } from './graphs/ResResultadoExamesAtendimentosGraficoOverview';
import { Res } from './home/Res';
import { ResResultadoExamesAtendimentosResultado } from './results/ResResultadoExamesAtendimentosResultado';
import type { ResRoutes } from './routes';

const Stack = createStack<ResRoutes>();

export const ResStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Res} name="Res" />
    <Stack.Screen
      component={ResResultadoExamesAtendimentosResultado}
      name="ResResultadoExamesAtendimentosResultado"
    />
    <Stack.Screen
      component={ResResultadoExamesAtendimentosGraficoOverview}
      name="ResResultadoExamesAtendimentosGraficoOverview"
    />
  </Stack.Navigator>
);
