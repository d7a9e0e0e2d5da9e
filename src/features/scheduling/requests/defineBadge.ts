/*
 * Chooses the colour and the words of a request's badge from its counts. byState goes through the
 * states in a fixed order, where the first match wins; defineBadge keeps that colour but, for an
 * open request, may replace the words according to the proposals.
 */
import type { Maybe } from '@/core/maybe';
import type { ListaAgenda, SolicitacaoAgenda } from './records';
import { some } from './solicitacao';

const isOpen = (request: SolicitacaoAgenda) =>
  request.temAgendamento === 0 && request.temAgendamentoAceite === 0;

/**
 * Without the null check, two missing counts would be equal and pass for a refusal by all.
 */
const allRefused = ({ qtTotal, qtRecusados }: SolicitacaoAgenda) =>
  qtTotal != null && qtTotal === qtRecusados;

function byState(request: SolicitacaoAgenda, texts: ListaAgenda) {
  if (isOpen(request) && !allRefused(request) && some(request.qtRespostaAgendamento))
    return { cor: 'green' };
  if (some(request.temAgendamento))
    return { cor: 'limeGreen', titulo: texts.txAgendaConfirmadaClinica };
  if (some(request.temAgendamentoAceite))
    return { cor: 'orange', titulo: texts.txAgendaConfirmadaBenefic };
  if (allRefused(request)) return { cor: 'red', titulo: texts.txAgendaIndisponivelClinica };
  return { cor: 'white' };
}

/** While nothing is accepted, the proposals decide the words, though not the colour. */
export function defineBadge(request: SolicitacaoAgenda, texts: ListaAgenda) {
  const { cor, titulo } = byState(request, texts);
  const badge = (text: Maybe<string>) => ({ cor, titulo: text ?? '' });

  if (!isOpen(request)) return badge(titulo);
  // With three asked, one answer and no proposal, the badge is green and says that the clinic's
  // reply is awaited.
  if (request.qtAgendamentoProposto === 0 && !allRefused(request))
    return badge(texts.txAguardoRetornoClinica);
  return badge(some(request.qtAgendamentoProposto) ? texts.txAgendaComretornoClinica : titulo);
}
