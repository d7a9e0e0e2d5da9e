/** A blocked account opens again with a new password. */
export type DesbloquearContaRoutes = {
  DesbloquearConta: undefined;
  ConfirmarDados: undefined;
  AlterarSenha: undefined;
};
