import { useNavigation } from '@/core/navigation';
import type { ItemSolicitacao, Solicitacao } from '../../records';
import type { LiberacaoGuiaRoutes } from '../../routes';
import { useSolicitacao } from '../draft';

/** The ways out of the wizard once the back end has the request. The draft of it ends. */
export function useEndOfRequest(solicitacao: Solicitacao | undefined) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { data, begin } = useSolicitacao();
  const sentFor = { id: solicitacao?.id, cartao: data.cartao };

  return {
    toList() {
      begin();
      navigation.navigate('LiberacaoGuiaLista', { sentFor });
    },
    /** The list is all that lies beneath. */
    toDetail(item: ItemSolicitacao) {
      begin();
      navigation.reset({
        index: 1,
        routes: [
          { name: 'LiberacaoGuiaLista', params: { sentFor } },
          { name: 'DetalheSolicitacao', params: { item } },
        ],
      });
    },
  };
}
