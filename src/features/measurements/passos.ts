import { type Dia, validDate } from '@/core/format';
import { momentoDe, numberOf, type RegistroTimeline } from '@/features/timeline';
import { diaEm, type Periodo } from './periodo';

/** What says that a record was counted by itself, and by what. */
const contadorDe = ({ metadata }: RegistroTimeline) => {
  if (metadata?.plataformaExterna) return 'celular';
  return metadata?.dispositivo ? 'relogio' : 'membro';
};

/**
 * All steps of one day. The phone and a watch count the same ones, so of these two the larger sum
 * holds.
 */
export function passosDe(registros: RegistroTimeline[]) {
  const sums = { celular: 0, relogio: 0, membro: 0 };
  for (const registro of registros) sums[contadorDe(registro)] += numberOf(registro.valor) ?? 0;
  return sums.membro + Math.max(sums.celular, sums.relogio);
}

/** One record for each day with steps, the newest first as they come. */
export function passosPorDia(registros: RegistroTimeline[], periodo: Periodo) {
  const days = new Map<Dia, [RegistroTimeline, ...RegistroTimeline[]]>();
  for (const registro of registros) {
    const moment = validDate(momentoDe(registro));
    if (!moment || numberOf(registro.valor) === undefined) continue;
    const dia = diaEm(periodo, moment);
    const ofDay = days.get(dia);
    if (ofDay) ofDay.push(registro);
    else days.set(dia, [registro]);
  }
  return [...days.values()].map((ofDay) => ({ ...ofDay[0], valor: passosDe(ofDay) }));
}
