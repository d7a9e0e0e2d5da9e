import type { Maybe } from '@/core/maybe';
import { dispatch } from '@/core/store';
import type { GamificacaoPontos } from './records';
import { showToast } from './slice';

/** Congratulates the member on points that an answer brought, if it says so and there are any. */
export function announcePoints(earned: Maybe<GamificacaoPontos>) {
  const points = earned?.notificacao && earned.totalPontuacaoAdicionada;
  if (points) dispatch(showToast({ points }));
}
