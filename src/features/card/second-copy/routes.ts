import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Solicitacao } from './solicitacao';

export type SegundaViaRoutes = {
  SegundaViaCartao: { solicitacaoConcluida?: boolean } | undefined;
  /** Without a card, the member's own. */
  SegundaViaCartaoForm: { cartao?: Cartao } | undefined;
  SegundaViaCartaoAceitarTermo: { solicitacao: Solicitacao };
  SegundaViaCartaoAnexos: { solicitacao: Solicitacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    SegundaViaCartao: Nested<SegundaViaRoutes>;
  }
}
