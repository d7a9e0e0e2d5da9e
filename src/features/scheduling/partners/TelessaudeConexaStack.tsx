/*
 * Joins the two pages of the urgent consultation in one stack: the choice of card, then the site
 * it leads to.
 */
import { createStack } from '@/core/navigation';
import type { ConexaRoutes } from './routes';
import { ConexaLink, TelessaudeConexa } from './TelessaudeConexa';

const Stack = createStack<ConexaRoutes>();

export const TelessaudeConexaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={TelessaudeConexa} name="TelessaudeConexa" />
    <Stack.Screen component={ConexaLink} name="ConexaLink" />
  </Stack.Navigator>
);
