import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartaoAtual } from '@/core/slices';
import { Link } from '@/ui/kit/Link';
import { usePull } from '@/ui/kit/usePull';
import { isLowerScreen } from '@/ui/styleGuide';
import { colors, row, space } from '@/ui/theme';
import { CardBack } from '../faces/CardBack';
import { CardFront } from '../faces/CardFront';
import { CardVeltrinaBack } from '../faces/CardVeltrinaBack';
import { CardVeltrinaFront } from '../faces/CardVeltrinaFront';
import { ExportCartao } from '../pdf/ExportCartao';
import type { CartaoTabs } from '../routes';
import { useHeldCards } from '../useHeldCards';
import { BackSwitch } from './BackSwitch';
import { CartaoBloqueadoAlert } from './CartaoBloqueadoAlert';
import { FlipView } from './FlipView';

const FACES = { Front: CardFront, Back: CardBack };
const VELTRINA = { Front: CardVeltrinaFront, Back: CardVeltrinaBack };

/** The card itself, to be turned over. */
export function MeuCartao() {
  const { cartao: opened } = useParams<CartaoTabs, 'Meu cartão'>();
  // It may be unblocked from here: the record hears of that, the parameter doesn't.
  const cartao = useCartaoAtual(opened);
  const [isFlipped, setFlipped] = useState(false);
  const canExport = usePermission(F.FUNC_CARTAO_DOWNLOAD);
  const { bottom } = useSafeAreaInsets();
  const pull = usePull(useHeldCards());
  const { Front, Back } = cartao.tipoCartao === 'VELTRINA' ? VELTRINA : FACES;
  const flip = () => setFlipped(!isFlipped);

  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingBottom: bottom || space.m }]}
      refreshControl={pull}
    >
      <CartaoBloqueadoAlert cartao={cartao} />
      <View style={[styles.card, cartao.bloqueado && styles.blocked]}>
        <FlipView
          back={<Back cartao={cartao} />}
          front={<Front cartao={cartao} />}
          isFlipped={isFlipped}
        />
      </View>
      <View style={styles.turn}>
        <Link config={link} label="FRENTE" onPress={flip} />
        <BackSwitch isOn={isFlipped} onPress={flip} />
        <Link config={link} label="VERSO" onPress={flip} />
      </View>
      {canExport && <ExportCartao cartao={cartao} />}
    </ScrollView>
  );
}

const link = { color: colors.cardGreen, size: isLowerScreen ? 12 : 14 };

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  /** On a small phone the page scrolls sooner than the card's lines run into each other. */
  card: { flex: 5, minHeight: isLowerScreen ? 350 : 400, paddingTop: space.m },
  blocked: { transform: [{ scale: isLowerScreen ? 0.8 : 0.9 }] },
  /** Its empty room leaves the presses to "Mais informações", just above. */
  turn: {
    ...row,
    flex: 1,
    gap: 12,
    justifyContent: 'center',
    minHeight: 60,
    pointerEvents: 'box-none',
  },
});
