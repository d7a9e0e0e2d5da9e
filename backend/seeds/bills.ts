// What each contract was billed in its six years, and how it paid. The history, the declaration, the
// tax statement and the invoices all count from here.
import { brDay, daysFrom } from '../dates';
import { barcodeLine, pixCode } from '../paymentCodes';
import type { Cartao, Usuario } from '../record';
import { ACCOUNT, bankNamed } from './banks';
import { cents, isCoveredIn, monthlyFee, sum } from './paidYears';
import { cardOf, familyOf } from './register';
import { competencia, usesBetween } from './uses';

interface Line {
  descricao: string;
  complemento?: string;
  valor: number;
  competenciaUtilizacao?: string;
}

type Share = ReturnType<typeof share>;

interface Charge {
  doc: number;
  due: Date;
  beneficiarios: Share[];
}

const MARINA = '01000000000123458';

/** The states of a bill. */
export const TO_COME = '0';
const OVERDUE = '1';
const PAID = '2';

const DUE_DAY = 10;
/** By a day. */
const MONTH_PAID_LATE = 5;
const MONTH_WITH_DISCOUNT = 11;

/** Marina's account lacked some of what was due so many months ago. The next bill charges it. */
const LACKING = { age: 3, valor: 50 };

const FEE = 'Mensalidade';
/** Who may not see somebody's uses reads no more of them. */
export const USES = 'Consultas, exames e terapias';
const INTEREST = 'Juros e multa';
const DISCOUNT = 'Desconto';

const { instituicao, ...account } = ACCOUNT;
const DEBITED = { nomeInstituicao: bankNamed(instituicao), ...account };

const monthOf = (date: Date) => brDay(date).slice(3);

const share = ({ numero, nome, dependenciaDesc }: Cartao, detalhes: Line[]) => ({
  cartao: numero,
  nome,
  dependencia: dependenciaDesc,
  valorTotal: sum(detalhes.map(({ valor }) => valor)),
  detalhes,
});

/** The monthly fee, and the co-payment that the statement of two months before adds up to. */
function usualLines(card: Cartao, fee: number, due: Date, usesFrom: Date): Line[] {
  const month = competencia(new Date(due.getFullYear(), due.getMonth() - 2));
  const uses = usesBetween(card.numero, month, month, usesFrom);
  const coPayment = {
    complemento: 'Coparticipação',
    descricao: USES,
    valor: sum(uses.map(({ valorCoparticipacao }) => valorCoparticipacao)),
    competenciaUtilizacao: month,
  };
  return [{ descricao: FEE, valor: fee }, ...(uses.length ? [coPayment] : [])];
}

const amountOf = (shares: Share[], descricao: string) =>
  sum(
    shares
      .flatMap(({ detalhes }) => detalhes)
      .map((line) => (line.descricao === descricao ? line.valor : 0)),
  );

/** Paid late, a bill costs more, and December's less: each person's part says by how much. */
function asPaid(part: Share, due: Date): Share {
  const late = { descricao: INTEREST, valor: cents(part.valorTotal * 0.0203) };
  const less = { descricao: DISCOUNT, valor: -cents(amountOf([part], FEE) * 0.05) };
  const line = { [MONTH_PAID_LATE]: late, [MONTH_WITH_DISCOUNT]: less }[due.getMonth()];
  if (!line) return part;
  const valorTotal = sum([part.valorTotal, line.valor]);
  return { ...part, valorTotal, detalhes: [...part.detalhes, line] };
}

/** What was paid for these parts, and by how much it differs from what was billed. */
export const paidFor = (shares: Share[]) => ({
  acrescimo: amountOf(shares, INTEREST),
  desconto: -amountOf(shares, DISCOUNT),
  valor: sum(shares.map(({ valorTotal }) => valorTotal)),
});

const paidBy = (formaPagamento: Cartao['formaPagamento']) => ({
  debitoAutomatico: formaPagamento === 'DEBITO_CONTA',
  descontoEmFolha: formaPagamento === 'DESCONTO_FOLHA',
});

function issue(payer: Cartao, charge: Charge) {
  const { due, beneficiarios } = charge;
  return {
    ...charge,
    valor: sum(beneficiarios.map(({ valorTotal }) => valorTotal)),
    vencimento: brDay(due),
    competencia: monthOf(due),
    ...paidBy(payer.formaPagamento),
    contrato: { numero: payer.contrato, nomeTitular: payer.nome, produto: payer.plano },
  };
}

type Issued = ReturnType<typeof issue>;

/** What is taken from the wages has none. */
const codesOf = (issued: Issued) => ({
  codigoBarra: issued.descontoEmFolha ? undefined : barcodeLine(issued),
  codigoPixQrcode: issued.descontoEmFolha ? undefined : pixCode(issued),
});

