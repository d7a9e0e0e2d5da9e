/*
 * Registers the three screens of the usage statement under the names in their route map. The
 * statement leads to the other two: the details take an entry together with its card, the data
 * sheet takes only a card number.
 */
import { createStack } from '@/core/navigation';
import { DadosBeneficiario } from './DadosBeneficiario';
import { DetalhesExtratoUtilizacao } from './DetalhesExtratoUtilizacao';
import { ExtratoUtilizacao } from './ExtratoUtilizacao';
import type { ExtratoUtilizacaoRoutes } from './routes';

const Stack = createStack<ExtratoUtilizacaoRoutes>();

export const ExtratoUtilizacaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ExtratoUtilizacao} name="ExtratoUtilizacao" />
    <Stack.Screen component={DetalhesExtratoUtilizacao} name="DetalhesExtratoUtilizacao" />
    <Stack.Screen component={DadosBeneficiario} name="DadosBeneficiario" />
  </Stack.Navigator>
);
