import { apiClient, newIn, saysNo, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { type ArquivoEnvio, newFile, postAnexo } from '@/forms/attachments/postAnexo';
import type { MensagemSolicitacao } from '../records';

type Id = number | string;

export const getHistoricoMensagens = service(
  '/autorizacao/app/v1/solicitacoes/mensagem/historico/{id}',
  (url, id: Id) => apiClient.list<MensagemSolicitacao>({ url, vars: { id } }),
);

interface NovaMensagem {
  idSolicitacaoAutorizacao: Id;
  /** The member's. */
  nome: Maybe<string>;
  mensagem: string;
  /** No photo follows. */
  envioConcluido: boolean;
}

/** The message's photos follow under the `id` of the answer. Without any, it may say just yes. */
export const enviarResposta = service(
  '/autorizacao/app/v1/solicitacoes/mensagem',
  (url, data: NovaMensagem) =>
    apiClient.post<Pick<MensagemSolicitacao, 'id'> & { ok?: boolean }>(url, {
      data,
      expects: ({ id, ok }) => (data.envioConcluido ? !saysNo(ok) : id),
      ifLost: newIn(
        () => getHistoricoMensagens(data.idSolicitacaoAutorizacao),
        ({ tipo, mensagem }) => tipo !== '1' && mensagem === data.mensagem,
      ),
    }),
);

/** The request stands beside the message's own id: only its history lists the photos. */
type Owner = Pick<MensagemSolicitacao, 'id'> & { idSolicitacao: Id };

async function getFotos({ id, idSolicitacao }: Owner) {
  const history = await getHistoricoMensagens(idSolicitacao);
  return history.ok ? success(history.data.find((each) => each.id === id)?.anexos) : history;
}

export const postUploadFotoHistoricoMensagem = service(
  '/autorizacao/app/v1/solicitacoes/mensagem/{id}/foto',
  (url, file: ArquivoEnvio, isLast: boolean, owner: Owner) =>
    postAnexo({ url, vars: { id: owner.id } }, file, isLast, {
      ifLost: newFile(() => getFotos(owner), {}),
    }),
);
