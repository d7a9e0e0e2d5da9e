import { numberOf, type RegistroTimeline } from '@/features/timeline';
import { porDia } from './porDia';

/** What has counted it by itself: a phone, by its platform, or a watch. */
function contadorDe({ metadata }: RegistroTimeline) {
  const platform = metadata?.plataformaExterna;
  if (platform) return platform.plataforma ?? 'celular';
  return metadata?.dispositivo ? 'relogio' : undefined;
}

/**
 * All steps of one day. Phones and a watch count the same ones, so of theirs the largest sum holds;
 * what the member has typed comes on top.
 */
export function passosDe(registros: RegistroTimeline[]) {
  let typed = 0;
  const counted = new Map<string, number>();
  for (const registro of registros) {
    const steps = numberOf(registro.valor) ?? 0;
    const contador = contadorDe(registro);
    if (contador) counted.set(contador, (counted.get(contador) ?? 0) + steps);
    else typed += steps;
  }
  return typed + Math.max(0, ...counted.values());
}

/** One record for each day with steps, the newest first as they come. */
export const passosPorDia = (registros: RegistroTimeline[]) =>
  [...porDia(registros).values()].map((ofDay) => ({ ...ofDay[0], valor: passosDe(ofDay) }));
