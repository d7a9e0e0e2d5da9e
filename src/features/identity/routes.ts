import type { Nested } from '@/core/navigation';
import type { EnderecoPositivacao } from './services';

/** The place chosen at the start goes from step to step. */
type Endereco = { endereco?: EnderecoPositivacao } | undefined;

export type CheckinRoutes = {
  /** Any new value of `refresh` loads the state again. */
  PositivacaoFacial: { refresh?: number } | undefined;
  IntroFotoDocumento: Endereco;
  SelecionarTipoDocumento: Endereco;
  FotoDocumento: Endereco;
  IntroPositivar: Endereco;
  Positivar: Endereco;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** The facial check-in for care. */
    PositivacaoFacial: Nested<CheckinRoutes>;
  }
}
