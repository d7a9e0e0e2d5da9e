import { CommonActions } from '@react-navigation/native';
import { act, renderAsync, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { App } from '@/app/App';
import { PAGES } from '@/app/PagesStack';
import { type Started, start } from '@/app/start';
import { setTransport } from '@/core/http';
import { createStack, type Routes, topLevelNavigationRef } from '@/core/navigation';
import { initAuthUser, login } from '@/core/session';
import { visibleHomeTour } from '@/core/slices';
import { getState } from '@/core/store';
import { HeaderSaudacao } from '@/features/home/components/HeaderSaudacao';
import { home } from '@/features/home/feature';
import { PushNotificationRedirect } from '@/features/notifications';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone';
import { isCut, playedFetch, playedSocket } from '@/platform/playedLine';
import { createBackend } from '../../backend/backend';
import { inProcess, localWebSocket } from '../../backend/inProcess';
import { seedPeople } from '../../backend/seeds/people';
import { inView } from './inView';

const local = createBackend({ now: clock.date, after: clock.after });
Object.assign(globalThis, {
  fetch: playedFetch(fetch),
  WebSocket: playedSocket(localWebSocket(local)),
});

/** The back end's controls: scripted answers, the log of requests, members' records. */
export const backend = local.control;

let started: Started | undefined;

type Line = ReturnType<typeof inProcess>;
let line: Line;

/** Lays something over the way to the back end, and over what lies there already. */
function overLine(over: (send: Line) => Line) {
  line = over(line);
  setTransport(line);
}

/** An ordinary day: no test meets midnight, the end of a month or another year unless it sets the clock. */
const morning = new Date('2026-09-16T10:00');

beforeEach(() => {
  phone.reset();
  // What the app remembers of the test before is not of this moment.
  phone.clock.set(morning.setMinutes(morning.getMinutes() + 1));
  // A test pays only for the screens that it opens.
  phone.set({ savesData: true });
  backend.reset();
  line = inProcess(local);
  overLine((send) => async (message) => {
    if (isCut()) throw new Error('Network Error');
    return send(message);
  });
});

afterEach(async () => {
  for (const open of gates) open();
  gates = [];
  const stopSaving = await started?.restored;
  await stopSaving?.();
  started = undefined;
});

/** What a failed test still holds would keep the app waiting in those after it. */
let gates: (() => void)[] = [];

function gate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  gates.push(open);
  return { opened, release: () => act(async () => open()) };
}

/**
 * Keeps the answers to such addresses on their way, until what it returns is called; all of them, or
 * the first `times`.
 */
export function holdAnswers(address: RegExp, times = Infinity) {
  const { opened, release } = gate();
  let left = times;
  overLine((send) => async (message) => {
    const isHeld = address.test(message.url ?? '') && left-- > 0;
    const answer = await send(message);
    if (isHeld) await opened;
    return answer;
  });
  return release;
}

/** Keeps changes from reaching the back end, in the same way. Loads overtake them. */
export function holdChanges(address: RegExp) {
  const { opened, release } = gate();
  overLine((send) => async (message) => {
    if (message.method?.toUpperCase() !== 'GET' && address.test(message.url ?? '')) await opened;
    return send(message);
  });
  return release;
}

/** The back end takes the next change at such an address, and its answer is lost on the way. */
export function loseAnswer(address: RegExp) {
  let isLost = false;
  overLine((send) => async (message) => {
    const answer = await send(message);
    const isChange = message.method?.toUpperCase() !== 'GET';
    if (isLost || !isChange || !address.test(message.url ?? '')) return answer;
    isLost = true;
    throw new Error('Network Error');
  });
}

interface Options {
  /** A seed person, by the first part of their e-mail address: "marina". */
  as?: string;
  /** What the screen or route is opened with. */
  params?: object;
  /** Routes that the screen leads to. They show nothing; `currentRoute` tells when one is open. */
  routes?: (keyof Routes)[];
  /** Draws the home beneath the route, for a test that goes there or follows what it does. */
  home?: boolean;
  /** The guided tour opens after a sign-in, as it does for members. Otherwise it counts as seen. */
  tour?: boolean;
}

/**
 * Draws one screen, a route of the app, or the app as it opens, inside the real providers, store
 * and client. Each test begins with a fresh phone and back end; script them before the call.
 */
export async function renderApp(
  what?: ReactElement | keyof Routes,
  {
    as,
    params,
    routes = [],
    home: isHomeDrawn = !what || what === 'Home',
    tour = false,
  }: Options = {},
) {
  PAGES.Home = isHomeDrawn ? home.pages.Home : HomeLeftOut;
  started = start();
  await started.restored;
  const isScreen = typeof what === 'object';
  if (!isScreen && !tour) skipTours(started);
  if (as) await signIn(as);

  const children = isScreen ? <Around routes={routes}>{what}</Around> : undefined;
  const drawn = await renderAsync(<App {...started}>{children}</App>);
  // A query that finds nothing prints this.
  const { toJSON } = drawn;
  drawn.toJSON = () => inView(toJSON() as ReactTestRendererJSON);
  if (what) await open(isScreen ? 'Screen' : what, params);
}

/**
 * What other screens count on of the home: it learns the member's contracts, and opens what a
 * notification points to. The rest is the largest screen, and most tests never see it.
 */
const HomeLeftOut = () => (
  <>
    <PushNotificationRedirect />
    <HeaderSaudacao />
    <Text>{"The home isn't drawn without `renderApp(…, { home: true })`."}</Text>
  </>
);

/** Name and parameters of the screen in view. */
export const currentRoute = () => {
  const { name, params } = topLevelNavigationRef.getCurrentRoute() ?? {};
  return { name, params };
};

/** The messages in the queue of toasts. */
export const toasts = () => getState().toast.map(({ message }) => message);

/** Waits until the screen of that name is in view. */
export const isAt = (name: string) => waitFor(() => expect(currentRoute().name).toBe(name));

/** Signs in as a seed person, without the screens. */
export async function signIn(name: string) {
  const person = seedPeople.find((each) => each.login.startsWith(`${name}@`));
  if (!person) throw new Error(`Nobody signs in as ${name}`);
  const signedIn = await login({ username: person.login, password: person.password });
  if (!signedIn.ok) throw new Error(signedIn.error.message);
  await initAuthUser(signedIn.data);
}

/** However somebody signs in, and however often. */
function skipTours({ store }: Started) {
  store.subscribe(() => {
    const { auth, homeTour } = store.getState();
    if (auth.isAuthenticated && homeTour) store.dispatch(visibleHomeTour(false));
  });
}

/** Opens a route on top of the screen in view. */
export const open = (name: string, params?: object) =>
  act(async () => topLevelNavigationRef.dispatch(CommonActions.navigate(name, params)));

const Stack = createStack<Record<string, object | undefined>>();
const Nothing = () => null;

/** The screen with the one it was opened from beneath it, and those it leads to. */
function Around({ children, routes }: { children: ReactElement; routes: string[] }) {
  return (
    <Stack.Navigator>
      <Stack.Screen component={Nothing} name="Before" />
      <Stack.Screen name="Screen">{() => children}</Stack.Screen>
      {routes.map((name) => (
        <Stack.Screen component={Nothing} key={name} name={name} />
      ))}
    </Stack.Navigator>
  );
}
