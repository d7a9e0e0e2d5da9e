import { createStack } from '@/core/navigation';
import { NO_PEDIDO, PedidoDraft } from './draft';
import { Reembolso } from './Reembolso';
import type { ReembolsoRoutes } from './routes';
import { SolicitacaoReembolso } from './SolicitacaoReembolso';
import { SolicitacaoReembolsoAceite } from './SolicitacaoReembolsoAceite';
import { SolicitacaoReembolsoAnexo } from './SolicitacaoReembolsoAnexo';
import { SolicitacaoReembolsoDetails } from './SolicitacaoReembolsoDetails';

const Stack = createStack<ReembolsoRoutes>();

export const ReembolsoStack = () => (
  <PedidoDraft empty={NO_PEDIDO}>
    <Stack.Navigator>
      <Stack.Screen component={Reembolso} name="Reembolso" />
      <Stack.Screen component={SolicitacaoReembolsoAceite} name="SolicitacaoReembolsoAceite" />
      <Stack.Screen component={SolicitacaoReembolso} name="SolicitacaoReembolso" />
      <Stack.Screen component={SolicitacaoReembolsoAnexo} name="SolicitacaoReembolsoAnexo" />
      <Stack.Screen component={SolicitacaoReembolsoDetails} name="SolicitacaoReembolsoDetails" />
    </Stack.Navigator>
  </PedidoDraft>
);
