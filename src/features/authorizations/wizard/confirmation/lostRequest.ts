// How a new request is found in the list of its card, when the answer to it was lost.
import { readDay } from '../../dates';
import type { ItemSolicitacao, Solicitacao } from '../../records';
import { IS_CANCELADA } from '../../situations/solicitacao';
import type { DadosNovaLiberacao } from '../record';

/** What the answer would have said, the decision included. */
export const asCreated = ({ solicitacao, autorizacao }: ItemSolicitacao): Solicitacao => ({
  ...solicitacao,
  autorizacao: autorizacao?.autorizacao,
  dadosAutorizacao: {
    situacaoAutorizacao: autorizacao?.situacao,
    situacaoAutorizacaoDesc: autorizacao?.situacaoDesc,
    validade: readDay(autorizacao?.validade)?.toISOString(),
  },
});

/**
 * In doubt it doesn't fit: photos under another record would be worse than a second one. The
 * contact says nothing: it may be corrected between two tries.
 */
export const awaitsPhotosOf =
  ({ cartao, solicitante, automatizado }: DadosNovaLiberacao) =>
  (listed: Solicitacao) =>
    listed.fotos?.length === 0 &&
    !IS_CANCELADA(listed.situacao) &&
    listed.nomeBeneficiario === cartao?.nome &&
    listed.codigoSolicitante === solicitante?.conselhoNumero &&
    listed.conselhoSolicitante === solicitante?.conselho &&
    listed.ufSolicitante === solicitante?.conselhoUf &&
    Boolean(listed.automatizado) === Boolean(automatizado) &&
    (!listed.cartaoBeneficiario || listed.cartaoBeneficiario === cartao?.numero);
