import type { Maybe } from '@/core/maybe';
import type { TermoPermissao } from '@/features/profile';
import type { CompartilhadoComigo, UsuarioApp } from './services';

export type Aba = 'titular' | 'dependentes';

interface NovoCompartilhamento {
  termo?: Maybe<TermoPermissao>;
  /** The number of the card to share. */
  cartao: string;
  /** Where the member returns to. */
  tab?: Aba;
}

export type CompartilhamentoRoutes = {
  /** Each new `refresh` loads the screen anew, and it opens on `tab`. */
  GerenciamentoCompartilhamento: { refresh?: number; tab?: Aba } | undefined;
  ValidarAcesso: { item: CompartilhadoComigo };
  CompartilharCartao: NovoCompartilhamento;
  FormCompartilharCartao: NovoCompartilhamento & { usuario?: UsuarioApp; cpf: string };
};
