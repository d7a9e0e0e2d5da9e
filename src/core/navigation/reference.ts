import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { appEvents } from '@/platform/appEvents';
import type { Routes } from './routes';

/** Reaches the navigator from code that is not a screen. */
export const topLevelNavigationRef =
  createNavigationContainerRef<{
    [Name in keyof Routes]: Routes[Name];
  }>();

/** The navigator; absent until the container is ready. */
export const NavigationService = () =>
  topLevelNavigationRef.isReady() ? topLevelNavigationRef.current : undefined;

/** The back key where no screen takes it. It listens before any of them, so it is asked last. */
appEvents.onBack(() => {
  const navigator = NavigationService();
  if (!navigator?.canGoBack()) return false;
  navigator.goBack();
  return true;
});

type PartialState = Pick<NavigationState, 'routeNames' | 'routes' | 'index'>;

/** The keys of the screens in view, from the root flow inwards. */
function keysInView(
  state: Partial<PartialState> | undefined = NavigationService()?.getRootState(),
): string[] {
  const route = state?.routes?.[state.index ?? state.routes.length - 1];
  return route ? [route.key, ...keysInView((route.state ?? {}) as PartialState)] : [];
}

/** The key of the innermost page in view. Its tabs are parts of it. */
function pageIn(state?: NavigationState): string | undefined {
  const route = state?.type === 'stack' ? state.routes[state.index] : undefined;
  return route && (pageIn(route.state as NavigationState) ?? route.key);
}

const followPages = (changed: () => void) => topLevelNavigationRef.addListener('state', changed);

/** Tells what stands outside of all pages which one is in view. */
export const usePageInView = () =>
  useSyncExternalStore(followPages, () => pageIn(NavigationService()?.getRootState()));

/** Notes the screen in view. What it returns tells later whether that one still is. */
export function markScreen() {
  const key = keysInView().at(-1);
  return () => key === undefined || keysInView().includes(key);
}

/** The app's pages with all that is open in them: a navigator knows only what it has heard of its own. */
export const openPages = () =>
  NavigationService()?.getRootState()?.routes[0]?.state as NavigationState | undefined;

/** Closes the pages between the home and the one in view. */
export function dropCoveredPages() {
  const pages = openPages();
  if (!pages || pages.routes.length < 3) return;
  const routes = pages.routes.filter((_, place) => place === 0 || place === pages.index);
  const reset = CommonActions.reset({ ...pages, routes, index: 1 });
  NavigationService()?.dispatch({ ...reset, target: pages.key });
}

/** The outermost navigator around the screen in view that knows the route. */
function holderOf(
  name: string,
  state: Partial<NavigationState> | undefined,
): Partial<NavigationState> | undefined {
  if (!state?.routes) return undefined;
  if (state.routeNames?.includes(name)) return state;
  const inView = state.routes[state.index ?? state.routes.length - 1];
  return holderOf(name, inView?.state as typeof state);
}

/** Opens a route from anywhere. False where the member's place in the app has no way to it. */
export function openFromAnywhere<Name extends keyof Routes>(name: Name, params: Routes[Name]) {
  const holder = holderOf(name, NavigationService()?.getRootState());
  if (!holder) return false;
  // A stack and its first screen may share a name, but only the stack knows its other screens.
  const target = params && 'screen' in params ? holder.key : undefined;
  // What was begun on a covered page, such as a request for support, is of something else.
  const pop = params === undefined;
  NavigationService()?.dispatch({ ...CommonActions.navigate(name, params, { pop }), target });
  return true;
}
