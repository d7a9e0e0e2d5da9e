import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Fact } from '@/ui/kit/Fact';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { AutorizacaoRoutes, FiltroAutorizacao } from '../routes';

interface AutorizacaoFiltroProps {
  filtro: FiltroAutorizacao;
  onPressLimpar: () => void;
}

/** The search that the list answers, and the ways to change it. */
export function AutorizacaoFiltro({ filtro, onPressLimpar }: AutorizacaoFiltroProps) {
  const navigation = useNavigation<AutorizacaoRoutes>();

  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" look="heading">
        Você pesquisou por:
      </Text>
      <Fact label="Protocolo" value={filtro.protocolo} />
      <Fact label="Código da autorização" value={filtro.numero} />
      <View style={styles.choices}>
        <Fact label="Situação" value={filtro.situacaoDescricao} />
        <Fact label="Período" value={filtro.quantDiasDescricao} />
      </View>
      <View style={styles.links}>
        <Link
          config={{ color: colors.green }}
          label="Refazer"
          onPress={() => navigation.navigate('AutorizacaoBusca', { filtro })}
        />
        <Link config={{ color: colors.red }} label="Limpar" onPress={onPressLimpar} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.menuBorderGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.xs,
    padding: space.m,
  },
  choices: { ...row, columnGap: space.m, flexWrap: 'wrap', rowGap: space.xs },
  links: { ...row, gap: space.xl, justifyContent: 'flex-end', marginTop: space.s },
});
