import { useNavigation } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { guidesChanged } from './changes';
import type { SentFor } from './releases/routes';
import type { AutorizacaoRoutes } from './routes';

/** After a change: back to the list that the member came from, which loads anew. */
export function useReturnToList(more?: { sentFor: SentFor }) {
  const navigation = useNavigation<AutorizacaoRoutes>();
  return () => {
    guidesChanged.emit();
    const params = { ...more, update: clock.now() };
    // Opened from a request's detail, this stack holds no list of its own.
    if (navigation.getState().routes.some(({ name }) => name === 'Autorizacao'))
      navigation.navigate('Autorizacao', params);
    else navigation.navigate('LiberacaoGuia', { screen: 'LiberacaoGuiaLista', params });
  };
}
