import type { Nested } from '@/core/navigation';
import type { GraficoIndicadorRes } from './graphs/records';
import type { RegistroRes } from './results/records';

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

/** The doctor who shows a QR code. */
export type MedicoQrCode = { codMedico: number | string; nomeMedico: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    Res: Nested<ResRoutes>;
  }
}
