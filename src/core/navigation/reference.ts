import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native';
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

/** Notes the screen in view. What it returns tells later whether that one still is. */
export function markScreen() {
  const key = keysInView().at(-1);
  return () => key === undefined || keysInView().includes(key);
}

/** Closes the pages between the home and the one in view. */
export function dropCoveredPages() {
  const pages = NavigationService()?.getRootState()?.routes[0]?.state as
    | NavigationState
    | undefined;
  if (!pages || pages.routes.length < 3) return;
  const routes = pages.routes.filter((_, place) => place === 0 || place === pages.index);
  const reset = CommonActions.reset({ ...pages, routes, index: 1 });
  NavigationService()?.dispatch({ ...reset, target: pages.key });
}

/** Whether a navigator between the screen in view and the root knows the route. */
function isReachable(name: string, state: Partial<PartialState> | undefined): boolean {
  if (!state?.routes) return false;
  const inView = state.routes[state.index ?? state.routes.length - 1];
  return state.routeNames?.includes(name) || isReachable(name, inView?.state as PartialState);
}

/** Whether the screen in view has a way to the route: menus leave out what does not exist here. */
const canOpenFromHere = (name: string) => isReachable(name, NavigationService()?.getRootState());

/** Opens a route from anywhere. False where the member's place in the app has no way to it. */
export function openFromAnywhere<Name extends keyof Routes>(name: Name, params: Routes[Name]) {
  if (!canOpenFromHere(name)) return false;
  NavigationService()?.dispatch(CommonActions.navigate(name, params));
  return true;
}
