import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fittingSize } from '@/ui/fittingSize';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, shadow, space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';
import { LibraryImage } from '../LibraryImage';
import type { Premio } from '../records';

/** What a word of a name may take up, with some to spare for wide letters. */
const WORD_ROOM = 92;

const GROWTH = 1.2;

/** The season's prizes: the first in the middle, the others a little behind it. */
export function PrizePodium({ awards }: { awards: Premio[] }) {
  const [first, second, third] = awards;
  const names = awards.map(({ nome }) => nome ?? '');
  const nameSize = fittingSize(names, WORD_ROOM / useTextScale(GROWTH), 20);
  return (
    <View style={styles.podium}>
      <Prize nameSize={nameSize} place="second" prize={second} />
      <Prize nameSize={nameSize} place="first" prize={first} />
      <Prize nameSize={nameSize} place="third" prize={third} />
    </View>
  );
}

const MEDALS = {
  first: { Medal: svgIcons.GamificationFirstPlace, name: '1º prêmio' },
  second: { Medal: svgIcons.GamificationSecondPlace, name: '2º prêmio' },
  third: { Medal: svgIcons.GamificationThirdPlace, name: '3º prêmio' },
};

interface PrizeProps {
  place: keyof typeof MEDALS;
  /** An empty frame stands for a missing one. */
  prize?: Premio;
  nameSize: number;
}

function Prize({ place, prize, nameSize }: PrizeProps) {
  const { width } = useWindowDimensions();
  const { Medal, name } = MEDALS[place];
  const isFirst = place === 'first';
  const frame = isFirst ? styles.firstFrame : styles.frame;
  const medal = isFirst ? styles.firstMedal : styles.medal;
  return (
    <View
      accessibilityLabel={`${name}: ${prize?.nome ?? ''}`}
      accessible={Boolean(prize)}
      aria-hidden={!prize}
      role="img"
      style={[styles.place, isFirst && styles.first]}
    >
      <View style={[frame, { width: width * (isFirst ? 0.36 : 0.32) }]}>
        {prize && (
          <>
            <LibraryImage path={prize.pathImagem} style={styles.picture} />
            <View style={[medal, place === 'third' ? styles.right : styles.left]}>
              <Medal height={isFirst ? 24 : 18} width={isFirst ? 24 : 18} />
            </View>
          </>
        )}
      </View>
      {prize && (
        <Text
          look="title"
          maxFontSizeMultiplier={GROWTH}
          size={nameSize}
          style={[styles.name, nameBeside[place]]}
        >
          {prize.nome}
        </Text>
      )}
    </View>
  );
}

const disc = (size: number) =>
  ({
    alignItems: 'center',
    borderRadius: size / 2,
    borderWidth: 2,
    bottom: space.xs,
    height: size,
    justifyContent: 'center',
    position: 'absolute',
    width: size,
  }) as const;

const styles = StyleSheet.create({
  podium: { flexDirection: 'row', justifyContent: 'center' },
  place: { alignItems: 'center', gap: space.s },
  first: { marginHorizontal: -space.m, marginTop: 20, zIndex: 1 },
  frame: {
    backgroundColor: colors.white,
    borderColor: colors.grayLight5,
    borderRadius: 20,
    borderWidth: 1,
    height: 158,
  },
  firstFrame: {
    ...shadow,
    backgroundColor: colors.white,
    borderColor: colors.green4,
    borderRadius: 20,
    borderWidth: 3,
    height: 180,
  },
  // Inside the border. A frame that clips it would lose its shadow on iOS.
  picture: { borderRadius: 18, height: '100%', width: '100%' },
  medal: { ...disc(30), backgroundColor: colors.zelora.orange, borderColor: colors.orange5 },
  firstMedal: { ...disc(40), backgroundColor: colors.green5, borderColor: colors.green6 },
  left: { left: space.xs },
  right: { right: space.xs },
  name: { maxWidth: 100, textAlign: 'center' },
});

/** Under what is seen of the frame, for the first one covers its edge. */
const nameBeside = {
  first: undefined,
  second: { marginRight: space.m },
  third: { marginLeft: space.m },
};
