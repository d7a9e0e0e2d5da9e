import { useEffect, useEffectEvent, useRef } from 'react';
import { useInView } from './useInView';

/** Follows what a screen was opened for: the first value, unless the member has gone on meanwhile. */
export function useOnce<T>(value: T | undefined, follow: (value: T) => unknown) {
  const isInView = useInView();
  const isFollowed = useRef(false);

  const arrive = useEffectEvent((first: T) => {
    if (!isFollowed.current && isInView()) follow(first);
    isFollowed.current = true;
  });
  useEffect(() => {
    if (value !== undefined) arrive(value);
  }, [value]);
}
