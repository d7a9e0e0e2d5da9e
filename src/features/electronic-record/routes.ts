import type { Nested } from '@/core/navigation';
import type { GraficoIndicadorRes } from './graphs/records';
import type { RegistroRes } from './results/records';
import type { MedicoQrCode } from './sharing/records';

export type ResRoutes = {
  /** A notification leads on to the sharing with doctors. */
  Res: { notification?: object } | undefined;
  ResCompartilhamentoMedico: undefined;
  ResCompartilhamentoMedicoQrCode: undefined;
  ResCompartilhamentoMedicoQrCodeAutorizador: MedicoQrCode;
  ResCompartilhamentoMedicoTokenAutorizador: undefined;
  ResResultadoExamesAtendimentosResultado: RegistroRes;
  ResResultadoExamesAtendimentosGraficoOverview: GraficoIndicadorRes;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Res: Nested<ResRoutes>;
  }
}
