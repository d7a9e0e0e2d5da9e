import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { IdSolicitacao, Solicitacao } from './records';

export type ReembolsoRoutes = {
  /** With `sentFor` the list turns to that card, once for each request. */
  Reembolso: { sentFor?: { id: IdSolicitacao; cartao?: Cartao } } | undefined;
  SolicitacaoReembolsoAceite: undefined;
  SolicitacaoReembolso: undefined;
  SolicitacaoReembolsoAnexo: undefined;
  SolicitacaoReembolsoDetails: { solicitacao: Solicitacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Reembolso: Nested<ReembolsoRoutes>;
  }
}
