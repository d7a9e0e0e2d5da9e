import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';

export type SegundaViaRoutes = {
  SegundaViaCartao: undefined;
  /** Without a card, the member's own. */
  SegundaViaCartaoForm: { cartao?: Cartao } | undefined;
  SegundaViaCartaoAceitarTermo: undefined;
  SegundaViaCartaoAnexos: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    SegundaViaCartao: Nested<SegundaViaRoutes>;
  }
}
