import type { Nested } from '@/core/navigation';
import type { AlterarEmailRoutes } from './recovery/routes';
import type { CadastroRoutes } from './registration/routes';

/** The signed-out app, as its screens see it. */
export type AuthRoutes = {
  Login: undefined;
  Cadastro: Nested<CadastroRoutes>;
  Entrar: undefined;
  EsqueciSenha: undefined;
  /** A new password for the login with this `id`, whose owner shows their face. */
  EsqueciSenhaComPositivacaoStack: { id: number };
  AlterarEmail: Nested<AlterarEmailRoutes>;
  GuiaMedico: Nested<{ GuiaMedico: object | undefined }>;
  VerCartaoCompartilhado: undefined;
};
