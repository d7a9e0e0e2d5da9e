import { createStack } from '@/core/navigation';
import type { NoticiaRoutes } from '../routes';
import { DetalhesNoticia } from './DetalhesNoticia';
import { Noticias } from './Noticias';

const Stack = createStack<NoticiaRoutes>();

export const NoticiaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Noticias} name="Noticias" />
    <Stack.Screen component={DetalhesNoticia} name="DetalhesNoticia" />
  </Stack.Navigator>
);
