import { createStack } from '@/core/navigation';
import { AgendaConfirmacao } from '../booking/AgendaConfirmacao';
import { AgendaDisponibilidade } from '../booking/AgendaDisponibilidade';
import { AgendaForm } from '../booking/AgendaForm';
import { AgendaHorarios } from '../booking/AgendaHorarios';
import { ReservasDraft } from '../booking/draft';
import { DetalheAgendaTeleatendimentoJitsi } from '../teleconsultation/DetalheAgendaTeleatendimentoJitsi';
import { AgendaMedicaLista } from './AgendaMedicaLista';
import { DetalheAgenda } from './DetalheAgenda';
import type { AgendaMedicaRoutes } from './routes';

const Stack = createStack<AgendaMedicaRoutes>();

export const AgendaMedicaStack = () => (
  <ReservasDraft empty={{}}>
    <Stack.Navigator>
      <Stack.Screen component={AgendaMedicaLista} name="AgendaMedica" />
      <Stack.Screen component={DetalheAgenda} name="AgendaDetails" />
      <Stack.Screen component={AgendaForm} name="AgendaForm" />
      <Stack.Screen component={AgendaDisponibilidade} name="AgendaDisponibilidade" />
      <Stack.Screen component={AgendaHorarios} name="AgendaHorarios" />
      <Stack.Screen component={AgendaConfirmacao} name="AgendaConfirmacao" />
      <Stack.Screen component={DetalheAgendaTeleatendimentoJitsi} name="AgendaTeleatendimento" />
    </Stack.Navigator>
  </ReservasDraft>
);
