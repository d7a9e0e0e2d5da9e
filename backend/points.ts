import type { MemberCall } from './router';
import { gameOf } from './seeds/game';

type Player = Pick<MemberCall, 'own'>;

/** Adds points to the member's game. An answer tells of them under the name `gamificacao`. */
export function earn({ own }: Player, points: number) {
  own(gameOf).pontuacaoAtual += points;
  return { notificacao: true, totalPontuacaoAdicionada: points };
}

/** The same for a measurement, which keeps the member in the game. */
export function earnByMeasuring(call: Player & Pick<MemberCall, 'world'>, points: number) {
  call.own(gameOf).dataUltimaAfericao = call.world.now().toISOString();
  return earn(call, points);
}
