import type { DadosRecuperarEmail } from '../services';
import type { CamposAlteracaoEmail } from './services';

/** Someone who cannot sign in proves who they are and corrects the e-mail of their login. */
export type AlterarEmailRoutes = {
  ConfirmarDados: {
    id: number;
    /** "YYYY-MM-DD", as all days in these parameters. */
    nascimento: string;
    dadosSeguranca: CamposAlteracaoEmail;
  };
  AlterarEmail: { form: DadosRecuperarEmail };
};
