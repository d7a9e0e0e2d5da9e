import { SITE_URL } from '@/core/config';
import { formatarValor, formatDate, formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { clock } from '@/platform/clock';
import type { ProcedimentoComValor, Simulacao } from './services';

export const GUIAS_TITLE = 'SIMULAÇÃO DE GUIAS LIBERADAS';
export const OUTROS_TITLE = 'SIMULAÇÃO DE OUTROS PROCEDIMENTOS';

/** With a plain blank: the text goes into other people's apps. */
const reais = (amount: Maybe<number>) => `R$ ${formatarValor(amount)}`;

/** The screens leave out an amount of nothing. */
export const priceOf = ({ valorCoparticipacao }: ProcedimentoComValor) =>
  valorCoparticipacao ? formatReais(valorCoparticipacao) : '';

const paragraph = ({ evento, descricao, qtde, valorCoparticipacao }: ProcedimentoComValor) =>
  [
    `${evento || '-'} ${descricao ?? ''}`,
    `${qtde || ''} ${Number(qtde) > 1 ? 'exames' : 'exame'}`,
    `${reais(valorCoparticipacao)} \n\n\n`,
  ].join(' \n');

/** What goes to the share sheet. The estimate holds for the day on which it is shared. */
export function sharingOf({ eventos, valorTotal, protocolo }: Simulacao, custo: boolean) {
  const subject = `Simulação de ${custo ? 'Custo' : 'Coparticipação'}`;
  const message = [
    `Simulação de ${custo ? 'Custos' : 'Coparticipação'}: \n \n`,
    ...(eventos ?? []).map(paragraph),
    `Valor máximo a pagar: ${reais(valorTotal)}\n`,
    `Orçamento válido para a data de hoje: ${formatDate(clock.date(), 'DD/MM/YYYY')}\n`,
    protocolo ? `Protocolo: ${protocolo}\n` : '',
    SITE_URL,
  ].join('');
  return { title: subject, subject, message };
}
