import { createStack } from '@/core/navigation';
import { Avaliar } from './Avaliar';
import { DetalhesNotificacaoUsoPlano } from './DetalhesNotificacaoUsoPlano';
import { NotificacaoUsoPlano } from './NotificacaoUsoPlano';
import { NotificacaoUsoPlanoProvider } from './NotificacaoUsoPlanoProvider';
import type { UsoPlanoRoutes } from './routes';

const Stack = createStack<UsoPlanoRoutes>();

export const HistoricoUsoPlanoStack = () => (
  <NotificacaoUsoPlanoProvider>
    <Stack.Navigator>
      <Stack.Screen component={NotificacaoUsoPlano} name="NotificacaoUsoPlano" />
      <Stack.Screen component={DetalhesNotificacaoUsoPlano} name="DetalhesNotificacaoUsoPlano" />
      <Stack.Screen component={Avaliar} name="Avaliar" />
    </Stack.Navigator>
  </NotificacaoUsoPlanoProvider>
);
