/*
 * Binds each screen name of the measurements feature to the component that draws it. Other code
 * reaches a screen by its name, as the navigation button does with RegistrosMedicoes, so a name
 * has to change here, in the route types and at its callers together.
 */
import { createStack } from '@/core/navigation';
import { MedicoesDashboard } from './dashboard/MedicoesDashboard';
import { Medicao } from './entry/Medicao';
import { MedicaoFormSono } from './entry/MedicaoFormSono';
import { MedicaoHelp } from './entry/MedicaoHelp';
import { MetaPassosForm } from './goals/MetaPassosForm';
import { Medicoes } from './home/Medicoes';
import { MedicoesRecords } from './records/MedicoesRecords';
import type { MedicaoRoutes } from './routes';

/**
 * Created once, outside the component: a navigator made anew on each render would mount its
 * screens again and lose their state.
 */
const Stack = createStack<MedicaoRoutes>();

export const MedicoesStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Medicoes} name="Medicoes" />
    <Stack.Screen component={Medicao} name="Medicao" />
    <Stack.Screen component={MedicaoHelp} name="ComoMedir" />
    <Stack.Screen component={MedicoesDashboard} name="MedicoesDashboard" />
    <Stack.Screen component={MedicoesRecords} name="RegistrosMedicoes" />
    <Stack.Screen component={MetaPassosForm} name="MetaPassosForm" />
    <Stack.Screen component={MedicaoFormSono} name="MedicaoFormSono" />
  </Stack.Navigator>
);
