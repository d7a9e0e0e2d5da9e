import { useEffect, useEffectEvent } from 'react';
import { useIsCovered, useLoadByKey } from '@/core/hooks';
import { markScreen, useNavigation, useParams } from '@/core/navigation';
import type { PushData } from '@/platform/push';
import type { BoletosRoutes } from '../routes';
import { getSituacaoDebitoAutomatico, hasRequest } from './services';

/** A list that is drawn anew is handed the same notification again. */
const followed = new WeakSet<PushData>();

/** The latest request of a card. A notification about it opens its details, once. */
export function useSituacaoConta(cartao: string | undefined, notification: PushData | undefined) {
  const navigation = useNavigation<BoletosRoutes>();
  const { contaAlterada } = useParams<BoletosRoutes['Boletos']>();
  const isCovered = useIsCovered();
  const news = notification?.page === 'FaturaAlteracaoConta' ? notification : undefined;

  async function load(cartao: string) {
    const isInView = markScreen();
    const outcome = await getSituacaoDebitoAutomatico(cartao);
    if (!news || followed.has(news)) return outcome;
    followed.add(news);
    if (outcome.ok && hasRequest(outcome.data) && isInView())
      navigation.navigate('DetalhesFormaPagamento', { situacao: outcome.data, cartao });
    return outcome;
  }
  const { data, error, isLoading, reload } = useLoadByKey(cartao, load, { refresh: news });

  const catchUp = useEffectEvent(() => {
    navigation.setParams({ contaAlterada: false });
    void reload();
  });
  // Not before the member is back: a failure would open its page over their confirmation.
  useEffect(() => {
    if (contaAlterada && !isCovered) catchUp();
  }, [contaAlterada, isCovered]);

  const isKnown = !isLoading && !error && hasRequest(data);
  return { situacao: isKnown ? data : undefined, error, isLoading, reload };
}
