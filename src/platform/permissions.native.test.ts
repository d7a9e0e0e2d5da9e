import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { phone } from '@/platform/phone';
import { permissions } from './permissions.native';

jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('expo-location', () => ({}));
jest.mock('expo-speech-recognition', () => ({}));
jest.mock('react-native-onesignal', () => ({}));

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
