import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { GuiaLiberada, Simulacao } from './services';

/** Handed from screen to screen. `custo`: the plan charges whole costs, not a share of them. */
interface Simulado {
  user: Cartao;
  custo: boolean;
}

export type SimulacaoRoutes = {
  SimularCoparticipacao: { custo?: boolean } | undefined;
  GuiasLiberadasSimularCoparticipacao: Simulado;
  OutrosProcedimentosSimularCoparticipacao: Simulado;
  /** A guide that is still to be simulated, or a finished simulation. */
  DetalhesSimulacao: Simulado & { guia?: GuiaLiberada; detalhe?: Simulacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    SimularCoparticipacao: Nested<SimulacaoRoutes>;
    SimularCustos: Nested<SimulacaoRoutes>;
  }
}
