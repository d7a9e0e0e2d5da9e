/*
 * Joins the list, the form and the page about the phone's own contacts into one stack. The list is
 * declared first, and it is where popToTop in the form leads after a removal.
 */
import { createStack } from '@/core/navigation';
import { ContatosEmergenciaForm } from './ContatosEmergenciaForm';
import { ContatosEmergenciaPerfil } from './ContatosEmergenciaPerfil';
import { ListarContatosPessoais } from './ListarContatosPessoais';
import type { ContatosEmergenciaRoutes } from './routes';

const Stack = createStack<ContatosEmergenciaRoutes>();

export const ContatosEmergenciaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ContatosEmergenciaPerfil} name="ContatosEmergenciaPerfil" />
    <Stack.Screen component={ContatosEmergenciaForm} name="ContatosEmergenciaForm" />
    <Stack.Screen component={ListarContatosPessoais} name="ListarContatosPessoais" />
  </Stack.Navigator>
);
