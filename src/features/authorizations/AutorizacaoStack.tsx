import { createStack } from '@/core/navigation';
import { DetalheSolicitacao } from './detail/DetalheSolicitacao';
import { AutorizacaoList } from './list/AutorizacaoList';
import { AutorizacaoPendencia } from './pending/AutorizacaoPendencia';
import { AutorizacaoPendenciaList } from './pending/AutorizacaoPendenciaList';
import type { AutorizacaoRoutes } from './routes';
import { AutorizacaoBusca } from './search/AutorizacaoBusca';

const Stack = createStack<AutorizacaoRoutes>();

export const AutorizacaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={AutorizacaoList} name="Autorizacao" />
    <Stack.Screen component={AutorizacaoPendenciaList} name="AutorizacaoPendenciaList" />
    <Stack.Screen component={AutorizacaoPendencia} name="AutorizacaoPendencia" />
    <Stack.Screen component={AutorizacaoBusca} name="AutorizacaoBusca" />
    <Stack.Screen component={DetalheSolicitacao} name="AutorizacaoDetail" />
  </Stack.Navigator>
);
