import { useEffect, useEffectEvent, useRef } from 'react';
import { isFailureInView } from '@/core/http';
import { useInView, useIsCovered } from './useInView';

/**
 * Follows what a screen was opened for, each time once, unless the member has gone on meanwhile.
 * Where that takes something which has to be loaded first, it waits until it `isReady`.
 */
export function useOnce<T>(
  value: T | undefined,
  follow: (value: T) => unknown,
  isReady: boolean = true,
) {
  const isInView = useInView();
  const isCovered = useIsCovered();
  const followed = useRef<T>(undefined);

  const arrive = useEffectEvent(() => {
    if (!isReady || value === followed.current) return;
    // Beneath the support page, whose failure held it up, it is still what the member came for.
    if (!isInView() && isFailureInView()) return;
    followed.current = value;
    if (value !== undefined && isInView()) follow(value);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what may have changed
  useEffect(() => {
    arrive();
  }, [value, isReady, isCovered]);
}
