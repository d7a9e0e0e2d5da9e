import { StyleSheet, type TextStyle, View } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import type { Cartao } from '@/core/member';
import { useSingular } from '@/core/slices';
import {
  CardNumberStyleGuide,
  CardTitleStyleGuide,
  cardSize,
  isLowerScreen,
} from '@/ui/styleGuide';
import { colors, space } from '@/ui/theme';
import { CardBody, CardFace, type FaceProps } from './CardFace';
import { CardField } from './CardField';
import { CopiarNumeroCartao } from './CopiarNumeroCartao';
import { Logo } from './Logo';
import { redeOf } from './redeOf';
import { Text } from './Text';
import { transformarNomeCorvia } from './transformarNomeCorvia';

export function CardFront({ cartao }: FaceProps) {
  const cooperative = useSingular()?.nome ?? '';
  const isCooperado = cartao.cooperado === true;
  const look = lookOf(cartao);
  const headerText = { color: isCooperado ? colors.black : colors.white };

  return (
    <CardFace cartao={cartao} style={look.card} type="front">
      <View style={[styles.header, look.header]}>
        <Logo
          cooperado={isCooperado}
          nomeSingular={cartao.singular?.nomeSingular || transformarNomeCorvia(cooperative)}
        />
        {cartao.plano ? (
          <Text style={[styles.headerLine, headerText, look.plan]}>{cartao.plano}</Text>
        ) : null}
        {cartao.contratacaoDesc ? (
          <Text style={[styles.headerLine, headerText, look.contract]}>
            {cartao.contratacaoDesc}
          </Text>
        ) : null}
      </View>
      <View style={styles.bar} />
      <CardBody style={[styles.body, look.body]}>
        <CopiarNumeroCartao cartao={cartao.numero} style={styles.number}>
          <Text adjustsFontSizeToFit numberOfLines={1} style={CardNumberStyleGuide}>
            {formataCartaoCorvia(cartao.numero)}
          </Text>
        </CopiarNumeroCartao>
        {cartao.nomeSocial ? (
          <CardField label="Nome Social do Beneficiário" value={cartao.nomeSocial} />
        ) : null}
        <CardField label="Nome do Beneficiário" value={cartao.nome} />
        <View style={styles.row}>
          <CardField label="Acomodação" style={styles.left} value={cartao.acomodacaoDesc} />
          <CardField label="Validade" style={styles.right} value={cartao.validade} />
        </View>
        <View style={styles.row}>
          <CardField label="Plano" style={styles.left} value={cartao.regulamentadoDesc} />
          <CardField label="Rede de Atendimento" style={styles.right} value={redeOf(cartao)} />
        </View>
        <View style={styles.row}>
          <CardField label="Abrangência" style={styles.left} value={cartao.abrangenciaDesc} />
          <CardField label="Atend." style={styles.right} value={cartao.local} />
        </View>
        <CardField label="Segmentação Assistencial do Plano" value={cartao.segmentacaoDesc} />
      </CardBody>
    </CardFace>
  );
}

const textSize = (fontSize: number, lineHeight: number): TextStyle => ({ fontSize, lineHeight });

/** `cooperado` decides the colours before `lowcost`, which always decides the header's sizes. */
function lookOf({ cooperado, lowcost }: Cartao) {
  const { beneficiario, beneficiarioLowcost, cooperado: member } = colors.card;
  const sizes = lowcost ? lowcostSizes : usualSizes;
  if (cooperado === true) {
    return {
      ...sizes,
      card: styles.bordered,
      header: { backgroundColor: member.primary },
      body: { backgroundColor: member.secondary },
    };
  }
  return {
    ...sizes,
    card: undefined,
    header: { backgroundColor: (lowcost ? beneficiarioLowcost : beneficiario).primary },
    body: { backgroundColor: beneficiario.secondary },
  };
}

const usualSizes = { plan: textSize(12, 14), contract: textSize(12, 14) };
const lowcostSizes = {
  plan: textSize(cardSize(20, 20), cardSize(23, 23)),
  contract: textSize(cardSize(12, 12), cardSize(17, 17)),
};

const styles = StyleSheet.create({
  bordered: { borderColor: colors.lightGray2, borderWidth: 1 },
  header: { paddingHorizontal: space.m, paddingVertical: space.m / 1.6 },
  headerLine: { ...CardTitleStyleGuide, textAlign: 'center' },
  bar: { backgroundColor: colors.white, height: 5 },
  body: {
    gap: 2,
    justifyContent: 'space-evenly',
    paddingBottom: 6,
    paddingHorizontal: isLowerScreen ? 8 : space.m,
  },
  number: { alignSelf: 'center' },
  row: { flexDirection: 'row', gap: 8 },
  left: { flex: 1 },
  right: { width: isLowerScreen ? '40%' : '45%' },
});
