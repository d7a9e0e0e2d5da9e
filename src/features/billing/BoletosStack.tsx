/*
 * Maps the route names of the billing area to their screens in one stack navigator, typed by
 * BoletosRoutes. Boletos is listed first and is handed the notification that the stack itself was
 * opened with. Some names differ from their components, such as DetalhesBoletos for
 * DetalheBoletos, and it is the name that callers navigate to.
 */
import { createStack, useParams } from '@/core/navigation';
import { DetalhesFormaPagamento } from './debit-account/DetalhesFormaPagamento';
import { FormaPagamento } from './debit-account/FormaPagamento';
import { BoletosPagos } from './history/BoletosPagos';
import { DetalheBoletos } from './history/DetalheBoletos';
import { ExtratoDetalhado } from './invoice/ExtratoDetalhado';
import { PagarFatura } from './payment/PagarFatura';
import { PagarQRCode } from './payment/PagarQRCode';
import { Boletos } from './pending/Boletos';
import type { BoletosRoutes } from './routes';

const Stack = createStack<BoletosRoutes>();

export function BoletosStack() {
  // Read here, above the navigator, because Boletos has a route of its own and gets the value
  // through initialParams.
  const { notification } = useParams<BoletosRoutes, 'Boletos'>();
  return (
    <Stack.Navigator>
      <Stack.Screen component={Boletos} initialParams={{ notification }} name="Boletos" />
      <Stack.Screen component={BoletosPagos} name="BoletosPagos" />
      <Stack.Screen component={DetalheBoletos} name="DetalhesBoletos" />
      <Stack.Screen component={ExtratoDetalhado} name="ExtratoDetalhadoBoletos" />
      <Stack.Screen component={PagarFatura} name="PagarFatura" />
      <Stack.Screen component={PagarQRCode} name="PagarQRCode" />
      <Stack.Screen component={FormaPagamento} name="FormaPagamento" />
      <Stack.Screen component={DetalhesFormaPagamento} name="DetalhesFormaPagamento" />
    </Stack.Navigator>
  );
}
