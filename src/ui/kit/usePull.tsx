import { useEffect, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { PAGE_SLIDE } from '@/core/config';
import { type Loaded, useIsCovered } from '@/core/hooks';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { RefreshControl } from '@/platform/refreshControl';
import { colors } from '../theme';

type Pulled = Pick<Loaded<unknown>, 'isLoading' | 'reload'> & { isOutdated?: boolean };

/** A spinner that begins or ends out of sight stays on an iPhone for good, with the page moved down. */
function useCanSpin() {
  const isOnIphone = device.os === 'ios';
  const isCovered = useIsCovered();
  const [isInPlace, setInPlace] = useState(false);
  useEffect(() => {
    if (!isOnIphone || isCovered) return undefined;
    const cancel = clock.after(PAGE_SLIDE, () => setInPlace(true));
    return () => {
      cancel();
      setInPlace(false);
    };
  }, [isOnIphone, isCovered]);
  return !isOnIphone || (isInPlace && !isCovered);
}

/** By itself, so that a page that has come into place draws nothing else anew. */
function PullControl({ refreshing, ...props }: RefreshControlProps) {
  return <RefreshControl {...props} refreshing={useCanSpin() && refreshing} />;
}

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
    <PullControl
      colors={[colors.darkPurple]}
      onRefresh={pull}
      progressViewOffset={top}
      refreshing={isPulled || (isOutdated && isLoading)}
      tintColor={colors.darkPurple}
    />
  );
}
