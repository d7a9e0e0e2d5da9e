import type { Maybe } from '@/core/maybe';
import { useCartaoUsuario, useUsuario } from '@/core/slices';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { useSending } from '@/forms/attachments/useSending';
import { guias } from '../topics';
import { enviarResposta, postUploadFotoHistoricoMensagem } from './services';

/** Sends the member's words about a request, and then their files. */
export function useSendMensagem(idSolicitacao: Maybe<number | string>, done: () => void) {
  const usuario = useUsuario();
  const cartao = useCartaoUsuario();
  // A login may have no name of its own.
  const nome = usuario?.nome || cartao?.nome;
  const { send, ...sending } = useSending({
    changes: guias,
    create: enviarResposta,
    upload: (file, isLast, { id }) =>
      postUploadFotoHistoricoMensagem(file, isLast, { id, idSolicitacao: idSolicitacao ?? '' }),
    marksLast: true,
    unseen: 'Sua mensagem foi enviada para a Corvia.',
    done,
  });

  function sendMessage(mensagem: string, files: ArquivoAnexo[] = []) {
    if (!idSolicitacao) return;
    const envioConcluido = files.length === 0;
    const message = { idSolicitacaoAutorizacao: idSolicitacao, nome, mensagem, envioConcluido };
    void send(message, files);
  }

  return { ...sending, send: sendMessage };
}
