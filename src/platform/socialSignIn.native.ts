import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import {
  type AppleAuthenticationFullName,
  AppleAuthenticationScope as AppleScope,
  AppleAuthenticationCredentialState as AppleState,
  getCredentialStateAsync,
  isAvailableAsync,
  signInAsync,
} from 'expo-apple-authentication';
import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import { fromMember, PhoneError } from '@/platform/phoneError';
import type { Account, Provider, SocialSignIn } from '@/platform/socialSignIn';

type Result = Promise<Account | undefined>;

async function signInWithGoogle(): Result {
  await GoogleSignin.hasPlayServices().catch(() => {
    throw new PhoneError('unavailable');
  });
  // Else Google takes the last account without asking.
  await GoogleSignin.signOut().catch(() => {});
  const { data } = await GoogleSignin.signIn().catch((error) => {
    if (error.code === statusCodes.IN_PROGRESS) return { data: null };
    throw error;
  });
  if (!data?.idToken) return undefined;
  const { name, email } = data.user;
  return { provider: 'google', token: data.idToken, name: name ?? '', email };
}

async function signInWithFacebook(): Result {
  Settings.initializeSDK();
  const wanted = ['email', 'public_profile'];
  const login = await LoginManager.logInWithPermissions(wanted).catch(() => undefined);
  if (!login || login.isCancelled) return undefined;
  try {
    const access = await AccessToken.getCurrentAccessToken();
    if (!access) {
      LoginManager.logOut();
      return undefined;
    }
    const profile = await facebookProfile();
    if (!profile) return undefined;
    const { name = '', email } = profile;
    return { provider: 'facebook', token: access.accessToken, name, email };
  } catch (error) {
    LoginManager.logOut();
    throw error;
  }
}

/** Nothing when Facebook answers with an error. */
function facebookProfile(): Promise<{ name?: string; email?: string } | undefined> {
  return new Promise((resolve) => {
    const parameters = { fields: { string: 'email,name' } };
    const request = new GraphRequest('/me', { parameters }, (error, profile) =>
      resolve(error ? undefined : profile),
    );
    new GraphRequestManager().addRequest(request).start();
  });
}

/** Apple tells the name at the first sign-in only, and in parts. */
const fullName = (name: AppleAuthenticationFullName | null) =>
  [name?.namePrefix, name?.givenName, name?.middleName, name?.familyName, name?.nameSuffix]
    .filter(Boolean)
    .join(' ');

const APPLE_SILENT = ['ERR_REQUEST_CANCELED', 'ERR_REQUEST_UNKNOWN'];

async function signInWithApple(): Result {
  if (!(await isAvailableAsync())) throw new PhoneError('unavailable');
  const requestedScopes = [AppleScope.EMAIL, AppleScope.FULL_NAME];
  const credential = await signInAsync({ requestedScopes }).catch((error) => {
    if (APPLE_SILENT.includes(error.code)) return undefined;
    throw error;
  });
  if (!credential?.identityToken) return undefined;
  const state = await getCredentialStateAsync(credential.user);
  if (state !== AppleState.AUTHORIZED) return undefined;
  return {
    provider: 'apple',
    token: credential.identityToken,
    name: fullName(credential.fullName),
    email: credential.email ?? undefined,
    authorizationCode: credential.authorizationCode ?? undefined,
  };
}

const SIGN_IN: Record<Provider, () => Result> = {
  google: signInWithGoogle,
  facebook: signInWithFacebook,
  apple: signInWithApple,
};

export const socialSignIn: SocialSignIn = {
  configure: ({ googleClientId }) =>
    GoogleSignin.configure({ webClientId: googleClientId, offlineAccess: true }),
  signIn: (provider) => fromMember(() => SIGN_IN[provider]()),
  signOut: (provider) =>
    fromMember(async () => {
      if (provider === 'google') await GoogleSignin.signOut();
      if (provider === 'facebook') LoginManager.logOut();
    }),
};
