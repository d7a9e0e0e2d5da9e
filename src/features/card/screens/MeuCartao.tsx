import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useParams } from '@/core/navigation';
import { Link } from '@/ui/kit/Link';
import { isLowerScreen, Page } from '@/ui/styleGuide';
import { colors, row, space } from '@/ui/theme';
import { CardBack } from '../faces/CardBack';
import { CardFront } from '../faces/CardFront';
import { CardVeltrinaBack } from '../faces/CardVeltrinaBack';
import { CardVeltrinaFront } from '../faces/CardVeltrinaFront';
import type { CartaoTabs } from '../routes';
import { ChaveVerso } from './ChaveVerso';
import { FlipView } from './FlipView';

const FACES = { Front: CardFront, Back: CardBack };
const VELTRINA = { Front: CardVeltrinaFront, Back: CardVeltrinaBack };

/** The card itself, to be turned over. */
export function MeuCartao() {
  const { cartao } = useParams<CartaoTabs['Meu cartão']>();
  const [isFlipped, setFlipped] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const { Front, Back } = cartao.tipoCartao === 'VELTRINA' ? VELTRINA : FACES;
  const flip = () => setFlipped(!isFlipped);

  return (
    <View style={[Page, { paddingBottom: bottom || space.m }]}>
      <View style={[styles.card, cartao.bloqueado && styles.blocked]}>
        <FlipView
          back={<Back cartao={cartao} />}
          front={<Front cartao={cartao} />}
          isFlipped={isFlipped}
        />
      </View>
      <View style={styles.turn}>
        <Link config={link} label="FRENTE" onPress={flip} />
        <ChaveVerso isOn={isFlipped} onPress={flip} />
        <Link config={link} label="VERSO" onPress={flip} />
      </View>
    </View>
  );
}

const link = { color: colors.cardGreen, size: isLowerScreen ? 12 : 14 };

const styles = StyleSheet.create({
  card: { flex: 5, paddingTop: space.m },
  blocked: { transform: [{ scale: isLowerScreen ? 0.8 : 0.9 }] },
  /** Its empty room leaves the presses to "Mais informações", just above. */
  turn: { ...row, flex: 1, gap: 12, justifyContent: 'center', pointerEvents: 'box-none' },
});
