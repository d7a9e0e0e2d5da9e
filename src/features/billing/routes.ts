import type { Nested } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { Boleto } from './services';

export type BoletosRoutes = {
  /** `notification` is the push that led here. */
  Boletos: { notification?: PushData } | undefined;
  BoletosPagos: undefined;
  DetalhesBoletos: { boleto: Boleto; boletosPagos?: boolean };
  ExtratoDetalhadoBoletos: { boleto: Boleto };
  PagarFatura: { boleto: Boleto };
  PagarQRCode: { boleto: Boleto };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Boletos: Nested<BoletosRoutes> | BoletosRoutes['Boletos'];
    ContaOnline: undefined;
  }
}
