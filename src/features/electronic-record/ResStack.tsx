import { createStack } from '@/core/navigation';
import { ResResultadoExamesAtendimentosGraficoOverview } from './graphs/ResResultadoExamesAtendimentosGraficoOverview';
import { Res } from './home/Res';
import { ResResultadoExamesAtendimentosResultado } from './results/ResResultadoExamesAtendimentosResultado';
import type { ResRoutes } from './routes';
import { ResCompartilhamentoMedico } from './sharing/ResCompartilhamentoMedico';
import { ResCompartilhamentoMedicoQrCode } from './sharing/ResCompartilhamentoMedicoQrCode';
import { ResCompartilhamentoMedicoQrCodeAutorizador } from './sharing/ResCompartilhamentoMedicoQrCodeAutorizador';
import { ResCompartilhamentoMedicoTokenAutorizador } from './sharing/ResCompartilhamentoMedicoTokenAutorizador';

const Stack = createStack<ResRoutes>();

export const ResStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Res} name="Res" />
    <Stack.Screen component={ResCompartilhamentoMedico} name="ResCompartilhamentoMedico" />
    <Stack.Screen
      component={ResCompartilhamentoMedicoQrCode}
      name="ResCompartilhamentoMedicoQrCode"
    />
    <Stack.Screen
      component={ResCompartilhamentoMedicoQrCodeAutorizador}
      name="ResCompartilhamentoMedicoQrCodeAutorizador"
    />
    <Stack.Screen
      component={ResCompartilhamentoMedicoTokenAutorizador}
      name="ResCompartilhamentoMedicoTokenAutorizador"
    />
    <Stack.Screen
      component={ResResultadoExamesAtendimentosResultado}
      name="ResResultadoExamesAtendimentosResultado"
    />
    <Stack.Screen
      component={ResResultadoExamesAtendimentosGraficoOverview}
      name="ResResultadoExamesAtendimentosGraficoOverview"
    />
  </Stack.Navigator>
);
