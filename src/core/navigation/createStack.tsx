import {
  createNavigatorFactory,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { Stack } from './Stack';

type State = StackNavigationState<ParamListBase>;
type StackRouter = Router<State, Parameters<Router<State, never>['getStateForAction']>[1]>;

/** What a route keeps when it is opened again: all but the way to an inner screen. */
function ownParams(params: object | undefined) {
  const {
    screen,
    params: inner,
    initial,
    state,
    ...own
  } = (params ?? {}) as Record<string, unknown>;
  return own;
}

/**
 * Going to a screen that is already open returns to it and adds the new parameters to its own. But
 * a covered page that is opened for one of its screens begins afresh above: what was begun in it
 * belongs to what it was opened for. `pop` says otherwise: `true` comes back, `false` never does.
 */
function returningRouter(original: StackRouter): Partial<StackRouter> {
  return {
    getStateForAction(state, action, options) {
      const { type, payload } = action as {
        type: string;
        payload?: { name: string; params?: object; pop?: boolean };
      };
      const open =
        type === 'NAVIGATE' && state.routes.findLast(({ name }) => name === payload?.name);
      const isInView = open === state.routes[state.index];
      const returns = payload?.pop ?? !('screen' in (payload?.params ?? {}));
      if (!open || !(isInView || returns))
        return original.getStateForAction(state, action, options);

      const params = { ...ownParams(open.params), ...payload?.params };
      const returning = { type, payload: { ...payload, params, pop: true, merge: false } };
      return original.getStateForAction(state, returning as unknown as typeof action, options);
    },
  };
}

function ReturningStack({ screenOptions, ...props }: NativeStackNavigatorProps) {
  return (
    <Stack
      {...props}
      screenOptions={{
        headerShown: false,
        // From iOS 26 on any swipe to the right would close a page, also one that moves a slider.
        fullScreenGestureEnabled: false,
        ...(screenOptions as object),
      }}
      UNSTABLE_router={returningRouter as never}
    />
  );
}

/** The one stack of the app: without headers of its own, and returning to open screens. */
export const createStack = createNavigatorFactory(
  ReturningStack,
) as typeof createNativeStackNavigator;
