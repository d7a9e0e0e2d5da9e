import { failure } from '@/core/http';
import { useEnding } from '@/ui/kit/ModalEncerrarCompartilhamento';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';

const refuse = async ({ idSolicitacao }: SolicitacaoCompartilhamento) =>
  idSolicitacao == null ? failure() : responderSolicitacaoCompartilhamento(idSolicitacao, false);

/** Refusing a request and withdrawing one's own are the same to the back end. */
export const useDeleteSolicitacao = () => useEnding(refuse);
