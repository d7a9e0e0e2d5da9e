import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Fact } from '@/ui/kit/Fact';
import { SearchedFor } from '@/ui/kit/SearchedFor';
import { row, space } from '@/ui/theme';
import type { AutorizacaoRoutes, FiltroAutorizacao } from '../routes';

interface AutorizacaoFiltroProps {
  filtro: FiltroAutorizacao;
  onPressLimpar: () => void;
}

/** The search that the list answers, and the ways to change it. */
export function AutorizacaoFiltro({ filtro, onPressLimpar }: AutorizacaoFiltroProps) {
  const navigation = useNavigation<AutorizacaoRoutes>();

  return (
    <SearchedFor
      again="Refazer"
      clear="Limpar"
      onAgain={() => navigation.navigate('AutorizacaoBusca', { filtro })}
      onClear={onPressLimpar}
      title="Você pesquisou por:"
    >
      <Fact label="Protocolo" value={filtro.protocolo} />
      <Fact label="Código da autorização" value={filtro.numero} />
      <View style={styles.choices}>
        <Fact label="Situação" value={filtro.situacaoDescricao} />
        <Fact label="Período" value={filtro.quantDiasDescricao} />
      </View>
    </SearchedFor>
  );
}

const styles = StyleSheet.create({
  choices: { ...row, columnGap: space.m, flexWrap: 'wrap', rowGap: space.xs },
});
