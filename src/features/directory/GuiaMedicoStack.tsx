import { createStack } from '@/core/navigation';
import { GuiaMedicoDetails } from './details/GuiaMedicoDetails';
import { GuiaMedicoHomeResultado } from './map/GuiaMedicoHomeResultado';
import { GuiaMedicoReportarErroForm } from './report/GuiaMedicoReportarErroForm';
import type { GuiaMedicoRoutes } from './routes';

const Stack = createStack<GuiaMedicoRoutes>();

export const GuiaMedicoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={GuiaMedicoHomeResultado} name="GuiaMedicoHomeResultado" />
    <Stack.Screen component={GuiaMedicoDetails} name="GuiaMedicoDetails" />
    <Stack.Screen component={GuiaMedicoReportarErroForm} name="GuiaMedicoReportarErroForm" />
  </Stack.Navigator>
);
