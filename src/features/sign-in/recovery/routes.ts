import type { Dia } from '@/core/format';
import type { CamposAlteracaoEmail } from './services';

/** Someone who cannot sign in proves who they are and corrects the e-mail of their login. */
export type AlterarEmailRoutes = {
  ConfirmarDados: {
    id: number;
    nascimento: Dia;
    dadosSeguranca: CamposAlteracaoEmail;
  };
  AlterarEmail: undefined;
};
