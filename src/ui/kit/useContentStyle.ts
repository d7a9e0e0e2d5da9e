import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appEvents } from '@/platform/appEvents';
import { space } from '../theme';

/** The space around what scrolls: clear of a header that reaches to `top`, and of the phone's edge. */
export function useContentStyle(padding: boolean, top = 0) {
  const { bottom } = useSafeAreaInsets();
  const [isKeyboardShown, setKeyboardShown] = useState(false);

  useEffect(() => appEvents.onKeyboard(setKeyboardShown), []);

  const around = padding ? space.m : 0;

  return {
    flexGrow: 1,
    padding: around,
    paddingTop: top + around,
    paddingBottom: around + (isKeyboardShown ? 0 : bottom),
  };
}
