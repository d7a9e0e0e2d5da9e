import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useNavigator,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Routes, RoutesWith } from './routes';

/**
 * The navigator of this screen. `navigate` takes the routes everybody reaches and the screens of
 * the stack given; a screen that is open already is returned to, with the new parameters added.
 */
// biome-ignore lint/complexity/noBannedTypes: a screen outside any feature stack adds no routes
export const useNavigation = <Inner extends object = {}>() =>
  useNavigator<NativeStackNavigationProp<RoutesWith<Inner>>>();

/** What this screen was opened with: `useParams<CadastroRoutes, 'EmailSenha'>()`. */
export const useParams = <Table extends object, Name extends keyof Table>() =>
  (useRoute().params ?? {}) as NonNullable<Table[Name]>;

const needs = new Map<string, () => boolean>();

/** Some builds have no use for these pages: where the test of one says no, nothing leads there. */
export function noteNeeds(tests: { [Name in keyof Routes]?: () => boolean }) {
  for (const [route, test] of Object.entries(tests)) needs.set(route, test);
}

/** Tells of any route whether this screen has a way to it: menus leave out what doesn't exist. */
export function useRouteTest() {
  const nearest: NavigationProp<ParamListBase> = useNavigator();
  return (name: string) => {
    let navigator: typeof nearest | undefined = nearest;
    while (navigator && !navigator.getState()?.routeNames.includes(name))
      navigator = navigator.getParent();
    return navigator !== undefined && needs.get(name)?.() !== false;
  };
}

/** Whether this screen has a way to the route. A link that would lead nowhere is left out. */
// biome-ignore lint/complexity/noBannedTypes: as above
export const useCanOpen = <Inner extends object = {}>(
  name: string & keyof RoutesWith<NoInfer<Inner>>,
) => useRouteTest()(name);
