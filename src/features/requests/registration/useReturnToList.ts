import { useNavigation } from '@/core/navigation';
import type { AlteracaoCadastralRoutes } from './routes';

/**
 * After a change: to the family's records. Who came from elsewhere, such as a blocked card, has no
 * list below yet, and a way back into the form just sent would send it again.
 */
export function useReturnToList() {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  return () => {
    const [first] = navigation.getState().routes;
    if (first?.name === 'AlteracaoCadastral') navigation.popToTop();
    else navigation.reset({ index: 0, routes: [{ name: 'AlteracaoCadastral' }] });
  };
}
