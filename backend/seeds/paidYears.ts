// What a plan costs each year, and whom it covers.
import { type Enrolled, yearsInPlan } from './register';
import { CLINIC, DOCTOR } from './uses';

/** By how many per cent the fees rose this year, last year, and so on. Letters tell of the first. */
export const RISES = [6.06, 6.91, 9.63];
const EARLIER_RISE = 8;

export const cents = (value: number) => Math.round(value * 100) / 100;
export const sum = (values: number[]) => cents(values.reduce((total, each) => total + each, 0));

/** A year of a contract. */
export interface PaidYear {
  year: number;
  /** 0 for the present one. */
  ago: number;
}

const ageIn = (year: number, { nascimento }: Enrolled) => year - Number(nascimento.slice(0, 4));

export const isCoveredIn = ({ ago }: PaidYear, { numero }: Enrolled) =>
  ago >= 0 && ago <= yearsInPlan(numero);

/** By one's age today, without the rises that came later. */
export const monthlyFee = ({ year, ago }: PaidYear, person: Enrolled) =>
  cents(
    Array.from({ length: ago }, (_, later) => 1 + (RISES[later] ?? EARLIER_RISE) / 100).reduce(
      (fee, rise) => fee / rise,
      180 + 7.35 * ageIn(year + ago, person),
    ),
  );

const PROVIDERS = [
  { prestador: CLINIC.nomePrestador, cnpjCpf: CLINIC.cpfCnpj, motivo: 4, price: 180.5 },
  { prestador: DOCTOR.nomePrestador, cnpjCpf: DOCTOR.cpfCnpj, motivo: 3, price: 320 },
  {
    prestador: 'CENTRO DE FISIOTERAPIA E REABILITAÇÃO ENSEADA',
    cnpjCpf: '19283746000188',
    motivo: 7,
    price: 1140,
  },
];

/** The payer had some in every year, the others in every second. */
export const reimbursements = ({ ago }: PaidYear, isPayer: boolean) =>
  PROVIDERS.slice(0, isPayer ? 3 - ((ago - 1) % 3) : (ago - 1) % 2).map(
    ({ price, ...provider }) => ({
      ...provider,
      valorReembolso: cents(price / 1.08 ** (ago - 1)),
    }),
  );
