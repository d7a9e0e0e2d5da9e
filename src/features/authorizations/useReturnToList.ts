import { useNavigation } from '@/core/navigation';
import type { AutorizacaoRoutes } from './routes';

/** After a change: back to the list that the member came from. */
export function useReturnToList() {
  const navigation = useNavigation<AutorizacaoRoutes>();
  return () => {
    // Opened from a request's detail, this stack holds no list of its own.
    if (navigation.getState().routes.some(({ name }) => name === 'Autorizacao'))
      navigation.navigate('Autorizacao');
    else navigation.navigate('LiberacaoGuia', { screen: 'LiberacaoGuiaLista' }, { pop: true });
  };
}
