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
