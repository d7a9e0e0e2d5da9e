import type { Nested } from '@/core/navigation';
import type { LancamentoCoparticipacao } from './services';

export type ExtratoCoparticipacaoRoutes = {
  ExtratoCoparticipacao: undefined;
  DetalhesExtratoCoparticipacao: { extrato: LancamentoCoparticipacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ExtratoCoparticipacao: Nested<ExtratoCoparticipacaoRoutes>;
  }
}
