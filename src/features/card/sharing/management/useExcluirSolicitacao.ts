import { failure } from '@/core/http';
import { recarregar } from '../changes';
import { useEncerrar } from '../components/ModalEncerrarCompartilhamento';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';

const excluir = async ({ idSolicitacao }: SolicitacaoCompartilhamento) =>
  idSolicitacao == null ? failure() : responderSolicitacaoCompartilhamento(idSolicitacao, false);

/** Refusing a request and withdrawing one's own are the same to the back end. */
export const useExcluirSolicitacao = () => useEncerrar(excluir, { onEnded: recarregar });
