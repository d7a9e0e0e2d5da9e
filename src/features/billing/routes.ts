import type { Maybe } from '@/core/maybe';
import type { Nested } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { SituacaoDebitoAutomatico } from './debit-account/services';
import type { Boleto } from './services';

/** The push that led to the bills. */
export type Notified = { notification?: PushData };

/** The number of a contract. */
export type OfContrato = { contrato?: Maybe<string> };

export type BoletosRoutes = {
  Boletos: Notified | undefined;
  /** It comes from the pending bills of that contract. */
  BoletosPagos: OfContrato | undefined;
  DetalhesBoletos: { boleto: Boleto; boletosPagos?: boolean };
  ExtratoDetalhadoBoletos: { boleto: Boleto };
  PagarFatura: { boleto: Boleto };
  PagarQRCode: { boleto: Boleto };
  /** The contract is named where the bills beneath are of another one. */
  FormaPagamento: { cartao: string } & OfContrato;
  DetalhesFormaPagamento: { situacao: SituacaoDebitoAutomatico; cartao: string } & OfContrato;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ContaOnline: undefined;
    Boletos: Nested<BoletosRoutes> | Notified;
    DebitoAutomatico: undefined;
  }
}
