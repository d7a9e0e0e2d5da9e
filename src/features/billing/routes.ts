import type { Nested } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { SituacaoDebitoAutomatico } from './debit-account/services';
import type { Boleto } from './services';

/** The push that led to the bills. */
export type Notified = { notification?: PushData };

export type BoletosRoutes = {
  Boletos: Notified | undefined;
  BoletosPagos: undefined;
  DetalhesBoletos: { boleto: Boleto; boletosPagos?: boolean };
  ExtratoDetalhadoBoletos: { boleto: Boleto };
  PagarFatura: { boleto: Boleto };
  PagarQRCode: { boleto: Boleto };
  FormaPagamento: { cartao: string };
  DetalhesFormaPagamento: { situacao: SituacaoDebitoAutomatico; cartao: string };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ContaOnline: undefined;
    Boletos: Nested<BoletosRoutes> | Notified;
    DebitoAutomatico: undefined;
  }
}
