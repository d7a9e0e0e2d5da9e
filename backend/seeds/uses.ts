// What the providers billed for each card, made by rule: the same card and month give the same uses.
import { brDay, daysFrom, isoOf } from '../dates';
import { nth } from './nth';
import { listed, shareOf } from './procedures';
import { enrolled, planBegan } from './register';

/** "YYYYMM" */
export const competencia = (date: Date) => brDay(date).slice(3).split('/').reverse().join('');

/** The day that uses count from, by `world.shared`: from each new day they would move with it. */
export const countedFrom = (now: Date) => now;

const monthsFrom = (date: Date, months: number) =>
  new Date(date.getFullYear(), date.getMonth() + months, 1);

/** Of the last months none is without a use, so that a statement opens with something to read. */
const BUSY_MONTHS = 6;

/** Helena's weeks in hospital last month are billed in this one, item by item. */
const LONG_STAY = { card: '01000000000999116', entries: 2000 };

const provider = (nomePrestador: string, cnes: string, cpfCnpj: string, cidade = 'VITÓRIA') => ({
  nomePrestador,
  cnes,
  cpfCnpj,
  cidade,
});

export const CLINIC = provider('CLÍNICA SOL', '1234567', '45723174000110');
export const DOCTOR = provider('PAULO LIMA', '2345678', '27180493678', 'VILA VELHA');
const LABORATORY = provider('LABORATÓRIO LUA', '3456789', '22333444000181');
const HOSPITAL = provider('HOSPITAL AURORA', '4567890', '33444555000181');

type Provider = typeof CLINIC;

/** What the plan's table has at that code; anything else has a name and a price of its own. */
function use(servico: string, evento: string, where: Provider, most = 1, own = ['', 0] as Item) {
  const { descricao, price } = listed(evento) ?? { descricao: own[0], price: own[1] };
  return { about: { servico, evento, descricao: descricao.toUpperCase(), ...where }, price, most };
}

type Item = [descricao: string, price: number];

const VISIT = use('Consultas', '10101012', DOCTOR);
const BLOOD = use('Exames', '40304361', LABORATORY);
const VISITS = [
  use('Consultas', '10101012', CLINIC),
  VISIT,
  use('Consultas', '10101039', HOSPITAL),
];

/** Among them nothing that a new plan makes one wait for. */
const EVERYDAY = [
  ...VISITS,
  BLOOD,
  use('Exames', '40302040', LABORATORY),
  use('Exames', '40301605', LABORATORY),
  use('Exames', '40805026', CLINIC),
  use('Exames', '40901122', CLINIC),
  use('Exames', '40901203', HOSPITAL),
  use('Terapias', '50000160', CLINIC, 5),
  use('Terapias', '50000470', CLINIC, 4),
];

const supply = (evento: string, most: number, ...item: Item) =>
  use('Materiais e medicamentos', evento, HOSPITAL, most, item);

const IN_HOSPITAL = [
  use('Internações', '10102019', HOSPITAL, 1, ['Visita hospitalar', 98]),
  use('Internações', '60023040', HOSPITAL, 3, ['Taxa de bomba de infusão', 21.5]),
  use('Internações', '60033681', HOSPITAL, 1, ['Curativo incluído na diária', 0]),
  use('Exames', '40304361', HOSPITAL),
  supply('90012345', 4, 'Soro fisiológico', 6.4),
  supply('90023456', 4, 'Dipirona sódica injetável', 2.15),
  supply('70034567', 6, 'Seringa descartável com agulha e dispositivo de segurança', 1.3),
];

/** What is billed in this month begins with a visit and, two days before, a blood test. */
const LATEST = [VISIT, BLOOD];
/** Marina's third is the visit that her agenda calls finished. */
const FINISHED = {
  card: '01000000000123458',
  visit: use('Consultas', '10101012', provider('PAULO TAVARES', '5678901', '31860492703')),
};
/** How long ago each was, the latest first: on the first days of a month, in the one before. */
const DAYS_AGO = [4, 6, 12, 14, 16, 18, 20, 22, 24];

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** Whole numbers below a bound, always the same ones for the same text. */
function dice(text: string) {
  let state = [...text].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 2147483647, 7);
  return (bound: number) => {
    state = (state * 48271) % 2147483647;
    return state % bound;
  };
}

export type Use = ReturnType<typeof usesOf>[number];

/** The uses billed in a month, the latest first. */
function usesOf(card: string, monthsAgo: number, now: Date) {
  const billed = monthsFrom(now, -monthsAgo);
  const roll = dice(card + competencia(billed));
  const isStay = card === LONG_STAY.card && monthsAgo === 0;
  const month = isStay ? monthsFrom(billed, -1) : billed;
  const usual = monthsAgo < BUSY_MONTHS ? 4 + roll(6) : roll(8);
  const isNow = monthsAgo === 0 && !isStay;
  const latest = card === FINISHED.card ? [...LATEST, FINISHED.visit] : LATEST;
  const share = shareOf({ numero: card, ...enrolled(card).cartao });

  const uses = Array.from({ length: isStay ? LONG_STAY.entries : usual }, (_, index) => {
    const choice = isStay ? IN_HOSPITAL : index === 0 ? VISITS : EVERYDAY;
    const rolled = choice[roll(choice.length)] as (typeof choice)[number];
    const { about, price, most } = (isNow && latest[index]) || rolled;
    const quantidade = 1 + roll(most);
    // Several things are done on the day of a visit.
    const usualDay = isStay ? 1 + roll(28) : 2 + 5 * roll(6);
    const day = isNow
      ? daysFrom(now, -nth(DAYS_AGO, index))
      : new Date(month.getFullYear(), month.getMonth(), usualDay);
    return {
      data: brDay(day),
      quantidade,
      valorPago: cents(price * quantidade),
      // As a simulation has it.
      valorCoparticipacao: cents(cents(price * share) * quantidade),
      doc: String(100_000 + roll(900_000)),
      // Spread in front of the others, it would make each use many times slower.
      ...about,
    };
  });
  if (isNow) return uses;
  return uses.sort((a, b) => Number.parseInt(b.data, 10) - Number.parseInt(a.data, 10));
}

const monthsSince = (month: string, now: Date) =>
  12 * (now.getFullYear() - Number(month.slice(0, 4))) +
  now.getMonth() +
  1 -
  Number(month.slice(4));

/** The uses of a card that were billed from one "YYYYMM" to another, the latest first. */
export function usesBetween(card: string, first: string, last: string, now: Date) {
  const latest = Math.max(0, monthsSince(last, now));
  const earliest = Math.min(
    monthsSince(competencia(planBegan(card, now)), now),
    monthsSince(first, now),
  );
  const months = Array.from({ length: Math.max(0, earliest - latest + 1) }, (_, place) =>
    usesOf(card, latest + place, now),
  );
  // What the present month bills was used among what the month before did.
  return months.flat().sort((a, b) => isoOf(b.data).localeCompare(isoOf(a.data)));
}

/** The five before the present one, the latest first. */
export const closedSemesters = (now: Date) =>
  [1, 2, 3, 4, 5].map((back) => {
    const start = monthsFrom(now, -(now.getMonth() % 6) - 6 * back);
    return {
      numero: start.getMonth() / 6 + 1,
      ano: start.getFullYear(),
      competenciaInicial: competencia(start),
      competenciaFinal: competencia(monthsFrom(start, 5)),
    };
  });
