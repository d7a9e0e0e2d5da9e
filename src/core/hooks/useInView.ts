import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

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
