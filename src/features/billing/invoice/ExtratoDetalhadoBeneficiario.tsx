import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { type Cartao, nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { useCartoes, useSingular } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { CardNumber } from '@/ui/kit/CardNumber';
import { CollapseArrow } from '@/ui/kit/CollapseArrow';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { PressArea } from '@/ui/kit/PressArea';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { FaturaBeneficiario, FaturaDetalhe } from '../services';

/** One member's share of a bill, which opens to what it is made of. */
export function ExtratoDetalhadoBeneficiario({ item }: { item: FaturaBeneficiario }) {
  const [isExpanded, setExpanded] = useState(false);
  const hasStatement = usePermission(F.PAGE_EXTRATO_UTILIZACAO);
  const card = useCartoes()?.find(({ numero }) => numero === item.cartao);
  const refusal = useSingular()?.textoPermiteVisualizarDetalheBoleto;

  const allowed = hasStatement ? card : undefined;
  const lines = item.detalhes ?? [];
  const isRefused = !allowed && lines.some((line) => line.competenciaUtilizacao);

  function toggle() {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setExpanded(!isExpanded);
  }

  return (
    <View style={styles.share}>
      <Touchable aria-expanded={isExpanded} onPress={toggle} style={styles.head}>
        <View style={styles.row}>
          <Text look="strong" style={flex}>
            {nameOf({ nome: item.nome, nomeSocial: card?.nomeSocial })}
          </Text>
          <Text look="strong">{formatReais(item.valorTotal)}</Text>
          <CollapseArrow inverted={isExpanded} />
        </View>
        <Text color={colors.grayLight} look="footnote">
          {item.dependencia}
        </Text>
        {item.cartao ? <CardNumber color={colors.grayLight} number={item.cartao} /> : null}
      </Touchable>
      {isExpanded && (
        <View style={styles.lines}>
          {lines.map((line, index) => (
            <Line cartao={allowed} key={String(index)} line={line} />
          ))}
          {isRefused && refusal ? (
            <HelperMessage color={colors.darkYellow} margin={false} text={refusal} />
          ) : null}
        </View>
      )}
    </View>
  );
}

const USAGE = { stack: 'ExtratoUtilizacao', page: 'ExtratoUtilizacao' };

interface LineProps {
  line: FaturaDetalhe;
  /** Absent when the member may not see this card's use of the plan. */
  cartao?: Cartao;
}

function Line({ line, cartao }: LineProps) {
  const navigation = useNavigation();
  const periodo = line.competenciaUtilizacao;
  const openUsage =
    cartao && periodo ? () => navigateToPage(navigation, USAGE, { cartao, periodo }) : undefined;

  return (
    <PressArea onPress={openUsage} style={styles.line}>
      <View style={styles.row}>
        <View style={flex}>
          {line.complemento ? <Text look="caption">{line.complemento}</Text> : null}
          <Text look="detail">{line.descricao}</Text>
        </View>
        <Text look="detail">{formatReais(line.valor)}</Text>
      </View>
      {openUsage && (
        <View style={styles.row}>
          <Text color={colors.green} look="note">
            Ver extrato de utilização
          </Text>
          <Icon color={colors.green} name="thin-arrow-right" size={9} />
        </View>
      )}
      {periodo && !cartao ? <Text look="caption">Sem permissão de acesso à utilização</Text> : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  share: { borderBottomWidth: 1, borderColor: colors.lightGray9 },
  head: { paddingVertical: space.m },
  row: { ...row, gap: space.s },
  lines: { gap: space.s, paddingBottom: space.m },
  line: {
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    gap: space.xs,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
