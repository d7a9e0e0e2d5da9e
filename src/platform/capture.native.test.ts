import { act, renderHook } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { useCapture } from './capture.native';

const ROOM = 'https://meet.example/sala';
const LOGIN = 'https://login.example/';
const CALL = 'https://consulta.example/';
const NEWS = 'https://noticias.example/';
const TAP = 'tap';

afterEach(() => phone.reset());

/** Each step is a page that comes, a tap, or a wait. */
test.each<[string, boolean, (string | number)[]]>([
  ['the room', true, [ROOM]],
  ["where the room's sign-in leads by itself", true, [LOGIN, CALL]],
  ['the same after an impatient tap', true, [LOGIN, TAP, 2000, CALL]],
  ['what a link of the call leads to', false, [LOGIN, CALL, TAP, NEWS]],
  ['what a link leads to that was read aloud', false, [LOGIN, CALL, 30_000, NEWS]],
  ['the call, back from there', true, [LOGIN, CALL, TAP, NEWS, `${CALL}sala`]],
  ['the room, back from there', true, [LOGIN, CALL, TAP, NEWS, TAP, ROOM]],
  ['what comes by itself after a link', false, [LOGIN, CALL, TAP, NEWS, LOGIN]],
])('%s has the camera: %s', (_, isGranted, steps) => {
  const { result } = renderHook(useCapture, { initialProps: { callSite: ROOM, signsIn: true } });
  const visit = (url: string) => {
    result.current.leadOn({ navigationType: 'other', isTopFrame: true });
    // On a poor line the page before stays on show until the next one answers.
    phone.clock.advance(5000);
    result.current.show({ url, loading: true });
  };
  for (const step of steps) {
    act(() => {
      if (typeof step === 'number') phone.clock.advance(step);
      else if (step === TAP) result.current.touch();
      else visit(step);
    });
    act(() => {
      if (typeof step === 'string' && step !== TAP)
        result.current.show({ url: step, loading: false });
    });
  }
  expect(result.current.isGranted).toBe(isGranted);
});
