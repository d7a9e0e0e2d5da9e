import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { hasPermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { colors } from '@/ui/colorsV2';
import { Shadow } from '@/ui/kit/Shadow';
import { Touchable } from '@/ui/kit/Touchable';
import { space } from '@/ui/theme';
import { useIsTablet } from '@/ui/useIsTablet';
import { Text } from '../faces/Text';
import { FrameCard } from './FrameCard';
import { FrameCardVeltrina } from './FrameCardVeltrina';
import { RADIUS } from './frameStyles';

export interface HomeCardProps {
  cartao: Cartao;
  onPressCartao: () => void;
  onPressToken: () => void;
}

function shadowColor({ tipoCartao, cooperado }: Cartao) {
  if (tipoCartao === 'VELTRINA') return colors.greenDark_20;
  return cooperado === true ? colors.black_10 : colors.lime_40;
}

/** A card on the home, with what the member does most. */
export function CardWithButtons({ cartao, onPressCartao, onPressToken }: HomeCardProps) {
  const navigation = useNavigation();
  const isTablet = useIsTablet();
  const isBlocked = useAppSelector(
    ({ cartoesBloqueados }) =>
      hasPermission(F.PAGE_DESBLOQUEIO_CARTAO) && cartoesBloqueados.includes(cartao.numero),
  );
  const Frame = cartao.tipoCartao === 'VELTRINA' ? FrameCardVeltrina : FrameCard;

  return (
    <View style={[styles.card, { width: isTablet ? '50%' : '100%' }]}>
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
    </View>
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
  card: { alignSelf: 'center', flex: 1, marginBottom: -space.m },
  shadow: { borderRadius: RADIUS, flex: 1 },
  button: {
    backgroundColor: colors.white,
    borderRadius: 8,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  label: { textTransform: 'uppercase' },
});
