import { StyleSheet } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { ListContent } from '@/ui/kit/ListContent';
import { Loading } from '@/ui/kit/Loading';
import { space } from '@/ui/theme';
import type { AutorizacaoRoutes } from '../routes';
import { getListPendencia } from '../services';
import { PendenciaItem } from './PendenciaItem';
import { substituteFor } from './situacoes';

export function AutorizacaoPendenciaList() {
  const navigation = useNavigation<AutorizacaoRoutes>();
  const { autorizacao } = useParams<AutorizacaoRoutes['AutorizacaoPendenciaList']>();
  const list = useLoadByKey(autorizacao.autorizacao || undefined, getListPendencia, {
    onReturn: true,
  });
  const rows = list.data?.length === 0 ? [substituteFor(autorizacao)] : list.data;

  return (
    <ListContent
      above={list.isLoading && rows && <Loading style={styles.reloading} />}
      list={{ ...list, data: autorizacao.autorizacao ? rows : [] }}
      renderRow={(pendencia) => (
        <PendenciaItem
          onPress={() => navigation.navigate('AutorizacaoPendencia', { autorizacao, pendencia })}
          pendencia={pendencia}
        />
      )}
      rowKey={({ id }, index) => id ?? index}
      title="Pendências"
    />
  );
}

const styles = StyleSheet.create({ reloading: { marginBottom: space.m } });
