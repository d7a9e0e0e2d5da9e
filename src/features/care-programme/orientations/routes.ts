/*
 * Types the two screens of the orientations: the list opens with or without a notification, while
 * the details need the whole orientation, not its id.
 */
import type { Nested } from '@/core/navigation';
import type { Notified } from '../useNotified';
import type { OrientacaoSaude } from './services';

export type OrientacaoRoutes = {
  /** A notification names an orientation by its `idAplicacaoConteudo`. */
  Orientacoes: { notification?: Notified } | undefined;
  DetalhesOrientacao: { orientacao: OrientacaoSaude };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Orientacoes: Nested<OrientacaoRoutes>;
  }
}
