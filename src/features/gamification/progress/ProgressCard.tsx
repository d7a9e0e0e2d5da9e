import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';
import { AvatarOrInitials } from '../avatar/AvatarOrInitials';
import { LigaGem } from '../LigaGem';
import type { ProgressoGamificacao } from '../records';
import type { GamificacaoRoutes } from '../routes';
import { TOUR, type TourStep } from '../tour/steps';
import { TourGuideStep } from '../tour/TourGuideStep';
import { useTourGuide } from '../tour/useTourGuide';

/** What a date needs. With less beside the name, the results go beneath it. */
const PLAYER_WIDTH = 70;

const GEM_SIZES = { DIAMANTE: 25, AMETISTA: 15, ESMERALDA: 15 };

/** The member as a player. Dashes and zeros stand for what is not there yet. */
export function ProgressCard({ progress }: { progress?: ProgressoGamificacao }) {
  const navigation = useNavigation<GamificacaoRoutes>();
  const scale = useTextScale();
  const { apelido, dataInicio, gameAvatar, liga } = progress ?? {};

  return (
    <View style={styles.card}>
      <Touchable
        accessibilityLabel="Escolher personagem"
        onPress={() => navigation.navigate('AtualizarAvatarGamificacao')}
      >
        <AvatarOrInitials imageUrl={gameAvatar?.pathImagem} name={apelido} size={90} />
      </Touchable>
      <View style={[styles.player, { minWidth: PLAYER_WIDTH * scale }]}>
        <Text look="title" size={20}>
          {apelido || '-'}
        </Text>
        <Text color={colors.grayLight} look="footnote">
          {`Entrada em:\n${formatDate(dataInicio, 'DD/MM/YYYY') || '-'}`}
        </Text>
      </View>
      <View style={styles.results}>
        <Result label="Recorde:" step={TOUR.record}>
          <Text look="strong">{progress?.pontuacaoRecord || 0}</Text>
          <svgIcons.GamificationRecord size={16} />
        </Result>
        <Result label="Atual:" step={TOUR.score}>
          <Text look="strong">{progress?.pontuacaoAtual || 0}</Text>
          <svgIcons.GamificationScore size={15} />
        </Result>
        <TourGuideStep step={TOUR.league(liga)} style={styles.liga}>
          <Result label="Liga:">
            <LigaGem isNamed liga={liga} sizes={GEM_SIZES} />
            <Text look="strong">#{progress?.posicaoLiga || '-'}</Text>
          </Result>
        </TourGuideStep>
      </View>
      {progress && <TodasAsLigas />}
    </View>
  );
}

interface ResultProps {
  label: string;
  children: ReactNode;
  /** Explains what follows the label. */
  step?: TourStep;
}

const Result = ({ label, children, step }: ResultProps) => (
  <View style={styles.result}>
    <Text look="detail">{label}</Text>
    {step ? (
      <TourGuideStep step={step} style={styles.value}>
        {children}
      </TourGuideStep>
    ) : (
      children
    )}
  </View>
);

/** The three gems, which the guided tour lays over the card to explain them. */
function TodasAsLigas() {
  const { currentStepNumber, isTourOff } = useTourGuide();
  if (currentStepNumber !== TOUR.leagues.number || isTourOff) return null;
  return (
    <TourGuideStep step={TOUR.leagues} style={styles.ligas}>
      <svgIcons.GamificationDiamond size={34} />
      <svgIcons.GamificationAmethyst size={19} />
      <svgIcons.GamificationEmerald size={19} />
    </TourGuideStep>
  );
}

const styles = StyleSheet.create({
  card: {
    ...careCard,
    ...row,
    columnGap: space.m,
    flexWrap: 'wrap',
    padding: 12,
    rowGap: space.s,
  },
  player: { ...flex, gap: space.xs },
  results: { gap: space.xs },
  result: { ...row, gap: space.xs },
  // Room in the window that the tour opens over them.
  value: { ...row, gap: space.xs, marginLeft: -space.xs, paddingHorizontal: space.xs },
  liga: { alignSelf: 'flex-start', marginLeft: -space.xs, paddingHorizontal: space.xs },
  ligas: {
    ...row,
    backgroundColor: colors.white,
    borderRadius: 5,
    bottom: '40%',
    justifyContent: 'space-evenly',
    paddingVertical: space.xs,
    position: 'absolute',
    right: '30%',
    width: 140,
  },
});
