import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Check } from '@/features/identity';
import type { DadosCadastro } from '@/features/requests/registration';
import type { CompartilhamentoRoutes } from './sharing/routes';

export type CartaoVirtualRoutes = {
  CartaoVirtual: undefined;
  /** `solicitar`: the cooperative has cards asked for, not simply added. */
  AdicionarCartaoVirtual: { solicitar?: boolean } | undefined;
  /** `screen` is a tab. */
  DetalhesCartaoVirtual: { cartao: Cartao } & Partial<NavigatorScreenParams<CartaoTabs>>;
};

/** Somebody else's card, seen before sign-in. */
export type VerCartaoCompartilhadoRoutes = {
  VerCartaoCompartilhado: undefined;
  /** `dataExpiracao` is ISO text. */
  CartaoCompartilhado: { cartao: Cartao; dataExpiracao: string };
};

export type CartaoTabs = {
  'Meu cartão': { cartao: Cartao };
  /** `abrirToken`: the identity check has just issued a token for this card. */
  'QRCode/Token': { cartao: Cartao; abrirToken?: Cartao };
};

export type DesbloqueioRoutes = {
  DesbloqueioCartao: undefined;
  /** `item`: the data to confirm. */
  FormularioDesbloqueioCartao: { item: DadosCadastro };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    CartaoVirtual: Nested<CartaoVirtualRoutes>;
    /** The face check before a card's token shows. */
    CartaoVirtualTokenPositivacao: Check<{ cartao: Cartao }>;
    DesbloqueioCartao: Nested<DesbloqueioRoutes>;
    /** The face check before a card is unblocked. */
    DesbloqueioPositivacao: Check<{ cartao: Pick<Cartao, 'numero'> }>;
    GerenciamentoCompartilhamento: CompartilhamentoRoutes['GerenciamentoCompartilhamento'];
  }
}
