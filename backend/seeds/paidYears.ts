// What a contract paid in the years that have ended. The declaration and the tax statement both
// count from these bills, so they agree.
import { isoDay } from '../dates';
import type { Enrolled } from './register';

/** Every contract is this old. */
const YEARS_PAID = 6;
/** Children joined later: older years don't know them. */
const YEARS_OF_A_CHILD = 3;

const YEARLY_RISE = 1.08;
const MONTH_PAID_LATE = 5;
const MONTH_WITH_DISCOUNT = 11;

export const cents = (value: number) => Math.round(value * 100) / 100;
export const sum = (values: number[]) => cents(values.reduce((total, each) => total + each, 0));

/** One of the years that have ended; the latest is one year `ago`. */
export interface PaidYear {
  year: number;
  ago: number;
}

const ageIn = (year: number, { nascimento }: Enrolled) => year - Number(nascimento.slice(0, 4));

export const coveredIn = ({ year, ago }: PaidYear, people: Enrolled[]) =>
  people.filter(
    (person) => ago >= 1 && ago <= (ageIn(year, person) < 18 ? YEARS_OF_A_CHILD : YEARS_PAID),
  );

export const monthlyFee = ({ year, ago }: PaidYear, person: Enrolled) =>
  cents((180 + 7.35 * ageIn(year, person)) / YEARLY_RISE ** (ago - 1));

/** Twelve fees, and at the end a bill for a new card, which belongs to March and to nobody. */
export function paidBills(period: PaidYear, people: Enrolled[], payer: Enrolled) {
  const { year } = period;
  const detalhamento = coveredIn(period, people).map((person) => ({
    nomeBeneficiario: person.nome.toUpperCase(),
    responsavelFinanceiro: person === payer,
    valor: monthlyFee(period, person),
    numeroCartao: person.numero,
  }));
  if (detalhamento.length === 0) return [];
  const fees = sum(detalhamento.map(({ valor }) => valor));

  const bill = (serial: number, month: number, due: number, amount: number) => {
    const day = (date: number) => isoDay(new Date(year, month, date));
    const isLate = month === MONTH_PAID_LATE;
    const acrescimo = isLate ? cents(amount * 0.023) : 0;
    const desconto = month === MONTH_WITH_DISCOUNT ? cents(amount * 0.05) : 0;
    return {
      mes: day(1).slice(0, 7),
      fatura: String(year * 1000 + serial),
      vencimento: day(due),
      pagamento: day(isLate ? due + 9 : due - (month % 4)),
      desconto,
      acrescimo,
      valor: sum([amount, acrescimo, -desconto]),
    };
  };

  return [
    ...Array.from({ length: 12 }, (_, month) => ({
      ...bill(month + 1, month, 10, fees),
      detalhamento,
    })),
    bill(13, 2, 25, 25.5),
  ];
}

const PROVIDERS = [
  { prestador: 'CLÍNICA SOL', cnpjCpf: '45723174000110', price: 180.5 },
  { prestador: 'PAULO LIMA', cnpjCpf: '11144477735', price: 320 },
  {
    prestador: 'CENTRO DE FISIOTERAPIA E REABILITAÇÃO ENSEADA',
    cnpjCpf: '19283746000188',
    price: 1140,
  },
];

/** The payer had some in every year, the others in every second. */
export const reimbursements = ({ ago }: PaidYear, isPayer: boolean) =>
  PROVIDERS.slice(0, isPayer ? 3 - ((ago - 1) % 3) : (ago - 1) % 2).map(
    ({ price, ...provider }) => ({
      ...provider,
      valorReembolso: cents(price / YEARLY_RISE ** (ago - 1)),
    }),
  );
