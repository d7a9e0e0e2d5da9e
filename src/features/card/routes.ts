import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';

export type CartaoVirtualRoutes = {
  /** Without a card, the member's own. */
  DetalhesCartaoVirtual: { cartao?: Cartao } | undefined;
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
    /** The identity check before a card's token; `screen` is where it begins. */
    CartaoVirtualTokenPositivacao: {
      screen: 'IntroPositivar' | 'IntroFotoDocumento';
      cartao: Cartao;
    };
  }
}
