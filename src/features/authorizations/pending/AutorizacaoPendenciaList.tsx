import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { ListContent } from '@/ui/kit/ListContent';
import type { AutorizacaoRoutes } from '../routes';
import { getListPendencia } from '../services';
import { guias } from '../topics';
import { PendenciaItem } from './PendenciaItem';
import { substituteFor } from './situacoes';

export function AutorizacaoPendenciaList() {
  const navigation = useNavigation<AutorizacaoRoutes>();
  const { autorizacao } = useParams<AutorizacaoRoutes, 'AutorizacaoPendenciaList'>();
  const { autorizacao: numero } = autorizacao;
  const list = useLoad(getListPendencia, numero && [numero], { of: guias });
  const rows = list.data?.length === 0 ? [substituteFor(autorizacao)] : list.data;

  return (
    <ListContent
      list={{ ...list, data: numero ? rows : [] }}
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
