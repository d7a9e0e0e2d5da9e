/*
 * Joins the three steps of looking up exam results: the filter passes a card and a filter to the
 * list, which passes them on with one exam to the detail.
 */
import { createStack } from '@/core/navigation';
import { DetalheResultadoExames } from './DetalheResultadoExames';
import { FiltroResultadoExames } from './FiltroResultadoExames';
import { ListaResultadoExames } from './ListaResultadoExames';
import type { ResultadoExamesRoutes } from './routes';

const Stack = createStack<ResultadoExamesRoutes>();

/**
 * The names must match those used when navigating.
 */
export const ResultadoExamesStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={FiltroResultadoExames} name="FiltroResultadoExames" />
    <Stack.Screen component={ListaResultadoExames} name="ListaResultadoExames" />
    <Stack.Screen component={DetalheResultadoExames} name="DetalhesResultadoExame" />
  </Stack.Navigator>
);
