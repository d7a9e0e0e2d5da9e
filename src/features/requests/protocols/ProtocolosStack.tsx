import { createStack } from '@/core/navigation';
import { DetalhesProtocolo } from './DetalhesProtocolo';
import { DetalhesProtocoloOuvidoria } from './DetalhesProtocoloOuvidoria';
import { FiltroBuscarProtocolos } from './FiltroBuscarProtocolos';
import { Protocolos } from './Protocolos';
import type { ProtocoloRoutes } from './routes';

const Stack = createStack<ProtocoloRoutes>();

export const ProtocolosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Protocolos} name="Protocolos" />
    <Stack.Screen component={DetalhesProtocolo} name="DetalhesProtocolo" />
    <Stack.Screen component={DetalhesProtocoloOuvidoria} name="EnviarProtocoloOuvidoria" />
    <Stack.Screen component={FiltroBuscarProtocolos} name="FiltroBuscarProtocolos" />
  </Stack.Navigator>
);
