import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { ConfigSegundaVia } from './services';

/** What may be chosen from, as the screen before has shown it. */
interface Offered {
  config: ConfigSegundaVia;
}

export type SegundaViaRoutes = {
  SegundaViaCartao: undefined;
  /** Without a card, the member's own. */
  SegundaViaCartaoForm: { cartao?: Cartao } | undefined;
  SegundaViaCartaoAceitarTermo: Offered;
  SegundaViaCartaoAnexos: Offered;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    SegundaViaCartao: Nested<SegundaViaRoutes>;
  }
}
