import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useSyncExternalStore } from 'react';

/** For what ends late: tells whether this component is still there, and no screen covers its own. */
export function useInView() {
  const screen = use(NavigationContext);
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return () => isMounted.current && (screen?.isFocused() ?? true);
}

/** Whether another screen covers this component's own. Nothing covers what belongs to none. */
export function useIsCovered() {
  const screen = use(NavigationContext);

  const follow = (changed: () => void) => {
    const stops = [screen?.addListener('focus', changed), screen?.addListener('blur', changed)];
    return () => {
      for (const stop of stops) stop?.();
    };
  };
  return useSyncExternalStore(follow, () => screen?.isFocused() === false);
}
