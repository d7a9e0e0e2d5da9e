import type { Nested } from '@/core/navigation';

/** The signed-out app, as its screens see it. */
export type AuthRoutes = {
  Login: undefined;
  Cadastro: Nested<{ CPF: { cpf?: string } | undefined }>;
  Entrar: undefined;
  EsqueciSenha: undefined;
  GuiaMedico: Nested<{ GuiaMedico: object | undefined }>;
  VerCartaoCompartilhado: undefined;
};
