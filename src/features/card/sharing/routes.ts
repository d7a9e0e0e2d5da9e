import type { Maybe } from '@/core/maybe';
import type { TermoPermissao } from '@/features/profile';
import type { CompartilhadoComigo, UsuarioApp } from './services';

interface NovoCompartilhamento {
  termo?: Maybe<TermoPermissao>;
  /** The number of the card to share. */
  cartao: string;
  /** Whose it is, should it leave the member's cards meanwhile. */
  nome: string;
}

export type CompartilhamentoRoutes = {
  /** It opens on `tab`, and stays on the one that the member has chosen since. */
  GerenciamentoCompartilhamento: { tab?: 'titular' | 'dependentes' } | undefined;
  ValidarAcesso: { item: CompartilhadoComigo };
  CompartilharCartao: NovoCompartilhamento;
  FormCompartilharCartao: NovoCompartilhamento & { usuario?: UsuarioApp; cpf: string };
};
