import { brDay, daysFrom } from '../dates';
import type { Member } from '../member';
import { barcodeLine, pixCode } from '../paymentCodes';
import type { Cartao } from '../record';
import { ACCOUNT, bankNamed } from './banks';
import { MARINA_ID } from './people';
import { cardOf, enrolled } from './register';
import { competencia, usesBetween } from './uses';

interface Line {
  descricao: string;
  complemento?: string;
  valor: number;
  competenciaUtilizacao?: string;
}

const RUI = '01000000000678905';
const JOAO = '01000000000555013';

/** The states of a bill. */
export const TO_COME = '0';
const OVERDUE = '1';
export const PAID = '2';

const DUE_DAY = 10;
const MONTHS_PAID = 14;
const FEES = [612.4, 548.9, 289.7];

const { instituicao, ...account } = ACCOUNT;
const DEBITED = { nomeInstituicao: bankNamed(instituicao), ...account };

const total = (amounts: number[]) => Math.round(amounts.reduce((a, b) => a + b, 0) * 100) / 100;
const monthOf = (date: Date) => brDay(date).slice(3);

const share = ({ numero, nome, dependenciaDesc }: Cartao, detalhes: Line[]) => ({
  cartao: numero,
  nome,
  dependencia: dependenciaDesc,
  valorTotal: total(detalhes.map(({ valor }) => valor)),
  detalhes,
});

/** The monthly fee, and the co-payment that the statement of two months before adds up to. */
function usualShare(card: Cartao, fee: number, due: Date, now: Date) {
  const month = competencia(new Date(due.getFullYear(), due.getMonth() - 2));
  const uses = usesBetween(card.numero, month, month, now);
  const coPayment = {
    complemento: 'Coparticipação',
    descricao: 'Consultas, exames e terapias',
    valor: total(uses.map(({ valorCoparticipacao }) => valorCoparticipacao)),
    competenciaUtilizacao: month,
  };
  return share(card, [
    { descricao: 'Mensalidade', valor: fee },
    ...(uses.length ? [coPayment] : []),
  ]);
}

function bill(doc: number, due: Date, card: Cartao, beneficiarios: ReturnType<typeof share>[]) {
  return {
    doc,
    valor: total(beneficiarios.map(({ valorTotal }) => valorTotal)),
    vencimento: brDay(due),
    competencia: monthOf(due),
    debitoAutomatico: card.formaPagamento === 'DEBITO_CONTA',
    descontoEmFolha: card.formaPagamento === 'DESCONTO_FOLHA',
    contrato: { numero: card.contrato, nomeTitular: card.nome, produto: card.plano },
    due,
    beneficiarios,
  };
}

type Issued = ReturnType<typeof bill>;

const open = (issued: Issued, isOverdue: boolean) => ({
  ...issued,
  situacao: isOverdue ? OVERDUE : TO_COME,
  situacaoDesc: isOverdue ? 'Vencido' : 'A vencer',
  ...(!issued.descontoEmFolha && {
    codigoBarra: barcodeLine(issued),
    codigoPixQrcode: pixCode(issued),
  }),
});

const settled = (issued: Issued, lacking: number) => ({
  ...issued,
  situacao: PAID,
  situacaoDesc: lacking ? 'Pago em parte' : 'Pago',
  pagamento: brDay(daysFrom(issued.due, issued.debitoAutomatico ? 0 : -2)),
  valorPago: total([issued.valor, -lacking]),
  dadosDebitoAutomatico: issued.debitoAutomatico ? DEBITED : undefined,
});

/**
 * A bill a month, the newest first: one to come, and paid ones but for those that the member's
 * record calls overdue. Marina's cover her family; her last was not debited, and she also gets
 * those of Rui's contract.
 */
export function seedBills({ id, record: { usuario, cartoes } }: Member, now: Date) {
  const card = cartoes.find(({ numero }) => numero === usuario.cartao);
  if (!card) return [];
  const isMarina = id === MARINA_ID;
  const family = isMarina ? [RUI, JOAO].map((numero) => cardOf(enrolled(numero), now)) : [];
  const coming = now.getMonth() + (now.getDate() > DUE_DAY ? 1 : 0);

  const bills = Array.from({ length: MONTHS_PAID + 1 }, (_, age) => {
    const due = new Date(now.getFullYear(), coming - age, DUE_DAY);
    const owed = usuario.boletosInadimplentes?.find((each) => each.competencia === monthOf(due));
    if (owed) {
      const fee = share(card, [{ descricao: 'Mensalidade', valor: owed.valor }]);
      return open(bill(owed.doc, due, card, [fee]), true);
    }
    const shares = [card, ...family].map((each, place) =>
      usualShare(each, FEES[place] ?? 0, due, now),
    );
    const issued = bill(4810320 - age, due, card, shares);
    if (age === 0) return open(issued, false);
    if (age === 1 && isMarina) return open({ ...issued, debitoAutomatico: false }, true);
    return settled(issued, age === 3 && isMarina ? 50 : 0);
  });

  const [rui] = family;
  if (!rui) return bills;
  const payroll = {
    contrato: '222',
    plano: 'CORVIA FAMÍLIA',
    formaPagamento: 'DESCONTO_FOLHA',
  } as const;
  const fee = share(rui, [{ descricao: 'Mensalidade', valor: 80 }]);
  const due = new Date(now.getFullYear(), coming, DUE_DAY + 10);
  return [...bills, open(bill(5220118, due, { ...rui, ...payroll }, [fee]), false)];
}

export type Bill = ReturnType<typeof seedBills>[number];
