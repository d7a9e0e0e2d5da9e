// What the providers billed for each card, made by rule: the same card and month give the same uses.
import { brDay } from '../dates';

/** "YYYYMM" */
export const competencia = (date: Date) => brDay(date).slice(3).split('/').reverse().join('');

const monthsFrom = (date: Date, months: number) =>
  new Date(date.getFullYear(), date.getMonth() + months, 1);

const MONTHS_KEPT = 72;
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

const CLINIC = provider('CLÍNICA SOL', '1234567', '11222333000181');
const DOCTOR = provider('PAULO LIMA', '2345678', '39053344705', 'VILA VELHA');
const LABORATORY = provider('LABORATÓRIO LUA', '3456789', '22333444000181');
const HOSPITAL = provider('HOSPITAL AURORA', '4567890', '33444555000181');

type Provider = typeof CLINIC;

/** `price` is in cents; `share` is the part of it that the member pays. */
const kind =
  (servico: string, share: number) =>
  (evento: string, descricao: string, price: number, where: Provider, most = 1) => ({
    about: { servico, evento, descricao, ...where },
    price,
    share,
    most,
  });

const visit = kind('Consultas', 0.3);
const exam = kind('Exames', 0.2);
const therapy = kind('Terapias', 0.25);
const stay = kind('Internações', 0);
const supply = kind('Materiais e medicamentos', 0);

const VISITS = [
  visit('10101012', 'CONSULTA EM CONSULTÓRIO', 12000, CLINIC),
  visit('10101012', 'CONSULTA EM CONSULTÓRIO', 13500, DOCTOR),
  visit('10101039', 'CONSULTA EM PRONTO SOCORRO', 16800, HOSPITAL),
];

const EVERYDAY = [
  ...VISITS,
  exam('40304361', 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS', 1850, LABORATORY),
  exam('40302040', 'GLICOSE', 790, LABORATORY),
  exam('40301605', 'COLESTEROL TOTAL', 920, LABORATORY),
  exam('40805026', 'RAIO X DO TÓRAX', 5640, CLINIC),
  exam('40901122', 'ULTRASSONOGRAFIA DO ABDOME TOTAL', 18990, CLINIC),
  exam('41101014', 'RESSONÂNCIA MAGNÉTICA DO CRÂNIO', 104500, HOSPITAL),
  therapy('50000160', 'SESSÃO DE FISIOTERAPIA', 4800, CLINIC, 5),
  therapy('50000470', 'SESSÃO DE PSICOTERAPIA', 9500, CLINIC, 4),
];

const IN_HOSPITAL = [
  stay('10102019', 'VISITA HOSPITALAR', 9800, HOSPITAL),
  stay('60023040', 'TAXA DE BOMBA DE INFUSÃO', 2150, HOSPITAL, 3),
  stay('60033681', 'CURATIVO INCLUÍDO NA DIÁRIA', 0, HOSPITAL),
  exam('40304361', 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS', 1850, HOSPITAL),
  supply('90012345', 'SORO FISIOLÓGICO', 640, HOSPITAL, 4),
  supply('90023456', 'DIPIRONA SÓDICA INJETÁVEL', 215, HOSPITAL, 4),
  supply('70034567', 'SERINGA DESCARTÁVEL COM AGULHA E DISPOSITIVO DE SEGURANÇA', 130, HOSPITAL, 6),
];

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
  const lastDay = monthsAgo === 0 && !isStay ? now.getDate() : 28;

  const uses = Array.from({ length: isStay ? LONG_STAY.entries : usual }, (_, index) => {
    const choice = isStay ? IN_HOSPITAL : index === 0 ? VISITS : EVERYDAY;
    const { about, price, share, most } = choice[roll(choice.length)] as (typeof choice)[number];
    const quantidade = 1 + roll(most);
    // Several things are done on the day of a visit.
    const day = Math.min(isStay ? 1 + roll(28) : 2 + 5 * roll(6), lastDay);
    return {
      ...about,
      data: brDay(new Date(month.getFullYear(), month.getMonth(), day)),
      quantidade,
      valorPago: (price * quantidade) / 100,
      valorCoparticipacao: Math.round(price * quantidade * share) / 100,
      doc: String(100_000 + roll(900_000)),
    };
  });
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
  const earliest = Math.min(MONTHS_KEPT - 1, monthsSince(first, now));
  return Array.from({ length: Math.max(0, earliest - latest + 1) }, (_, place) =>
    usesOf(card, latest + place, now),
  ).flat();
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
