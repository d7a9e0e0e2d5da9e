import { createStack } from '@/core/navigation';
import { Perfil } from './overview/Perfil';
import type { PerfilRoutes } from './routes';
import { ConfiguracoesConta } from './settings/ConfiguracoesConta';
import { ConfiguracoesNotificacoes } from './settings/ConfiguracoesNotificacoes';
import { ConfiguracoesTermos } from './settings/ConfiguracoesTermos';

const Stack = createStack<PerfilRoutes>();

export const PerfilStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Perfil} name="Perfil" />
    <Stack.Screen component={ConfiguracoesTermos} name="ConfiguracoesTermos" />
    <Stack.Screen component={ConfiguracoesConta} name="ConfiguracoesConta" />
    <Stack.Screen component={ConfiguracoesNotificacoes} name="ConfiguracoesNotificacoes" />
  </Stack.Navigator>
);
