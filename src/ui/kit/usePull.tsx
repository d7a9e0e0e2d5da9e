import { useState } from 'react';
import { RefreshControl } from '@/platform/refreshControl';
import { colors } from '../theme';

/** Loads anew when the member pulls. Reloads that they didn't ask for go unseen. */
export function usePull(reload: () => Promise<void>, top = 0) {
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
      refreshing={isPulled}
      tintColor={colors.darkPurple}
    />
  );
}
