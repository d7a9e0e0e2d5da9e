import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { OneSignal } from 'react-native-onesignal';
import { phone } from '@/platform/phone';
import { permissions } from './permissions.native';

jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('expo-location', () => ({}));
jest.mock('expo-speech-recognition', () => ({}));
jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    Notifications: {
      canRequestPermission: async () => true,
      getPermissionAsync: async () => false,
      requestPermission: jest.fn(),
    },
  },
}));

afterEach(() => phone.reset());

test('Android is asked again after a question that was closed without an answer', async () => {
  const blocked = { granted: false, canAskAgain: false } as never;
  const ask = jest.mocked(requestCameraPermissionsAsync).mockResolvedValue(blocked);
  jest.mocked(getCameraPermissionsAsync).mockResolvedValue(blocked);

  phone.os = 'ios';
  expect(await permissions.request('camera')).toBe('blocked');
  expect(ask).not.toHaveBeenCalled();

  phone.os = 'android';
  expect(await permissions.request('camera')).toBe('blocked');
  expect(await permissions.request('camera')).toBe('blocked');
  expect(ask).toHaveBeenCalledTimes(1);
});

test('who refused notifications on Android is asked once a run, whatever their service says', async () => {
  for (const _ of ['at the start', 'for a new record'])
    expect(await permissions.request('notifications')).toBe('blocked');
  expect(OneSignal.Notifications.requestPermission).toHaveBeenCalledTimes(1);
});
