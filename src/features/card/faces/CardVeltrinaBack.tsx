import { Image, StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { images } from '@/ui/images';
import { Logo } from '@/ui/kit/Logo';
import { NumeroANSView } from '@/ui/kit/NumeroANSView';
import { colors, space } from '@/ui/theme';
import { CardFace, type FaceProps } from './CardFace';
import { readTogether } from './CardField';
import { redeOf } from './redeOf';
import { Text } from './Text';

export function CardVeltrinaBack({ cartao }: FaceProps) {
  const { telefoneAtendimento, telefoneAtendimentoLabel } = cartao.singular ?? {};
  return (
    <CardFace cartao={cartao} style={styles.card} type="back">
      <Image
        aria-hidden
        resizeMode="stretch"
        source={images.bgCartaoVeltrina}
        style={styles.ribbons}
      />
      <View style={styles.column}>
        <Image
          accessibilityLabel="Veltrina"
          resizeMode="contain"
          source={images.cartaoVeltrinaVerso}
          style={styles.product}
        />
        <Text size={12} weight="semibold">
          {'Corvia Brumalis somente\nREDE REFERENCIADA - Plano Veltrina'}
        </Text>
        <Text size={9}>
          {
            'Válido somente com apresentação do documento de identidade\nEste cartão é numerado, nominativo e intransferível'
          }
        </Text>
        <View style={styles.halves}>
          <Half label="Rede de atendimento" value={redeOf(cartao)} />
          <Half label="Acomodação" value={cartao.acomodacaoDesc} />
        </View>
        <Text size={14}>
          {telefoneAtendimentoLabel ? `${telefoneAtendimentoLabel}: ` : null}
          <Text size={14} weight="bold">
            {telefoneAtendimento}
          </Text>
        </Text>
        <Text size={12}>Cód. Prod. ANS: {cartao.codProdutoANS}</Text>
        <Text size={12}>CNS {cartao.cns}</Text>
      </View>
      <View style={styles.footer}>
        <View>
          <NumeroANSView codigoANS={cartao.regOperadoraANS} size="small" />
        </View>
        <Logo style={styles.logo} />
      </View>
    </CardFace>
  );
}

const Half = ({ label, value }: { label: string; value?: Maybe<string> }) => (
  <View {...readTogether(label, value)} style={styles.half}>
    <Text size={14} weight="semibold">
      {value}
    </Text>
    <Text size={13} weight="semibold">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { borderColor: colors.lightGray2, borderWidth: 1 },
  ribbons: {
    bottom: 0,
    height: '45%',
    opacity: 0.75,
    position: 'absolute',
    transform: [{ rotate: '180deg' }],
    width: '100%',
  },
  column: { alignSelf: 'center', flex: 1, gap: 4, paddingTop: space.m, width: '90%' },
  product: { height: 56, width: '90%' },
  halves: {
    borderBottomColor: colors.black,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    gap: 8,
    paddingBottom: 6,
    paddingTop: 4,
  },
  half: { flex: 1 },
  footer: { alignItems: 'center', gap: 8, height: '35%', justifyContent: 'center' },
  logo: { height: 37, width: 150 },
});
