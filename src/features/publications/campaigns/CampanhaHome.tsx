import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useRouteTest } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { campanhas } from '../topics';
import { isOffered } from './onPressCampanha';
import { type CampanhaInstitucional, getCampanhas, unreadIn } from './services';

const NOT_READ_YET: CampanhaInstitucional[] = [];

/**
 * Counts the unread campaigns for the menu anew once one was read, be it from a banner, a pop-up or a
 * notification. Until then the list's own count holds. Draws nothing.
 */
export function CampanhaHome() {
  const isAllowed = usePermission(F.PAGE_CAMPANHA_INSTITUCIONAL);
  const hasRoute = useRouteTest();

  useLoad(getCampanhas, isAllowed && [], {
    of: campanhas,
    given: NOT_READ_YET,
    save(all: CampanhaInstitucional[]) {
      const offered = all.filter((campanha) => isOffered(campanha, hasRoute));
      dispatch(setBadge({ [F.PAGE_CAMPANHA_INSTITUCIONAL]: unreadIn(offered) }));
    },
  });
  return null;
}
