/*
 * Joins the pages for requesting an appointment: list, form, choice of doctors and details. The
 * draft wraps the navigator rather than one screen, so the pages share it and it outlives moves
 * between them; it starts as an empty object.
 */
import { createStack } from '@/core/navigation';
import { AgendaDetails } from './AgendaDetails';
import { AgendaOnline } from './AgendaOnline';
import { PedidosDraft } from './draft';
import type { AgendaOnlineRoutes } from './routes';
import { SolicitarAgendaForm } from './SolicitarAgendaForm';
import { SolicitarAgendaSelecao } from './SolicitarAgendaSelecao';

const Stack = createStack<AgendaOnlineRoutes>();

export const AgendaOnlineStack = () => (
  <PedidosDraft empty={{}}>
    <Stack.Navigator>
      <Stack.Screen component={AgendaOnline} name="AgendaOnline" />
      <Stack.Screen component={SolicitarAgendaForm} name="SolicitarAgendaForm" />
      <Stack.Screen component={SolicitarAgendaSelecao} name="SolicitarAgendaSelecao" />
      <Stack.Screen component={AgendaDetails} name="AgendaDetails" />
    </Stack.Navigator>
  </PedidosDraft>
);
