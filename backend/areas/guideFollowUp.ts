/*
 * Follows a guide after it was sent: reads its messages, prolongs its validity or cancels it. Each
 * handler first finds the guide through withRequest or withAuthorization, then works on the object
 * it got back. The refusals come before the first change, so a refused call leaves the guide as it
 * was.
 */
import { refusal } from '../answers';
import { brDay, compactDay, daysFrom, isoDay, isoOf } from '../dates';
import { moveAuthorization, nextNumber, withAuthorization, withRequest } from '../guides';
import { asMember, type Resource } from '../router';
import { CODES } from '../seeds/guideRecords';

const V1 = '/autorizacao/app/v1';

const FURTHER_DAYS = 30;

/**
 * The ampersand must go first: in the other order "<" would become "&lt;" and then "&amp;lt;".
 */
const asMarkup = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

export const guideFollowUp: Resource[] = [
  asMember(
    `GET ${V1}/solicitacoes/mensagem/historico/{id}`,
    (call) => withRequest(call, call.params.id).mensagens,
  ),

  asMember(`POST ${V1}/revalidar`, (call) => {
    const sent = call.fields<{ autorizacao: string }>();
    const { autorizacao } = withAuthorization(call, sent.autorizacao);
    if (!autorizacao.validade) throw refusal('INT-1', 'Esta guia não está autorizada.');
    const now = call.world.now();
    // The comparison is strict, so a guide whose last day is today is still prolonged. An expired
    // one only gets a message and keeps its old date.
    if (isoOf(autorizacao.validade) < isoDay(now))
      return { mensagemProrrogacao: 'Esta guia já venceu: a Corvia analisará a prorrogação.' };

    // The new term counts from today, not from the old last day: a guide with 20 days left gains
    // 10.
    autorizacao.validade = brDay(daysFrom(now, FURTHER_DAYS));
    const mensagemProtocolo = `Protocolo 6${nextNumber(call.world)}`;
    return { validade: autorizacao.validade, mensagemProtocolo };
  }),

  asMember(`POST ${V1}/autorizacoes/cancelar`, (call) => {
    const sent = call.fields<{ autorizacao: string; motivoCancelamento: string }>();
    const guide = withAuthorization(call, sent.autorizacao);
    if (!sent.motivoCancelamento) throw refusal('AUT-10', 'Informe o motivo do cancelamento.');
    // State 6 is the one that the cancellation below gives.
    if (['3', '6'].includes(guide.autorizacao.situacao))
      throw refusal('AUT-11', 'Esta guia não pode mais ser cancelada.');

    const now = call.world.now();
    moveAuthorization(guide, '6', now);
    guide.autorizacao.dataCancelamento = compactDay(now);
    guide.autorizacao.motivoCancelamento = asMarkup(sent.motivoCancelamento);
    // Each event carries a state of its own, which has to change together with that of the
    // authorization.
    for (const evento of guide.eventos)
      Object.assign(evento, { situacao: '6', situacaoDesc: CODES[6] });
    return { protocolo: `7${nextNumber(call.world)}` };
  }),
];
