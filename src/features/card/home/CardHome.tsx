import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { hasPermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { colors } from '@/ui/colorsV2';
import { Shadow } from '@/ui/kit/Shadow';
import { Touchable } from '@/ui/kit/Touchable';
import { isTablet } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { Text } from '../faces/Text';
import { FrameCard } from './FrameCard';
import { FrameCardVeltrina } from './FrameCardVeltrina';
import { RADIUS } from './frameStyles';

interface CardHomeProps {
  cartao: Cartao;
  /** Where the carousel has it: 0 in the middle, -1 and 1 one place aside. */
  animationValue: SharedValue<number>;
  onPressCartao: () => void;
  onPressToken: () => void;
}

function shadowColor({ tipoCartao, cooperado }: Cartao) {
  if (tipoCartao === 'VELTRINA') return colors.greenDark_20;
  return cooperado === true ? colors.black_10 : colors.lime_40;
}

/** One card of the home's carousel, with what the member does most. */
export function CardHome({ cartao, animationValue, onPressCartao, onPressToken }: CardHomeProps) {
  const navigation = useNavigation();
  const isBlocked = useAppSelector(
    ({ cartoesBloqueados }) =>
      hasPermission(F.PAGE_DESBLOQUEIO_CARTAO) && cartoesBloqueados.includes(cartao.numero),
  );
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(animationValue.get()), [0, 1], [1, 0.3]),
  }));
  const Frame = cartao.tipoCartao === 'VELTRINA' ? FrameCardVeltrina : FrameCard;

  return (
    <Animated.View style={[styles.card, fade]}>
      <Shadow
        distance={10}
        sides={{ start: false, top: false }}
        startColor={shadowColor(cartao)}
        style={styles.shadow}
      >
        <Frame cartao={cartao} cartaoBloqueado={isBlocked}>
          {!isBlocked && (
            <>
              <CardButton label="Ver cartão" onPress={onPressCartao} />
              <CardButton label="Gerar token" onPress={onPressToken} />
            </>
          )}
          {isBlocked && (
            <CardButton
              label="Desbloquear cartão"
              onPress={() => navigation.navigate('DesbloqueioCartao')}
            />
          )}
        </Frame>
      </Shadow>
    </Animated.View>
  );
}

/** Enough for a thumb after the carousel has shrunk the card; less above, where the number is. */
const BUTTON_SLOP = { top: 8, bottom: 14, left: 12, right: 12 };

const CardButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable hitSlop={BUTTON_SLOP} onPress={onPress} style={styles.button}>
    <Text color={colors.green} size={14} style={styles.label} weight="semibold">
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'center', flex: 1, marginBottom: -space.m, width: isTablet ? '50%' : '100%' },
  shadow: { borderRadius: RADIUS, flex: 1 },
  button: {
    backgroundColor: colors.white,
    borderRadius: 8,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  label: { textTransform: 'uppercase' },
});
