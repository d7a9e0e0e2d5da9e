import { createStack } from '@/core/navigation';
import { Medicao } from './entry/Medicao';
import { MedicaoFormSono } from './goals/MedicaoFormSono';
import { MetaPassosForm } from './goals/MetaPassosForm';
import type { MedicaoRoutes } from './routes';

const Stack = createStack<MedicaoRoutes>();

export const MedicoesStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Medicao} name="Medicao" />
    <Stack.Screen component={MetaPassosForm} name="MetaPassosForm" />
    <Stack.Screen component={MedicaoFormSono} name="MedicaoFormSono" />
  </Stack.Navigator>
);
