import type { Maybe } from '@/core/maybe';
import type { Nested } from '@/core/navigation';
import type { BuscaContatos } from '../contacts';
import type { Manifestacao } from './services';

export type ManifestacaoRoutes = {
  Manifestacoes: { filtro?: BuscaContatos } | undefined;
  /** `usuario` is the name on the card in whose list it stands, `beneficiario` its number. */
  DetalhesManifestacao: {
    manifestacao: Manifestacao & { usuario: string };
    beneficiario?: Maybe<string>;
  };
  FiltroManifestacoes: { filtro?: BuscaContatos };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Manifestacoes: Nested<ManifestacaoRoutes>;
  }
}
