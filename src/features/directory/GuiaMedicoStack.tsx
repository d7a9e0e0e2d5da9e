/*
 * Binds the route names of the provider guide to their screens, all in one stack navigator, from
 * the home screen through search and results to details and the error report.
 */
import { createStack } from '@/core/navigation';
import { GuiaMedicoDetails } from './details/GuiaMedicoDetails';
import { GuiaMedico } from './home/GuiaMedico';
import { GuiaMedicoHomeResultado } from './map/GuiaMedicoHomeResultado';
import { GuiaMedicoReportarErroForm } from './report/GuiaMedicoReportarErroForm';
import { GuiaMedicoBuscaResultado } from './results/GuiaMedicoBuscaResultado';
import type { GuiaMedicoRoutes } from './routes';
import { GuiaMedicoBuscaForm } from './search/GuiaMedicoBuscaForm';

/**
 * Made once, outside the component: a stack created while rendering would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createStack<GuiaMedicoRoutes>();

export const GuiaMedicoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={GuiaMedico} name="GuiaMedico" />
    <Stack.Screen component={GuiaMedicoBuscaForm} name="GuiaMedicoBuscaForm" />
    <Stack.Screen component={GuiaMedicoBuscaResultado} name="GuiaMedicoBuscaResultado" />
    <Stack.Screen component={GuiaMedicoHomeResultado} name="GuiaMedicoHomeResultado" />
    <Stack.Screen component={GuiaMedicoDetails} name="GuiaMedicoDetails" />
    <Stack.Screen component={GuiaMedicoReportarErroForm} name="GuiaMedicoReportarErroForm" />
  </Stack.Navigator>
);
