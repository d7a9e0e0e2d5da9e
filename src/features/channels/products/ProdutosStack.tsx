/*
 * Joins the list of products and the page of one product in a stack, with names that match the
 * keys of ProdutosRoutes.
 */
import { createStack } from '@/core/navigation';
import { DetalhesProduto } from './DetalhesProduto';
import { Produtos } from './Produtos';
import type { ProdutosRoutes } from './routes';

const Stack = createStack<ProdutosRoutes>();

export const ProdutosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Produtos} name="Produtos" />
    <Stack.Screen component={DetalhesProduto} name="DetalhesProduto" />
  </Stack.Navigator>
);
