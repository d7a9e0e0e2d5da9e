import { useEffect, useEffectEvent } from 'react';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import type { CampanhaRoutes, NoticiaRoutes } from '../routes';

/**
 * For the page of one publication. An answer to a frequent question or a notification's button can
 * name that page but not which publication: then all of them show.
 */
export function useAllUnlessNamed(id: Maybe<number | string>, all: 'Noticias' | 'Campanhas') {
  const navigation = useNavigation<NoticiaRoutes & CampanhaRoutes>();
  const showAll = useEffectEvent(() => navigation.replace(all));
  const isNamed = id != null;
  useEffect(() => (isNamed ? undefined : showAll()), [isNamed]);
}
