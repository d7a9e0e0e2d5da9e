import { newDate, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { numberOf, type RegistroTimeline } from '@/features/timeline';

export type Sono = Maybe<{ [End in 'dataInicio' | 'dataFim']?: Maybe<string> }>;

/** From when to when somebody slept, where both are known. */
export function duracaoDe(sono: Sono) {
  const from = validDate(newDate(sono?.dataInicio, true))?.getTime();
  const to = validDate(newDate(sono?.dataFim, true))?.getTime();
  return from !== undefined && to !== undefined ? { from, to } : undefined;
}

/**
 * The minutes that somebody slept on a day. A watch, a phone and the member may all tell of one
 * night: of those that overlap the longest counts, and naps add to it. Where one overlaps several
 * that follow one another, such as the halves of a broken night, the side that tells of more holds.
 */
export function sonoDe(registros: RegistroTimeline[]) {
  let untimed = 0;
  const timed: { from: number; to: number; minutes: number }[] = [];
  for (const { valor, camposAtributo } of registros) {
    const minutes = numberOf(valor) ?? 0;
    const duracao = duracaoDe(camposAtributo);
    if (duracao) timed.push({ ...duracao, minutes });
    else untimed += minutes;
  }
  timed.sort((a, b) => a.to - b.to);

  let most = 0;
  const until: { to: number; most: number }[] = [];
  for (const { from, to, minutes } of timed) {
    const before = until.findLast((earlier) => earlier.to <= from)?.most ?? 0;
    most = Math.max(most, before + minutes);
    until.push({ to, most });
  }
  return untimed + most;
}