const open = (issued: Issued, isOverdue: boolean) => ({
  ...issued,
  // What is overdue was not debited, and is paid by hand.
  debitoAutomatico: issued.debitoAutomatico && !isOverdue,
  situacao: isOverdue ? OVERDUE : TO_COME,
  situacaoDesc: isOverdue ? 'Vencido' : 'A vencer',
  ...codesOf(issued),
});

function settled(issued: Issued, lacking = 0) {
  const { debitoAutomatico, descontoEmFolha, due } = issued;
  const beneficiarios = issued.beneficiarios.map((part) => asPaid(part, due));
  const { valor } = paidFor(beneficiarios);
  const daysEarly = debitoAutomatico || descontoEmFolha ? 0 : 2;
  const isLate = due.getMonth() === MONTH_PAID_LATE;
  return {
    ...issued,
    beneficiarios,
    valor,
    situacao: PAID,
    situacaoDesc: lacking ? 'Pago em parte' : 'Pago',
    pagamento: brDay(daysFrom(due, isLate ? 1 : -daysEarly)),
    valorPago: sum([valor, -lacking]),
    dadosDebitoAutomatico: debitoAutomatico ? DEBITED : undefined,
  };
}

/**
 * What fell due in a year, the newest first. Of the monthly bills one is still to come; all others
 * are paid but for those that the payer's record calls overdue. Marina's last was not debited.
 */
export function seedBills(
  payer: Cartao,
  owed: Usuario['boletosInadimplentes'],
  year: number,
  now: Date,
  usesFrom: Date,
) {
  const coming = now.getMonth() + (now.getDate() > DUE_DAY ? 1 : 0);
  const dueAt = (age: number) => new Date(now.getFullYear(), coming - age, DUE_DAY);
  const isMarina = payer.numero === MARINA;
  const firstDoc = 4_699_320 + 1000 * Number(payer.contrato);
  // January's bill comes before the year, and the year's rise.
  const ago = Math.max(0, now.getFullYear() - year);
  const period = { year: now.getFullYear() - ago, ago };
  const covered = familyOf(payer)
    .filter((person) => isCoveredIn(period, person))
    .map((person) => ({ card: cardOf(person, now), fee: monthlyFee(period, person) }));
  const balance = {
    descricao: `Saldo da fatura de ${monthOf(dueAt(LACKING.age))}`,
    valor: LACKING.valor,
  };

  function monthly(age: number) {
    const due = dueAt(age);
    const late = owed.find((each) => each.competencia === monthOf(due));
    if (late) {
      const fee = share(payer, [{ descricao: FEE, valor: late.valor }]);
      return open(issue(payer, { doc: late.doc, due, beneficiarios: [fee] }), true);
    }
    const beneficiarios = covered.map(({ card, fee }) => {
      const lines = usualLines(card, fee, due, usesFrom);
      const owesRest = isMarina && age === 0 && card.numero === payer.numero;
      return share(card, owesRest ? [...lines, balance] : lines);
    });
    const issued = issue(payer, { doc: firstDoc - age, due, beneficiarios });
    if (age === 0) return open(issued, false);
    if (age === 1 && isMarina) return open(issued, true);
    return settled(issued, isMarina && age === LACKING.age ? LACKING.valor : 0);
  }

  const december = 12 * (now.getFullYear() - year) + coming - 11;
  const ages = Array.from({ length: 12 }, (_, month) => december + month);
  return covered.length > 0 ? ages.filter((age) => age >= 0).map(monthly) : [];
}

/** Somebody's part of a bill that can still change grows by a line. */
export function addLine(bill: Bill, cartao: string, line: Line) {
  const part = bill.beneficiarios.find((each) => each.cartao === cartao) ?? bill.beneficiarios[0];
  if (!part) return;
  part.detalhes.push(line);
  part.valorTotal = sum([part.valorTotal, line.valor]);
  bill.valor = sum([bill.valor, line.valor]);
  Object.assign(bill, codesOf(bill));
}

interface Payment {
  formaPagamento: Cartao['formaPagamento'];
  /** Of the month. */
  dia?: number;
}

/** A bill that can still change is paid as its contract now is, on that day unless it has passed. */
export function payAs(bill: Bill, { formaPagamento, dia }: Payment, now: Date) {
  const due = new Date(bill.due);
  if (dia) due.setDate(dia);
  if (due > now) Object.assign(bill, { due, vencimento: brDay(due) });
  Object.assign(bill, paidBy(formaPagamento));
  Object.assign(bill, codesOf(bill));
}

export type Bill = ReturnType<typeof seedBills>[number];

export const isPaid = (bill: Bill): bill is ReturnType<typeof settled> => bill.situacao === PAID;
