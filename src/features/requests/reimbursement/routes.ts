import type { Nested } from '@/core/navigation';
import type { Solicitacao } from './records';

export type ReembolsoRoutes = {
  Reembolso: undefined;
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
