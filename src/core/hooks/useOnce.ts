import { useEffect, useEffectEvent, useRef } from 'react';
import { useInView } from './useInView';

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
  const followed = useRef<T>(undefined);

  const arrive = useEffectEvent(() => {
    if (!isReady || value === followed.current) return;
    followed.current = value;
    if (value !== undefined && isInView()) follow(value);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what may have changed
  useEffect(() => {
    arrive();
  }, [value, isReady]);
}
