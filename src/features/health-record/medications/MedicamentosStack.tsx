/*
 * Joins the tabbed page and its two forms in one stack, so that a form can go back to
 * "Medicamentos" with the saved record as a parameter for the list there.
 */
import { createStack } from '@/core/navigation';
import { AddMedicacao } from './forms/AddMedicacao';
import { AddReceita } from './forms/AddReceita';
import { Medicamentos } from './Medicamentos';
import type { MedicamentosRoutes } from './routes';

const Stack = createStack<MedicamentosRoutes>();

export const MedicamentosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Medicamentos} name="Medicamentos" />
    <Stack.Screen component={AddMedicacao} name="AdicionarMedicacao" />
    <Stack.Screen component={AddReceita} name="AdicionarReceita" />
  </Stack.Navigator>
);
