// A line may drop after the back end has taken something, and before its answer is here. These
// note what it has before the sending, so that a second try can tell whether the first arrived.
// Times can't tell that: the phone's clock may be wrong, and no record says when it was made.
import { type Outcome, type Reporting, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { clock } from '@/platform/clock';
import type { Solicitacao } from '../../records';
import {
  getHistoricoMensagens,
  getSolicitacoesPendentes,
  type NovaMensagem,
} from '../../releases/services';
import { IS_CANCELADA, Ordenacao } from '../../situations/solicitacao';
import type { NovaSolicitacao } from './requestBody';

/** The sending waits no longer for the first look. A late one can only hide what is new. */
const PATIENCE = 2000;

/** In doubt there is none: photos under another record would be worse than a second one. */
async function watch<Row extends { id?: Maybe<number | string> }>(
  list: (reporting?: Reporting) => Promise<Outcome<Row[]>>,
  fits: (row: Row) => boolean,
) {
  const firstLook = list({ quiet: true });
  await Promise.race([firstLook, clock.sleep(PATIENCE)]);

  return async () => {
    const before = await firstLook;
    if (!before.ok) return success(undefined);
    const now = await list();
    if (!now.ok) return now;

    const known = new Set(before.data.map(({ id }) => id));
    const [found, another] = now.data.filter((row) => !known.has(row.id) && fits(row));
    // A list doesn't tell a decision as the lost answer did: the member gets the plain receipt.
    return success(found?.id && !another ? { id: found.id } : undefined);
  };
}

const agrees = (listed: Maybe<string>, sent: Maybe<string>) => !listed || listed === sent;

const awaitsPhotosOf =
  ({ cartao, solicitante, automatizado, contato }: NovaSolicitacao) =>
  (listed: Solicitacao) =>
    listed.fotos?.length === 0 &&
    !IS_CANCELADA(listed.situacao) &&
    listed.nomeBeneficiario === cartao?.nome &&
    listed.codigoSolicitante === solicitante?.conselhoNumero &&
    listed.conselhoSolicitante === solicitante?.conselho &&
    listed.ufSolicitante === solicitante?.conselhoUf &&
    Boolean(listed.automatizado) === Boolean(automatizado) &&
    agrees(listed.cartaoBeneficiario, cartao?.numero) &&
    agrees(listed.celularUsuario, contato?.celular);

export const watchSolicitacao = (sent: NovaSolicitacao) =>
  watch(async (reporting) => {
    // Of any period: an old request that moves on would enter a short one as if it were new.
    const pesquisa = { cartaoUsuario: sent.cartao?.numero ?? '', ordenacao: Ordenacao.POR_DATA };
    const list = await getSolicitacoesPendentes(pesquisa, reporting);
    return list.ok ? success(list.data.flatMap(({ solicitacao }) => solicitacao ?? [])) : list;
  }, awaitsPhotosOf(sent));

export const watchMensagem = (sent: NovaMensagem) =>
  watch(
    (reporting) => getHistoricoMensagens(sent.idSolicitacaoAutorizacao ?? '', reporting),
    ({ tipo, mensagem, anexos }) => tipo !== '1' && mensagem === sent.mensagem && !anexos?.length,
  );
