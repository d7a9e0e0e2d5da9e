import { waitFor } from '@testing-library/react-native';
import { TurboModuleRegistry } from 'react-native';
import { createEvent } from '@/platform/event';
import settings from '../../firebase.json';
import { crashReports } from './crashReports.native';

const reported: string[] = [];
const firebase = {
  NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
  addListener() {},
  removeListeners() {},
  isCrashlyticsCollectionEnabled: true,
  isErrorGenerationOnJSCrashEnabled:
    settings['react-native'].crashlytics_is_error_generation_on_js_crash_enabled,
  isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
  setAttribute: async () => null,
  recordErrorPromise: async ({ message }: Error) => void reported.push(message),
};

test('what nobody caught is reported once, and ends the app only while it starts', async () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(firebase as never);
  const end = jest.fn();
  const watchPromises = jest.fn();
  ErrorUtils.setGlobalHandler(end);
  Object.assign(globalThis, {
    __DEV__: false,
    HermesInternal: { enablePromiseRejectionTracker: watchPromises },
  });
  const failWith = (message: string) => ErrorUtils.getGlobalHandler()(new Error(message), true);
  const allReported = (...messages: string[]) => waitFor(() => expect(reported).toEqual(messages));

  failWith('start');
  crashReports.catchAll();
  failWith('press');
  await allReported('press');

  // With the first report the library has put a handler of its own before.
  failWith('timer');
  await allReported('press', 'timer');
  watchPromises.mock.calls[0][0].onUnhandled(0, new Error('promise'));
  const event = createEvent();
  event.on(() => {
    throw new Error('listener');
  });
  event.emit();
  await allReported('press', 'timer', 'promise', 'listener');
  expect(end.mock.calls).toEqual([[new Error('start'), true]]);
});
