import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation';
import type { CampanhaRoutes, NoticiaRoutes } from '../routes';

/**
 * For the page of one publication. An answer to a frequent question or a notification's button can
 * name that page but not which publication: then all of them show.
 */
export function useAllInstead(isNamed: boolean, all: 'Noticias' | 'Campanhas') {
  const navigation = useNavigation<NoticiaRoutes & CampanhaRoutes>();
  const showAll = useEffectEvent(() => navigation.replace(all));
  useEffect(() => (isNamed ? undefined : showAll()), [isNamed]);
}
