/*
 * Makes reimbursement requests in two ways: paid ones of past years, derived for each card from
 * the yearly figures of `paidYears`, and a handful of recent ones written out for a single member.
 * Both share one shape and take their bank details from `accountOf`. Dates are counted back from
 * `now`, so the requests don't grow old.
 */
import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import type { Cartao } from '../record';
import { ACCOUNT, bankNamed } from './banks';
import { reimbursements } from './paidYears';
import { MARINA_ID } from './people';
import { yearsInPlan } from './register';

export interface Reimbursement {
  id: string;
  protocolo: string;
  dataSolicitacao: string;
  valor: number;
  motivo: number;
  motivoDescricao: string;
  /**
   * 0 waits for attachments, 1 is under analysis, 2 granted, 3 granted in part, 4 refused.
   */
  situacao: number;
  situacaoDesc: string;
  textoStatus?: string;
  beneficiario: string;
  dadosBancarios: {
    instituicaoDesc: string;
    tipoConta: string;
    agencia: string;
    conta: string;
    nomeTitular: string;
    cpf: string;
  };
  anexos: string[];
  cartaIndeferimento?: string;
}

/**
 * `paidBack` finds its descriptions here by id, and an id that is missing gives an empty text. The
 * recent requests write theirs out, and one has the reason 0, which isn't in this list.
 */
export const reasons = [
  { id: 3, descricao: 'Consulta', categoria: 'MED' },
  { id: 4, descricao: 'Exame', categoria: 'EXA' },
  { id: 7, descricao: 'Terapia', categoria: 'TER' },
];

const MARINA = '01000000000123458';
const RUI = '01000000000678905';

function accountOf({ record: { usuario } }: Member) {
  // Takes the bank's code out of the account, as a request shows the bank's name in its place.
  const { instituicao, ...account } = ACCOUNT;
  return {
    instituicaoDesc: bankNamed(instituicao),
    tipoConta: 'CONTA_CORRENTE',
    ...account,
    nomeTitular: usuario.nome,
    cpf: usuario.cpf,
  };
}

/** What a card was paid back in earlier years: the income-tax statement names the same. */
export const paidBack = (member: Member, { numero, titular, adicional }: Cartao, now: Date) =>
  Array.from({ length: adicional ? 0 : yearsInPlan(numero) }, (_, index) => {
    // Starts at last year: with `now` in 2025, six years in the plan give 2024 down to 2019. An
    // additional card gets no years at all.
    const period = { year: now.getFullYear() - index - 1, ago: index + 1 };
    // `place` chooses the month, October before July before April, and ends the id and protocol.
    // There are three months, so a year can't hold more than three requests.
    return reimbursements(period, titular).map(
      ({ motivo, valorReembolso }, place): Reimbursement => ({
        id: `R-${period.year}${place}`,
        protocolo: `3129${period.year}${place}`,
        dataSolicitacao: `${period.year}-${['10', '07', '04'][place]}-14`,
        valor: valorReembolso,
        motivo,
        motivoDescricao: reasons.find(({ id }) => id === motivo)?.descricao ?? '',
        situacao: 2,
        situacaoDesc: 'Deferido',
        textoStatus: 'O valor foi pago.',
        beneficiario: numero,
        dadosBancarios: accountOf(member),
        anexos: ['guia.png'],
      }),
    );
  }).flat();

/** One in each situation for Marina, the newest first; nothing for others. */
export function reimbursementsOf(member: Member, now: Date): Reimbursement[] {
  if (member.id !== MARINA_ID) return [];
  const dadosBancarios = accountOf(member);
  // `more` comes last so that it can replace the usual reason, card, attachments or bank details.
  const entry = (
    id: number,
    daysAgo: number,
    valor: number,
    [situacao, situacaoDesc]: [number, string],
    more: Partial<Reimbursement> = {},
  ) => ({
    id: `R-${id}`,
    protocolo: `3129000${id}`,
    dataSolicitacao: isoDay(daysFrom(now, -daysAgo)),
    valor,
    motivo: 3,
    motivoDescricao: 'Consulta',
    situacao,
    situacaoDesc,
    beneficiario: MARINA,
    dadosBancarios,
    anexos: ['guia.png'],
    ...more,
  });

  // The entries share one `dadosBancarios`; number 43 copies it before changing the type of
  // account, or the others would change too. Its `valor` stays at the full 560, while the text
  // names four sixths of it, 373.33.
  return [
    entry(46, 0, 320, [1, 'Em análise'], { anexos: ['guia.png', 'recibo-46.pdf'] }),
    entry(45, 0, 89.9, [0, 'Aguardando anexos'], {
      motivo: 0,
      motivoDescricao: 'Vacina de viagem',
      anexos: [],
    }),
    entry(44, 1, 1234.5, [2, 'Deferido'], {
      motivo: 4,
      motivoDescricao: 'Exame',
      textoStatus: 'O valor será pago em até 10 dias.',
    }),
    entry(43, 1, 560, [3, 'Parcial'], {
      motivo: 7,
      motivoDescricao: 'Terapia',
      textoStatus: 'Quatro das seis sessões serão pagas: R$ 373,33.',
      dadosBancarios: { ...dadosBancarios, tipoConta: 'CONTA_POUPANCA' },
    }),
    entry(42, 60, 150, [4, 'Indeferido'], {
      textoStatus: 'Baixe a carta para saber o motivo.',
      cartaIndeferimento: 'carta-42.pdf',
    }),
    entry(41, 5, 280, [1, 'Em análise'], { beneficiario: RUI }),
  ];
}
