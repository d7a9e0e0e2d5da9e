import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { signInAsync } from 'expo-apple-authentication';
import { LoginManager, Profile } from 'react-native-fbsdk-next';
import { phone } from '@/platform/phone';
import { socialSignIn } from './socialSignIn.native';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { hasPlayServices: async () => true, signIn: jest.fn(), signOut: jest.fn() },
}));
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  isAvailableAsync: async () => true,
  signInAsync: jest.fn(),
}));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  LoginManager: { logInWithPermissions: jest.fn(), logOut: jest.fn() },
  AuthenticationToken: { getAuthenticationTokenIOS: async () => ({ authenticationToken: 'id' }) },
  Profile: { getCurrentProfile: jest.fn() },
}));

afterEach(() => phone.reset());

test('Facebook on an iPhone needs no tracking, and is silent only when given up', async () => {
  phone.os = 'ios';
  const logIn = jest.mocked(LoginManager.logInWithPermissions);
  const profile = jest.mocked(Profile.getCurrentProfile);

  logIn.mockResolvedValue({ isCancelled: false });
  profile.mockResolvedValueOnce({ name: 'Marina', email: 'marina@example.com' });
  expect(await socialSignIn.signIn('facebook')).toMatchObject({ token: 'id', name: 'Marina' });
  expect(logIn).toHaveBeenCalledWith(expect.anything(), 'limited');
  expect(LoginManager.logOut).toHaveBeenCalledTimes(1);

  profile.mockResolvedValueOnce(null);
  await expect(socialSignIn.signIn('facebook')).rejects.toThrow('without a profile');
  expect(LoginManager.logOut).toHaveBeenCalledTimes(2);

  logIn.mockRejectedValueOnce(new Error('Login Failed'));
  await expect(socialSignIn.signIn('facebook')).rejects.toThrow('Login Failed');

  logIn.mockResolvedValueOnce({ isCancelled: true });
  expect(await socialSignIn.signIn('facebook')).toBeUndefined();
});

test('Google keeps no session on the phone, and one that it keeps all the same hurts nobody', async () => {
  const user = { name: 'Marina', email: 'marina@example.com' };
  const done: string[] = [];
  jest.mocked(GoogleSignin.signOut).mockImplementation(async () => {
    done.push('out');
    throw new Error('17');
  });
  jest.mocked(GoogleSignin.signIn).mockImplementation(async () => {
    done.push('in');
    return { type: 'success', data: { idToken: 'id', user } } as never;
  });
  expect(await socialSignIn.signIn('google')).toMatchObject({ token: 'id', ...user });
  expect(done).toEqual(['out', 'in', 'out']);
});

test('Apple is silent when given up, and where the iPhone itself misses an account', async () => {
  const fail = (code: string) =>
    jest.mocked(signInAsync).mockRejectedValueOnce(Object.assign(new Error(code), { code }));
  for (const code of ['ERR_REQUEST_CANCELED', 'ERR_REQUEST_UNKNOWN']) {
    fail(code);
    expect(await socialSignIn.signIn('apple')).toBeUndefined();
  }
  fail('ERR_REQUEST_FAILED');
  await expect(socialSignIn.signIn('apple')).rejects.toThrow('ERR_REQUEST_FAILED');
});
