import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { LancamentoUtilizacao } from './services';

export type ExtratoUtilizacaoRoutes = {
  ExtratoUtilizacao:
    | {
        /** The month shown first, "YYYYMM". */
        periodo?: Maybe<string>;
        /** One of the member's cards. A notification names it by its number. */
        cartao?: Maybe<Cartao | string>;
      }
    | undefined;
  DetalhesExtratoUtilizacao: { extrato: LancamentoUtilizacao & { usuario: Cartao } };
  DadosBeneficiario: { cartao: string };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ExtratoUtilizacao: Nested<ExtratoUtilizacaoRoutes>;
  }
}
