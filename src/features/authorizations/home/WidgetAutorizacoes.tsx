import { ScrollView, StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useUsuario } from '@/core/slices';
import { BoxTitle, boxStyle } from '@/ui/kit/Box';
import { Loading } from '@/ui/kit/Loading';
import { PressArea } from '@/ui/kit/PressArea';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getListOptionPeriodo, labelFor } from '../search/options';
import { getResumoAutorizacao, type ResumoSituacao } from '../services';
import { guias } from '../topics';
import { TILE_HEIGHT, WidgetAutorizacoesItem } from './WidgetAutorizacoesItem';

/** The member's authorizations on the home, counted by situation. */
export function WidgetAutorizacoes() {
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_AUTORIZACOES);
  const canOpen = useCanOpen('Autorizacao');
  if (!isAllowed || !canOpen) return null;

  return (
    <View style={WidgetHomeContainer}>
      <BoxTitle titulo="Acompanhamento de autorizações" />
      <Summary />
    </View>
  );
}

function Summary() {
  const navigation = useNavigation();
  const cartao = useUsuario()?.cartao;
  const summary = useLoad(getResumoAutorizacao, cartao && [cartao], { of: guias });
  const { data, error, isLoading, isOutdated, reload } = summary;

  const open = ({ situacao, situacaoDesc }: ResumoSituacao) => {
    logEvent('autorizacoes_home', { situacao: situacao ?? undefined });
    const quantDias = data?.quantDias;
    const filtro = {
      situacao,
      situacaoDescricao: situacaoDesc,
      quantDias,
      quantDiasDescricao: labelFor(getListOptionPeriodo(), quantDias, `Últimos ${quantDias} dias`),
    };
    navigation.navigate('Autorizacao', { screen: 'Autorizacao', params: { filtro } });
  };

  if (isLoading && !data) return <Loading style={styles.state} />;
  if (!data?.resumo?.length || (isOutdated && error))
    return (
      <PressArea onPress={cartao ? reload : undefined} style={[boxStyle, styles.state]}>
        <Text look="note" style={styles.message}>
          {error
            ? 'Não foi possível carregar os dados da autorização.'
            : 'Sem dados de autorização.'}
          {cartao && ' Toque para atualizar.'}
        </Text>
      </PressArea>
    );
  return (
    <ScrollView
      contentContainerStyle={styles.tiles}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.edgeToEdge}
    >
      {data.resumo.map((item, index) => (
        <WidgetAutorizacoesItem item={item} key={String(index)} onPress={() => open(item)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** As high as the tiles, so that nothing below moves when they come. */
  state: { justifyContent: 'center', minHeight: TILE_HEIGHT, padding: space.s },
  message: { textAlign: 'center' },
  edgeToEdge: { marginHorizontal: -space.m },
  tiles: { gap: space.s, paddingHorizontal: space.m },
});
