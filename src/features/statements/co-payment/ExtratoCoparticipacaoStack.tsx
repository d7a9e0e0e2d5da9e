import { createStack } from '@/core/navigation';
import { Detalhe } from './Detalhe';
import { ExtratoCoparticipacao } from './ExtratoCoparticipacao';
import type { ExtratoCoparticipacaoRoutes } from './routes';

const Stack = createStack<ExtratoCoparticipacaoRoutes>();

export const ExtratoCoparticipacaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ExtratoCoparticipacao} name="ExtratoCoparticipacao" />
    <Stack.Screen component={Detalhe} name="DetalhesExtratoCoparticipacao" />
  </Stack.Navigator>
);
