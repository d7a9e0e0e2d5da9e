/*
 * Builds the navigation stack of the simulations and exports it through two entries that share the
 * same four screens. The entries differ only in the initial params of the first screen: one gives
 * none, the other gives `custo: true`.
 */
import { createStack } from '@/core/navigation';
import { DetalhesSimulacao } from './DetalhesSimulacao';
import { GuiasLiberadas } from './GuiasLiberadas';
import { OutrosProcedimentos } from './OutrosProcedimentos';
import type { SimulacaoRoutes } from './routes';
import { SimularCoparticipacao } from './SimularCoparticipacao';

const Stack = createStack<SimulacaoRoutes>();

/**
 * Only the first screen receives `params`. Left out, they stay undefined, which is how the copay
 * entry opens it.
 */
const SimulacaoStack = ({ params }: { params?: SimulacaoRoutes['SimularCoparticipacao'] }) => (
  <Stack.Navigator>
    <Stack.Screen
      component={SimularCoparticipacao}
      initialParams={params}
      name="SimularCoparticipacao"
    />
    <Stack.Screen component={GuiasLiberadas} name="GuiasLiberadasSimularCoparticipacao" />
    <Stack.Screen component={OutrosProcedimentos} name="OutrosProcedimentosSimularCoparticipacao" />
    <Stack.Screen component={DetalhesSimulacao} name="DetalhesSimulacao" />
  </Stack.Navigator>
);

export const SimularCoparticipacaoStack = () => <SimulacaoStack />;

export const SimularCustosStack = () => <SimulacaoStack params={{ custo: true }} />;
