import { Keyboard } from 'react-native';
import { phone } from '@/platform/phone';
import { appEvents } from './appEvents.native';

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: async () => true }));

afterEach(() => phone.reset());

test.each([
  ['an Android whose back key has hidden it', 'android', false, ['blur', 'focus']],
  ['an Android that shows it', 'android', true, ['focus']],
  ['an iPhone', 'ios', false, ['focus']],
] as const)(
  'the keyboard comes to a field that has the focus on %s',
  (_, os, isShown, expected) => {
    phone.os = os;
    jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isShown);
    const done: string[] = [];
    appEvents.showKeyboard({ blur: () => done.push('blur'), focus: () => done.push('focus') });
    expect(done).toEqual(expected);
  },
);
