import { formatDate } from '@/core/format';
import { orderAsc, sort } from '@/core/util/lists';
import type { IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme';
import type { DadosAgenda, RetornoAgenda, TextosRetorno } from './records';
import { isAccepted } from './solicitacao';

interface Situacao {
  texto: keyof TextosRetorno;
  cor: string;
  /** On the button that accepts it. */
  icon?: IconName;
  /** Has no date, and cannot be accepted. */
  isRefusal?: true;
}

const SITUACOES: Record<string, Situacao> = {
  AC: { texto: 'txAgendamentoConfirmado', cor: colors.green },
  AU: { texto: 'txAguardoConfirmacaoClinica', cor: colors.orange },
  AP: { texto: 'txOfertaAgendaClinica', cor: colors.darkLimeGreen, icon: 'calendar-day' },
  AR: { texto: 'txAgendanaodisponivelClinica', cor: colors.red, isRefusal: true },
  RA: { texto: 'txOfertaSemrespostaClinica', cor: colors.red, isRefusal: true },
  RP: { texto: 'txOfertaIndisponivelClinica', cor: colors.red, isRefusal: true },
  AD: { texto: 'txAgendamentoDesconsiderado', cor: colors.red },
};

/** What is shown of an answer; nothing for a doctor who has given none. */
export function boxOf(retorno: RetornoAgenda, texts: TextosRetorno) {
  const situacao = SITUACOES[retorno.txSiglaSituacaoAtendimento ?? ''];
  if (!situacao) return undefined;
  const { texto, cor, icon, isRefusal = false } = situacao;
  const proposed = isRefusal ? undefined : retorno.dtAgendamentoProposto;
  return {
    cor,
    icon,
    isRefusal,
    titulo: texts[texto] ?? '',
    data: formatDate(proposed, 'DD/MM/YYYY'),
    hora: formatDate(proposed, 'HH:mm'),
    remanejamento: retorno.txCredenciadoAlteradoRemanejamentoAgenda,
  };
}

export type Box = NonNullable<ReturnType<typeof boxOf>>;

/** The answers to list, and whether one is accepted already. A confirmed one stands alone. */
export function retornosOf({ listAgendas }: DadosAgenda) {
  const all = sort(listAgendas, (a, b) => orderAsc(a, b, 'txNomeCooperado'));
  const confirmed = all.filter((each) => each.txSiglaSituacaoAtendimento === 'AC');
  return { retornos: confirmed.length > 0 ? confirmed : all, isLocked: all.some(isAccepted) };
}
