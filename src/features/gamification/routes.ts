import type { Nested } from '@/core/navigation';

export type GamificacaoRoutes = {
  Gamificacao: undefined;
  AtualizarAvatarGamificacao: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Gamificacao: Nested<GamificacaoRoutes>;
  }
}
