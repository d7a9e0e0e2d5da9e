import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { AvatarOrInitials } from '../avatar/AvatarOrInitials';
import type { Jogador } from '../records';

interface RankingDetailsProps {
  /** The players, the first place first. */
  leaderboard: Jogador[];
  isCurrentSeason: boolean;
}

/** The first three on a podium, the others in a list. */
export function RankingDetails({ leaderboard, isCurrentSeason }: RankingDetailsProps) {
  const [first, second, third, ...others] = leaderboard;
  return (
    <View style={styles.standings}>
      <View style={styles.podium}>
        <Place
          Crown={svgIcons.GamificationCrownSecondPlace}
          isCurrentSeason={isCurrentSeason}
          player={second}
          position={2}
        />
        <Place
          Crown={svgIcons.GamificationCrownFirstPlace}
          isCurrentSeason={isCurrentSeason}
          isFirst
          player={first}
          position={1}
        />
        {third?.apelido ? (
          <Place
            Crown={svgIcons.GamificationCrownThirdPlace}
            isCurrentSeason={isCurrentSeason}
            player={third}
            position={3}
          />
        ) : (
          <View style={flex} />
        )}
      </View>
      {others.length > 0 && (
        <View style={styles.others}>
          {others.map((player, index) => (
            <Follower
              isCurrentSeason={isCurrentSeason}
              // biome-ignore lint/suspicious/noArrayIndexKey: a player is known by the place alone
              key={index}
              player={player}
              position={index + 4}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Crowns, faces and flames say nothing to who can't see them. */
const spoken = (position: number, { apelido, pontuacao }: Jogador) =>
  ({
    accessibilityLabel: [`${position}º lugar`, apelido, `Pontos: ${pontuacao ?? 0}`]
      .filter(Boolean)
      .join(', '),
    accessible: true,
    role: 'img',
  }) as const;

interface PlaceProps {
  player?: Jogador;
  position: number;
  isCurrentSeason: boolean;
  isFirst?: boolean;
  Crown: ComponentType<SvgProps>;
}

function Place({ player, position, isCurrentSeason, isFirst = false, Crown }: PlaceProps) {
  if (!player?.apelido) return null;
  return (
    <View {...spoken(position, player)} style={[styles.place, isFirst && styles.first]}>
      <Crown />
      <AvatarOrInitials
        imageUrl={player.pathImagemAvatar}
        name={player.apelido}
        size={isFirst ? 90 : 60}
      />
      <Text maxFontSizeMultiplier={1.1} numberOfLines={2} size={22} style={styles.name}>
        {player.apelido}
      </Text>
      <Points isCurrentSeason={isCurrentSeason} player={player} />
    </View>
  );
}

interface FollowerProps {
  player: Jogador;
  position: number;
  isCurrentSeason: boolean;
}

const Follower = ({ player, position, isCurrentSeason }: FollowerProps) => (
  <View {...spoken(position, player)} style={styles.player}>
    <Text
      color={colors.zelora.emerald}
      maxFontSizeMultiplier={1.2}
      size={28}
      style={styles.position}
      weight="bold"
    >
      {position}
    </Text>
    <AvatarOrInitials
      containerStyle={styles.larger}
      imageUrl={player.pathImagemAvatar}
      name={player.apelido}
    />
    <View style={styles.result}>
      <Text maxFontSizeMultiplier={1.2} numberOfLines={2} size={22}>
        {player.apelido}
      </Text>
      <Points isCurrentSeason={isCurrentSeason} player={player} />
    </View>
  </View>
);

function Points({ player, isCurrentSeason }: { player: Jogador; isCurrentSeason: boolean }) {
  return (
    <View style={styles.points}>
      <Text look="title" maxFontSizeMultiplier={1.2}>
        {player.pontuacao ?? 0}
      </Text>
      {isCurrentSeason ? (
        <svgIcons.GamificationScore size={16} />
      ) : (
        <svgIcons.GamificationScoreDisabled height={21} width={16} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  standings: { gap: space.l },
  podium: { alignItems: 'flex-end', flexDirection: 'row' },
  place: { ...flex, alignItems: 'center', gap: space.xs },
  first: { marginBottom: 48 },
  name: { maxWidth: '100%', textAlign: 'center' },
  points: { ...row, gap: space.xs },
  others: { ...careCard, gap: space.l, padding: space.m },
  player: {
    ...row,
    backgroundColor: colors.white,
    borderRadius: 40,
    gap: space.m,
    paddingRight: space.m,
    paddingVertical: space.xs,
  },
  position: { lineHeight: 50, textAlign: 'center', width: 50 },
  // The points go below a name that needs the whole line.
  result: {
    ...flex,
    ...row,
    columnGap: space.s,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  larger: { transform: [{ scale: 1.2 }] },
});
