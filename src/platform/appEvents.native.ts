import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { AppState, BackHandler, Keyboard, type KeyboardEvent, Platform } from 'react-native';
import type { AppEvents, AppState as State } from '@/platform/appEvents';
import { retestDeadlines } from '@/platform/clock';
import { device } from '@/platform/device';
import { tell } from '@/platform/event';
import { fromPhone } from '@/platform/phoneError';
import { painted, whenIdle } from '@/platform/whenIdle';

// Only the iPhone says so before its keyboard moves.
const [SHOWN, HIDDEN] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

const currentState = (): State => {
  const state = AppState.currentState;
  return state === 'background' || state === 'inactive' ? state : 'active';
};

// The first picture stays until the app has something to show.
preventAutoHideAsync().catch(() => undefined);
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  noticeTimeZone();
  retestDeadlines();
});

/**
 * The engine keeps the time zone that it started with, and the offsets of 32 moments. It notices that
 * the phone has another zone only when it has to look one up, so this asks for more than it keeps.
 */
function noticeTimeZone() {
  for (let year = 1971; year < 2037; year++) new Date(Date.UTC(year, 0)).getHours();
}

export const appEvents: AppEvents = {
  state: currentState,
  onState(listener) {
    const subscription = AppState.addEventListener('change', () => tell(listener, currentState()));
    return () => subscription.remove();
  },
  onBack(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => tell(listener));
    return () => subscription.remove();
  },
  onKeyboard(listener) {
    const show = (event: KeyboardEvent) => tell(listener, true, event.endCoordinates.height);
    const subscriptions = [
      Keyboard.addListener(SHOWN, show),
      Keyboard.addListener(HIDDEN, () => tell(listener, false, 0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  hideKeyboard: () => Keyboard.dismiss(),
  showKeyboard(field) {
    // Android's back key hides it and leaves the field its focus, so a second one would be nothing.
    if (device.os === 'android' && !Keyboard.isVisible()) field?.blur();
    field?.focus();
  },
  afterPress: (run) => run(),
  painted,
  whenIdle,
  hideSplash: () => fromPhone(hideAsync),
};
