import type { Nested } from '@/core/navigation';
import type { CartaoSearchRoutes } from '@/features/sign-in/registration';

export type MulticontratoRoutes = CartaoSearchRoutes & {
  ContratosCadastrados: undefined;
  CadastrarContrato: undefined;
  InformarOutroCPF: undefined;
};

export type ExclusaoContaRoutes = {
  ExclusaoConta: undefined;
  ExclusaoLogout: undefined;
};

/** Proof that the member receives what is sent to their phone or e-mail. */
export type ConfirmarDadosOperadoraRoutes = {
  /** With `logoutOnBackPress` the flow stands in front of the app: leaving it signs out. */
  ConfirmarDadosOperadora: { logoutOnBackPress?: boolean } | undefined;
  ConfirmarEmail: { emailMascara: string };
  ValidarToken: { tipo: 'SMS'; celularMascara: string } | { tipo: 'EMAIL'; email: string };
};

export type PerfilRoutes = {
  Perfil: undefined;
  ConfiguracoesTermos: undefined;
  ConfiguracoesConta: undefined;
  ConfiguracoesNotificacoes: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    AlterarEmail: undefined;
    AlterarSenha: undefined;
    ConfirmarDadosOperadora: Nested<ConfirmarDadosOperadoraRoutes>;
    ExclusaoConta: undefined;
    Multicontrato: Nested<MulticontratoRoutes>;
    Perfil: Nested<PerfilRoutes>;
    PermitirAcesso: undefined;
    PoliticaPrivacidade: undefined;
    RedeSocial: undefined;
  }
}
