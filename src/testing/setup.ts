// Runs before each test file, once Jest's functions exist.

// First: its hook has to run before the library's own.
import './end';

import { configure, render } from '@testing-library/react-native';
import * as React from 'react';
import { TurboModuleRegistry, View } from 'react-native';

// A failed expectation prints what it got: of an element its name, since the whole tree behind it
// takes seconds, over and over while `waitFor` tries again.
const { root, unmount } = render(React.createElement(View));
Object.assign(Object.getPrototypeOf(root), {
  toJSON(this: typeof root) {
    return `<${this.type} "${this.props.accessibilityLabel ?? this.props.children}">`;
  },
});
unmount();

// On a busy machine an answer may take far longer than the usual second.
configure({ asyncUtilTimeout: 30_000 });

// React reads the time at every element; the preset's mock would remember each call for ever.
Object.assign(performance, { now: Date.now });

// React notes at every element who made it, a hundred frames deep: an eighth of all work in tests.
// As if too many had been made already, it leaves that out.
const REACT_STATE = '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE';
Object.defineProperty(Reflect.get(React, REACT_STATE), 'recentlyCreatedOwnerStacks', {
  get: () => Number.POSITIVE_INFINITY,
  set() {},
});

// Expo's own fetch needs a phone; Node's reaches the servers that tests start.
Object.assign(globalThis, { fetch: Reflect.get(globalThis, 'originalfetch') ?? fetch });

// The real provider waits for a phone to measure itself.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Libraries for phones run with their own code; only what they ask of the phone itself is empty.
const nativeModules: Record<string, object> = {};
Object.assign(TurboModuleRegistry, {
  getEnforcing(name: string) {
    nativeModules[name] ??= TurboModuleRegistry.get(name) ?? {};
    return nativeModules[name];
  },
});

// A stack and its first screen may share a name.
const { warn } = console;
console.warn = (...message) => {
  if (!/^Found screens with the same name/.test(String(message[0]))) warn(...message);
};

// Timers that the app left running would keep the test process alive.
afterAll(() => Reflect.get(globalThis, 'phone')?.reset());
