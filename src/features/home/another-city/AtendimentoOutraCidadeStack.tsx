import { createStack } from '@/core/navigation';
import { AtendimentoMenu } from './AtendimentoMenu';
import { AtendimentoOutraCidade } from './AtendimentoOutraCidade';
import type { AtendimentoOutraCidadeRoutes } from './routes';

const Stack = createStack<AtendimentoOutraCidadeRoutes>();

export const AtendimentoOutraCidadeStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={AtendimentoOutraCidade} name="AtendimentoOutraCidade" />
    <Stack.Screen component={AtendimentoMenu} name="AtendimentoMenu" />
  </Stack.Navigator>
);
