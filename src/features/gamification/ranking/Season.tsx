import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { LigaGem } from '../LigaGem';
import { isLiga, LIGAS } from '../ligas';
import type { PremiosTemporada, RankingTemporada } from '../records';
import { PrizePodium } from './PrizePodium';
import { RankingDetails } from './RankingDetails';

interface SeasonProps {
  ranking?: RankingTemporada;
  awards: PremiosTemporada['top3Premios'];
  league: Maybe<string>;
  isCurrentSeason: boolean;
  /** 0: it is over. */
  daysRemaining: number;
}

const GEM_SIZES = { DIAMANTE: 40, AMETISTA: 25, ESMERALDA: 28 };

export function Season({ ranking, awards, league, isCurrentSeason, daysRemaining }: SeasonProps) {
  if (!ranking)
    return (
      <EmptyState
        text="Parece que ainda não há informações para exibir no ranking. Volte mais tarde para conferir os melhores colocados!"
        title="Ranking Indisponível"
      />
    );

  return (
    <View style={styles.season}>
      <View style={styles.head}>
        <Text accessibilityRole="header" look="title" size={20}>
          {awards && daysRemaining <= 0 ? 'Prêmios da Temporada' : 'Temporada'}
        </Text>
        <CapsuleTag
          label={remaining(daysRemaining)}
          style={styles.badge}
          type="darkYellow2"
          useZeloraStyle
        />
      </View>
      {awards?.length ? (
        <>
          <PrizePodium awards={awards} />
          <View style={styles.divider} />
        </>
      ) : null}
      {league ? <League league={league} /> : null}
      <RankingDetails isCurrentSeason={isCurrentSeason} leaderboard={ranking.list ?? []} />
    </View>
  );
}

function remaining(days: number) {
  if (days <= 0) return 'FINALIZADA';
  return days === 1 ? '1 DIA RESTANTE' : `${days} DIAS RESTANTES`;
}

function League({ league }: { league: string }) {
  const color = isLiga(league) ? LIGAS[league].color : undefined;
  return (
    <View style={styles.league}>
      <Text look="title" size={20}>
        Sua liga:
      </Text>
      <LigaGem liga={league} sizes={GEM_SIZES} />
      <Text color={color} size={22} weight="bold">
        {league}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  season: { gap: space.l },
  head: { alignItems: 'center' },
  badge: { alignSelf: 'center' },
  divider: { backgroundColor: colors.lightGray6, height: 1 },
  league: { ...row, flexWrap: 'wrap', gap: space.s, justifyContent: 'center' },
});
