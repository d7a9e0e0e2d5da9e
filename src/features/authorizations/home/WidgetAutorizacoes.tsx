import { ScrollView, StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useUsuario } from '@/core/slices';
import { BoxTitle, boxStyle } from '@/ui/kit/Box';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { ReloadNote } from '@/ui/kit/ReloadNote';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { getListOptionPeriodo, labelFor } from '../search/options';
import { getResumoAutorizacao, type ResumoSituacao } from '../services';
import { guias } from '../topics';
import { TILE_HEIGHT, WidgetAutorizacoesItem } from './WidgetAutorizacoesItem';

const NOT_LOADED = 'Não foi possível carregar os dados da autorização.';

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

/** Who has no card number has no authorizations. */
const getSummary = async (cartao: Maybe<string>) =>
  cartao ? getResumoAutorizacao(cartao) : success({ resumo: [], quantDias: undefined });

function Summary() {
  const navigation = useNavigation();
  const cartao = useUsuario()?.cartao;
  const summary = useLoad(getSummary, [cartao], { of: guias, showsFailure: true });

  const open = ({ situacao, situacaoDesc }: ResumoSituacao) => {
    logEvent('autorizacoes_home', { situacao: situacao ?? undefined });
    const quantDias = summary.data?.quantDias;
    const filtro = {
      situacao,
      situacaoDescricao: situacaoDesc,
      quantDias,
      quantDiasDescricao: labelFor(getListOptionPeriodo(), quantDias, `Últimos ${quantDias} dias`),
    };
    navigation.navigate('Autorizacao', { screen: 'Autorizacao', params: { filtro } });
  };

  return (
    <Load
      failure={(retry) => <ReloadNote onPress={retry} style={styles.note} text={NOT_LOADED} />}
      load={summary}
      skeleton={<Loading style={styles.waiting} />}
    >
      {({ resumo }) =>
        resumo?.length ? (
          <ScrollView
            contentContainerStyle={styles.tiles}
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.edgeToEdge}
          >
            {resumo.map((item, index) => (
              <WidgetAutorizacoesItem item={item} key={String(index)} onPress={() => open(item)} />
            ))}
          </ScrollView>
        ) : (
          <ReloadNote
            onPress={cartao ? summary.reload : undefined}
            style={styles.note}
            text={summary.error ? NOT_LOADED : 'Sem dados de autorização.'}
          />
        )
      }
    </Load>
  );
}

/** As high as the tiles, so that nothing below moves when they come. */
const waiting = { minHeight: TILE_HEIGHT, padding: space.s };

const styles = StyleSheet.create({
  waiting,
  note: { ...boxStyle, ...waiting },
  edgeToEdge: { marginHorizontal: -space.m },
  tiles: { gap: space.s, paddingHorizontal: space.m },
});
