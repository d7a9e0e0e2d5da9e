import { useState } from 'react';
import type { Loaded } from '@/core/hooks';
import { RefreshControl } from '@/platform/refreshControl';
import { colors } from '../theme';

type Pulled = Pick<Loaded<unknown>, 'isLoading' | 'reload'> & { isOutdated?: boolean };

/**
 * Loads anew when the member pulls, and shows it then. Other reloads go unseen, but for those of
 * something that has changed: until the new state is there, the old one is no fact.
 */
export function usePull({ isLoading, isOutdated = false, reload }: Pulled, top = 0) {
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await reload();
    setPulled(false);
  };

  return (
    <RefreshControl
      colors={[colors.darkPurple]}
      onRefresh={pull}
      progressViewOffset={top}
      refreshing={isPulled || (isOutdated && isLoading)}
      tintColor={colors.darkPurple}
    />
  );
}
