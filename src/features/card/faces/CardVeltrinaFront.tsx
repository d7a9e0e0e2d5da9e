import { Image, StyleSheet, View } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import { images } from '@/ui/images';
import { Logo } from '@/ui/kit/Logo';
import { colors, row, space } from '@/ui/theme';
import { CardFace, type FaceProps } from './CardFace';
import { Text } from './Text';

export const CardVeltrinaFront = ({ cartao }: FaceProps) => (
  <CardFace cartao={cartao} style={styles.card} type="front">
    <Image
      aria-hidden
      resizeMode="stretch"
      source={images.bgCartaoVeltrina}
      style={styles.ribbons}
    />
    <View style={styles.column}>
      <View style={styles.product}>
        <Image
          accessibilityLabel="Veltrina"
          resizeMode="contain"
          source={images.cartaoVeltrina}
          style={styles.productName}
        />
      </View>
      <Text color={colors.white} size={20} style={styles.number} weight="bold">
        {formataCartaoCorvia(cartao.numero)}
      </Text>
      <Text color={colors.white} weight="semibold">
        {cartao.nomeSocial || cartao.nome}
      </Text>
      <View style={styles.bottom}>
        <Text color={colors.white} size={12} style={styles.network} weight="semibold">
          Corvia Brumalis somente REDE REFERENCIADA
        </Text>
        <Logo style={styles.logo} />
      </View>
    </View>
  </CardFace>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.veltrina.primary },
  ribbons: { height: '45%', width: '100%' },
  column: { alignSelf: 'center', flex: 1, paddingBottom: space.m, width: '90%' },
  product: { borderBottomColor: colors.limeGreen, borderBottomWidth: 1 },
  productName: { height: 62, width: '100%' },
  number: { letterSpacing: 1, marginTop: space.s },
  bottom: { ...row, gap: 8, marginTop: 'auto' },
  network: { flex: 1 },
  logo: { height: 37, width: 150 },
});
