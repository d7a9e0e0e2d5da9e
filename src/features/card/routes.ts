import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';

export type CartaoVirtualRoutes = {
  /** Without a card, the member's own; `screen` is a tab. */
  DetalhesCartaoVirtual:
    | ({ cartao?: Cartao } & Partial<NavigatorScreenParams<CartaoTabs>>)
    | undefined;
};

export type CartaoTabs = {
  'Meu cartão': { cartao: Cartao };
  /** `abrirToken`: the identity check has just issued a token for this card. */
  'QRCode/Token': { cartao: Cartao; abrirToken?: Cartao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    CartaoVirtual: Nested<CartaoVirtualRoutes>;
    DesbloqueioCartao: undefined;
    GerenciamentoCompartilhamento:
      | { refresh?: number; tab?: 'titular' | 'dependentes' }
      | undefined;
  }
}
