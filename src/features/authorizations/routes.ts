import type { Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Autorizacao, ItemSolicitacao, PendenciaAutorizacao } from './records';

/** A search. The descriptions say in words what was chosen. */
export type FiltroAutorizacao = Received<{
  protocolo?: string;
  numero?: string;
  situacao?: number | string;
  situacaoDescricao?: string;
  quantDias?: number;
  quantDiasDescricao?: string;
}>;

/** What an opened push notification tells of its authorization. */
export type NotificacaoAutorizacao = Received<{
  autorizacao?: string | { autorizacao?: number | string };
}>;

export type AutorizacaoRoutes = {
  /** `update`: a time; each new one loads the list anew. */
  Autorizacao:
    | { filtro?: FiltroAutorizacao; update?: number; notification?: NotificacaoAutorizacao }
    | undefined;
  AutorizacaoBusca: { filtro?: FiltroAutorizacao } | undefined;
  AutorizacaoDetail: { item: ItemSolicitacao; update?: number };
  AutorizacaoPendenciaList: { autorizacao: Autorizacao; cartao?: Cartao };
  AutorizacaoPendencia: { autorizacao: Autorizacao; pendencia: PendenciaAutorizacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Autorizacao: Nested<AutorizacaoRoutes>;
  }
}
