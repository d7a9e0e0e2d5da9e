import { instantOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import type { PremiosTemporada, ProgressoGamificacao, RankingTemporada } from '../records';
import { Season } from './Season';

interface RankingProps {
  progress?: ProgressoGamificacao;
  currentSeasonRanking?: RankingTemporada;
  lastSeasonRanking?: RankingTemporada;
  currentSeasonAwards?: PremiosTemporada;
  lastSeasonAwards?: PremiosTemporada;
}

/** This season and the one before: prizes, league and standings. */
export const Ranking = ({
  progress,
  currentSeasonRanking,
  lastSeasonRanking,
  currentSeasonAwards,
  lastSeasonAwards,
}: RankingProps) => (
  <TabSwitch options={['Temporada atual', 'Temporada anterior']}>
    {[
      <Season
        awards={currentSeasonAwards?.top3Premios}
        daysRemaining={daysUntil(currentSeasonAwards?.dataFimTemporada)}
        isCurrentSeason
        key="current"
        league={progress?.liga}
        ranking={currentSeasonRanking}
      />,
      <Season
        awards={lastSeasonAwards?.top3Premios}
        daysRemaining={0}
        isCurrentSeason={false}
        key="last"
        league={lastSeasonAwards?.liga}
        ranking={lastSeasonRanking}
      />,
    ]}
  </TabSwitch>
);

/** Whole days; the last one counts until its end. */
function daysUntil(end: Maybe<string>) {
  const left = instantOf(end).getTime() - clock.now();
  return left > 0 ? Math.max(1, Math.floor(left / DAY)) : 0;
}
