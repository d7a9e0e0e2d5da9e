import { useEffect, useState } from 'react';
import { type Loaded, useLoad } from '@/core/hooks';
import { useAppDispatch } from '@/core/store';
import {
  getPremiosTemporadaAnterior,
  getPremiosTemporadaAtual,
  getProgresso,
  getRankingTemporadaAnterior,
  getRankingTemporadaAtual,
} from './services';
import { progresso } from './topics';
import { setIsTourCanceled } from './tour/slice';

/** Points come from many places, and from all players. */
const shared = { isShared: true };

/** Where the member stands in the game, and the seasons. On a slow line what shows first comes first. */
export function useGamification() {
  const dispatch = useAppDispatch();
  const progress = useLoad(getProgresso, [], { of: progresso, ...shared });

  const [isAnswered, setAnswered] = useState(false);
  if (!isAnswered && !progress.isLoading) setAnswered(true);
  const next: [] | false = isAnswered && [];
  const currentSeasonRanking = useLoad(getRankingTemporadaAtual, next, shared);
  const lastSeasonRanking = useLoad(getRankingTemporadaAnterior, next, shared);
  const currentSeasonAwards = useLoad(getPremiosTemporadaAtual, next, shared);
  const lastSeasonAwards = useLoad(getPremiosTemporadaAnterior, next, shared);

  // There is nothing to explain.
  const isMissing = progress.data === undefined && progress.error !== undefined;
  useEffect(() => {
    if (isMissing) dispatch(setIsTourCanceled(true));
  }, [isMissing, dispatch]);

  const all: Pick<Loaded<unknown>, 'reload'>[] = [
    progress,
    currentSeasonRanking,
    lastSeasonRanking,
    currentSeasonAwards,
    lastSeasonAwards,
  ];
  return {
    progress: {
      ...progress,
      reload: async () => void (await Promise.all(all.map((each) => each.reload()))),
    },
    currentSeasonRanking: currentSeasonRanking.data,
    lastSeasonRanking: lastSeasonRanking.data,
    currentSeasonAwards: currentSeasonAwards.data,
    lastSeasonAwards: lastSeasonAwards.data,
  };
}
