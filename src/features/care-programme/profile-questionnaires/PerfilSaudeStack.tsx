/*
 * Joins the list of questionnaires and the screen for answering one in a single stack, with
 * `PerfilSaudeRoutes` typing what each screen receives.
 */
import { createStack } from '@/core/navigation';
import { PerfilSaude } from './PerfilSaude';
import { ResponderPerfilSaude } from './ResponderPerfilSaude';
import type { PerfilSaudeRoutes } from './routes';

const Stack = createStack<PerfilSaudeRoutes>();

export const PerfilSaudeStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={PerfilSaude} name="PerfilSaude" />
    <Stack.Screen component={ResponderPerfilSaude} name="ResponderPerfilSaude" />
  </Stack.Navigator>
);
