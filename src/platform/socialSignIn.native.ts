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
  AuthenticationToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Profile,
  Settings,
} from 'react-native-fbsdk-next';
import { device } from '@/platform/device';
import { fromMember, fromPhone, PhoneError } from '@/platform/phoneError';
import type { Account, Provider, SocialSignIn } from '@/platform/socialSignIn';

type Result = Promise<Account | undefined>;

const noProfile = () => new PhoneError('failed', 'The sign-in ended without a profile');

async function signInWithGoogle(): Result {
  await GoogleSignin.hasPlayServices().catch(() => {
    throw new PhoneError('unavailable');
  });
  // Else Google takes the last account without asking, where its own sign-out had failed.
  await GoogleSignin.signOut().catch(() => {});
  const { data } = await GoogleSignin.signIn().catch((error) => {
    if (error.code === statusCodes.IN_PROGRESS) return { data: null };
    throw error;
  });
  if (!data) return undefined;
  if (!data.idToken) throw noProfile();
  const { name, email } = data.user;
  return { provider: 'google', token: data.idToken, name: name ?? '', email };
}

/**
 * iPhones give a working access token only to apps that may track the member. The limited login
 * needs no such right: it gives a signed identity token, and the profile with it.
 */
async function signInWithFacebook(): Result {
  Settings.initializeSDK();
  const login = await LoginManager.logInWithPermissions(['email', 'public_profile'], 'limited');
  if (login.isCancelled) return undefined;
  const read = device.os === 'ios' ? limitedLogin : classicLogin;
  const { token, profile } = await fromPhone(read, FACEBOOK_TIMEOUT);
  if (!token || !profile) throw noProfile();
  const { name, email } = profile;
  return { provider: 'facebook', token, name: name ?? '', email: email ?? undefined };
}

const FACEBOOK_TIMEOUT = 30_000;

interface FacebookLogin {
  token?: string;
  profile?: { name?: string | null; email?: string | null } | null;
}

const limitedLogin = async (): Promise<FacebookLogin> => ({
  token: (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken,
  profile: await Profile.getCurrentProfile(),
});

const classicLogin = async (): Promise<FacebookLogin> => ({
  token: (await AccessToken.getCurrentAccessToken())?.accessToken,
  profile: await askedProfile(),
});

/** Nothing when Facebook answers with an error. */
function askedProfile(): Promise<FacebookLogin['profile']> {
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

/** The member gave up; or the phone has no Apple account, and has said so itself. */
const SILENT = ['ERR_REQUEST_CANCELED', 'ERR_REQUEST_UNKNOWN'];

async function signInWithApple(): Result {
  if (!(await isAvailableAsync())) throw new PhoneError('unavailable');
  const requestedScopes = [AppleScope.EMAIL, AppleScope.FULL_NAME];
  const credential = await signInAsync({ requestedScopes }).catch((error) => {
    if (SILENT.includes(error.code)) return undefined;
    throw error;
  });
  if (!credential) return undefined;
  const state = await getCredentialStateAsync(credential.user);
  if (!credential.identityToken || state !== AppleState.AUTHORIZED) throw noProfile();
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

async function signOut(provider: Provider) {
  if (provider === 'google') await GoogleSignin.signOut();
  if (provider === 'facebook') LoginManager.logOut();
}

export const socialSignIn: SocialSignIn = {
  configure: ({ googleClientId }) =>
    GoogleSignin.configure({ webClientId: googleClientId, offlineAccess: true }),
  // Nobody waits for the sign-out: the token stays good, and a session kept on the phone would
  // offer this account to the next member.
  signIn: (provider) =>
    fromMember(SIGN_IN[provider]).finally(() => void signOut(provider).catch(() => {})),
  signOut: (provider) => fromMember(() => signOut(provider)),
};
