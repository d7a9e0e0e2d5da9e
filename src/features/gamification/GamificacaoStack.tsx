import { createStack } from '@/core/navigation';
import { AtualizarAvatarGamificacao } from './avatar/AtualizarAvatarGamificacao';
import { Gamificacao } from './Gamificacao';
import type { GamificacaoRoutes } from './routes';
import { TourGuide } from './tour/TourGuide';

const Stack = createStack<GamificacaoRoutes>();

export const GamificacaoStack = () => (
  <TourGuide>
    <Stack.Navigator>
      <Stack.Screen component={Gamificacao} name="Gamificacao" />
      <Stack.Screen component={AtualizarAvatarGamificacao} name="AtualizarAvatarGamificacao" />
    </Stack.Navigator>
  </TourGuide>
);
