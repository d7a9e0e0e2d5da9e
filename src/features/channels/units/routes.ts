import type { Unidade } from './records';

export type TipoUnidade = 'ATENDIMENTO' | 'LABORATORIO';

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Service units around the member. */
    UnidadeAtendimento: undefined;
    /** Laboratories around the cooperative. */
    UnidadeLaboratorio: undefined;
    UnidadeView: { unidade: Unidade; tipo: TipoUnidade };
  }
}
