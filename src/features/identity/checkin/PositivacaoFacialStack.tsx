import { createStack } from '@/core/navigation';
import type { CheckinRoutes } from '../routes';
import { PositivacaoFacialCheckin } from './PositivacaoFacialCheckin';
import { Positivar } from './Positivar';

const Stack = createStack<CheckinRoutes>();

export const PositivacaoFacialStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={PositivacaoFacialCheckin} name="PositivacaoFacial" />
    <Stack.Screen component={Positivar} name="IntroPositivar" />
    <Stack.Screen component={Positivar} name="Positivar" />
  </Stack.Navigator>
);
