import { useEffect, useState } from 'react';
import { useLoad } from '@/core/hooks';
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
const SHARED = { isShared: true };

/** Where the member stands in the game, and the seasons. */
export function useGamification() {
  const dispatch = useAppDispatch();
  const progress = useLoad(getProgresso, [], { of: progresso, ...SHARED });

  // The seasons stand on the last tab: on a slow line they would only hold up the first one.
  const [isProgressAnswered, setProgressAnswered] = useState(false);
  if (!isProgressAnswered && !progress.isLoading) setProgressAnswered(true);
  const seasonArgs: [] | false = isProgressAnswered && [];
  const currentSeasonRanking = useLoad(getRankingTemporadaAtual, seasonArgs, SHARED);
  const lastSeasonRanking = useLoad(getRankingTemporadaAnterior, seasonArgs, SHARED);
  const currentSeasonAwards = useLoad(getPremiosTemporadaAtual, seasonArgs, SHARED);
  const lastSeasonAwards = useLoad(getPremiosTemporadaAnterior, seasonArgs, SHARED);

  // The tour would explain what isn't there.
  const isMissing = progress.data === undefined && progress.error !== undefined;
  useEffect(() => {
    if (isMissing) dispatch(setIsTourCanceled(true));
  }, [isMissing, dispatch]);

  async function reload() {
    await Promise.all([
      progress.reload(),
      currentSeasonRanking.reload(),
      lastSeasonRanking.reload(),
      currentSeasonAwards.reload(),
      lastSeasonAwards.reload(),
    ]);
  }

  return {
    progress: { ...progress, reload },
    currentSeasonRanking: currentSeasonRanking.data,
    lastSeasonRanking: lastSeasonRanking.data,
    currentSeasonAwards: currentSeasonAwards.data,
    lastSeasonAwards: lastSeasonAwards.data,
  };
}
