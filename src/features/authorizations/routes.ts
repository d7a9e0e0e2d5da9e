import type { Received } from '@/core/maybe';
import type { Nested } from '@/core/navigation';

export type FiltroAutorizacao = Received<{
  situacao?: string;
  situacaoDescricao?: string;
  quantDias?: number;
  quantDiasDescricao?: string;
}>;

export type AutorizacaoRoutes = {
  Autorizacao: { filtro?: FiltroAutorizacao } | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Autorizacao: Nested<AutorizacaoRoutes>;
  }
}
