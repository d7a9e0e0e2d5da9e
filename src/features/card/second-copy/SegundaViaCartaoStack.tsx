/*
 * Joins the four screens of the second copy in one stack. The draft provider stands around the
 * navigator, so the screens share one draft that outlasts each step between them. The list comes
 * first, which makes it the place where popToTop ends.
 */
import { createStack } from '@/core/navigation';
import type { SegundaViaRoutes } from './routes';
import { SegundaViaCartao } from './SegundaViaCartao';
import { SegundaViaCartaoAceitarTermo } from './SegundaViaCartaoAceitarTermo';
import { SegundaViaCartaoAnexos } from './SegundaViaCartaoAnexos';
import { SegundaViaCartaoForm } from './SegundaViaCartaoForm';
import { NOTHING_ENTERED, SegundaViaDraft } from './solicitacao';

const Stack = createStack<SegundaViaRoutes>();

export const SegundaViaCartaoStack = () => (
  <SegundaViaDraft empty={NOTHING_ENTERED}>
    <Stack.Navigator>
      <Stack.Screen component={SegundaViaCartao} name="SegundaViaCartao" />
      <Stack.Screen component={SegundaViaCartaoForm} name="SegundaViaCartaoForm" />
      <Stack.Screen component={SegundaViaCartaoAceitarTermo} name="SegundaViaCartaoAceitarTermo" />
      <Stack.Screen component={SegundaViaCartaoAnexos} name="SegundaViaCartaoAnexos" />
    </Stack.Navigator>
  </SegundaViaDraft>
);
