// A line may drop after the back end has taken something, and before its answer is here. These
// look for what was sent at `sentAt`, so that a second try doesn't make it twice.
import { instantOf } from '@/core/format';
import { success } from '@/core/http';
import type { NovaSolicitacao } from './requestBody';
import { getHistoricoMensagens, getSolicitacoesPendentes, type NovaMensagem } from './services';
import { Ordenacao } from './situacao';

/** The back end tells times in whole seconds. */
const SECOND = 1000;

/** In doubt there is none: photos under another request would be worse than a second one. */
export async function findSolicitacao(sent: NovaSolicitacao, sentAt: number) {
  const list = await getSolicitacoesPendentes({
    cartaoUsuario: sent.cartao?.numero ?? '',
    ordenacao: Ordenacao.POR_DATA,
    qtdDias: 7,
  });
  if (!list.ok) return list;

  const [found, another] = list.data
    .flatMap(({ solicitacao }) => solicitacao ?? [])
    .filter(
      ({ fotos, codigoSolicitante, automatizado, tsSituacao }) =>
        fotos?.length === 0 &&
        codigoSolicitante === sent.solicitante?.conselhoNumero &&
        automatizado === sent.automatizado &&
        instantOf(tsSituacao).getTime() > sentAt - SECOND,
    );
  // The list doesn't tell the decision as the lost answer did: the member gets the plain receipt.
  return success(found?.id && !another ? { id: found.id } : undefined);
}

export async function findMensagem({ idSolicitacaoAutorizacao, mensagem }: NovaMensagem) {
  const history = await getHistoricoMensagens(idSolicitacaoAutorizacao ?? '');
  if (!history.ok) return history;
  const last = history.data.at(-1);
  const isIt = last?.tipo !== '1' && last?.mensagem === mensagem && !last.anexos?.length;
  return success(isIt && last.id ? { id: last.id } : undefined);
}
