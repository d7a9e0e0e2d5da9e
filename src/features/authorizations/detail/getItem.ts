import { type Outcome, success } from '@/core/http';
import { groupItem } from '../items';
import type { ItemSolicitacao } from '../records';
import { getSolicitacao } from '../releases/services';
import { getAutorizacao } from '../services';

/** What the back end has by now of an item that a list has shown. */
async function getHalves({ solicitacao, autorizacao }: ItemSolicitacao) {
  if (solicitacao?.id && solicitacao.cartaoBeneficiario)
    return getSolicitacao(solicitacao.cartaoBeneficiario, solicitacao.id);
  if (!autorizacao?.autorizacao || !autorizacao.numeroCartao) return success(undefined);
  const found = await getAutorizacao(autorizacao.numeroCartao, autorizacao.autorizacao);
  return found.ok ? success(found.data && { solicitacao, autorizacao: found.data }) : found;
}

/** The item of a detail anew. One that isn't listed any more stays as it was opened. */
export async function getItem(opened: ItemSolicitacao): Promise<Outcome<ItemSolicitacao>> {
  const now = await getHalves(opened);
  if (!now.ok) return now;
  const { nomeBeneficiario } = opened;
  return success(now.data ? { ...groupItem(now.data), nomeBeneficiario } : opened);
}
