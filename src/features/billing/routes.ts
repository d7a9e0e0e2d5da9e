import type { Nested } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { SituacaoDebitoAutomatico } from './debit-account/services';
import type { Boleto } from './services';

export type BoletosRoutes = {
  /** `contaAlterada`: another debit account was asked for since the list was last in view. */
  Boletos: { contaAlterada?: boolean } | undefined;
  BoletosPagos: undefined;
  DetalhesBoletos: { boleto: Boleto; boletosPagos?: boolean };
  ExtratoDetalhadoBoletos: { boleto: Boleto };
  PagarFatura: { boleto: Boleto };
  PagarQRCode: { boleto: Boleto };
  FormaPagamento: { cartao: string };
  DetalhesFormaPagamento: { situacao: SituacaoDebitoAutomatico; cartao: string };
};

/** The push that led to the bills. */
export type Notified = { notification?: PushData };

declare module '@/core/navigation/routes' {
  interface Routes {
    ContaOnline: undefined;
    Boletos: Nested<BoletosRoutes> | Notified;
    DebitoAutomatico: undefined;
  }
}
