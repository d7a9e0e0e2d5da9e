/*
 * Groups the four screens of card sharing into one stack, with the management screen declared
 * first. The tab that the stack was opened with is read here and passed on to that screen, while
 * the other three get no initial parameters.
 */
import { createStack, useParams } from '@/core/navigation';
import { GerenciamentoCompartilhamento } from './management/GerenciamentoCompartilhamento';
import type { CompartilhamentoRoutes } from './routes';
import { CompartilharCartao } from './share/CompartilharCartao';
import { FormCompartilharCartao } from './share/FormCompartilharCartao';
import { ValidarAcessoCompartilhamento } from './share/ValidarAcessoCompartilhamento';

const Stack = createStack<CompartilhamentoRoutes>();

export function GerenciamentoCompartilhamentoStack() {
  // The first screen has a route of its own, so the tab has to be handed down through
  // `initialParams`. If it is missing, undefined is passed on.
  const { tab } = useParams<CompartilhamentoRoutes, 'GerenciamentoCompartilhamento'>();
  return (
    <Stack.Navigator>
      <Stack.Screen
        component={GerenciamentoCompartilhamento}
        initialParams={{ tab }}
        name="GerenciamentoCompartilhamento"
      />
      <Stack.Screen component={ValidarAcessoCompartilhamento} name="ValidarAcesso" />
      <Stack.Screen component={CompartilharCartao} name="CompartilharCartao" />
      <Stack.Screen component={FormCompartilharCartao} name="FormCompartilharCartao" />
    </Stack.Navigator>
  );
}
