import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/colorsV2';
import { images } from '@/ui/images';
import { Logo } from '@/ui/kit/Logo';
import { CartaoBloqueado } from './CartaoBloqueado';
import { FrameBody } from './FrameBody';
import type { FrameCardProps } from './FrameCard';
import { frameStyles } from './frameStyles';

export function FrameCardVeltrina({ cartao, cartaoBloqueado, children }: FrameCardProps) {
  return (
    <View style={[frameStyles.frame, styles.frame]}>
      <Image
        aria-hidden
        resizeMode="stretch"
        source={images.bgCartaoVeltrinaHome}
        style={styles.ribbons}
      />
      <View style={[frameStyles.header, cartaoBloqueado && styles.blocked]}>
        {cartaoBloqueado ? (
          <CartaoBloqueado />
        ) : (
          <>
            <Logo style={styles.logo} />
            <Image
              accessibilityLabel="Veltrina"
              resizeMode="contain"
              source={images.cartaoVeltrina}
              style={styles.product}
            />
          </>
        )}
      </View>
      <FrameBody
        cartao={cartao}
        color={colors.white}
        veil={cartaoBloqueado ? colors.white_20 : undefined}
      >
        {children}
      </FrameBody>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.veltrina.primary },
  ribbons: { height: '35%', left: 0, position: 'absolute', top: 0, width: '100%' },
  blocked: { backgroundColor: colors.red_60 },
  logo: { height: 25, width: 75 },
  product: { height: '80%', width: 120 },
});
