import {
  apiClient,
  attempt,
  CLIENT_CREDENTIAL,
  type LookUp,
  NotRenewed,
  orFailure,
  refreshToken,
  request,
  service,
  success,
} from '@/core/http';
import type { Received } from '@/core/maybe';
import type { Beneficiario } from '@/core/member';
import { authenticate, visibleTour } from '@/core/slices';
import { dispatch } from '@/core/store';
import { saveCacheUser } from './contractCache';
import { deletion } from './deletion';
import { beginSignIn, type Step } from './entering';
import { leaving } from './leaving';
import { getBeneficiario, storeRecord } from './record';
import { cleanUpsDone } from './signOut';
import {
  asHolder,
  clearToken,
  forgetSaved,
  hasTokens,
  holderIdentity,
  memberToken,
  resumeSession,
  saveToken,
  type TokenResponse,
} from './tokens';

/** Form fields of a sign-in: by password, or through a provider's account. */
export interface Credentials {
  username?: string;
  password: string;
  appId?: string;
  password_type?: string;
  authorizationCode?: string;
}

export type SignIn = [accessToken: string, beneficiario: Beneficiario];

/** Refusals that the sign-in screen explains itself. */
export const CODES_SHOWN_AT_SIGN_IN = ['SEG-67', 'SEG-68', 'SEG-69', 'SEG-70'];

/** The member record that belongs to fresh tokens. They are used only when it came. */
export const dadosBeneficiario = (tokens: TokenResponse, step: Step) =>
  attempt<SignIn>(async () => {
    const record = await step(() => getBeneficiario(tokens.access_token));
    if (!record.ok) return record;
    // A storage that failed at the last sign-out may have kept the former member.
    const [isForgotten] = await step(() =>
      Promise.all([forgetSaved(record.data.usuario?.id), saveCacheUser(tokens, record.data)]),
    );
    // Where it keeps them still, the next start forgets all.
    void (isForgotten ? leaving.end() : leaving.begin());
    // Whoever was here before is not the new member's account holder.
    resumeSession();
    saveToken(tokens);
    return success<SignIn>([tokens.access_token, record.data]);
  });

/**
 * Tries credentials, without signing in. A guess goes out once, also on a bad line: too many wrong
 * passwords lock the account.
 */
export const requestToken = service(
  '/jwt/oauth/token',
  (url, credentials: Credentials, isGuess = false) =>
    request<Received<TokenResponse>>('POST', url, {
      data: { grant_type: 'password', ...credentials },
      expects: hasTokens,
      ifLost: isGuess ? undefined : 'again',
      hideSupport: true,
      hideToast: (code) => CODES_SHOWN_AT_SIGN_IN.includes(code),
      clientConfig: {
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          Authorization: CLIENT_CREDENTIAL,
        },
      },
    }),
);

/** Gets tokens and record; `initAuthUser` then opens the app. */
export const login = (credentials: Credentials) =>
  attempt(async () => {
    const step = beginSignIn();
    const tokens = await step(() => requestToken(credentials));
    return tokens.ok ? dadosBeneficiario(tokens.data, step) : tokens;
  });

let followSignIn: (record: Beneficiario) => Promise<unknown> = async () => {};
let prepareSignIn = () => {};

/** What the features do when somebody signs in: before the screens change, and after. */
export function onSignIn(prepare: typeof prepareSignIn, follow: typeof followSignIn) {
  prepareSignIn = prepare;
  followSignIn = follow;
}

/**
 * Makes the store signed in; the signed-in pages follow by themselves. False when the sign-in has
 * ended before.
 */
export async function initAuthUser([accessToken, record]: SignIn) {
  await cleanUpsDone();
  if (memberToken() !== accessToken) return false;
  prepareSignIn();
  dispatch(authenticate({ isAuthenticated: true, accessToken }));
  storeRecord(record);
  if (record.singular?.dicas) dispatch(visibleTour(true));
  await followSignIn(record);
  return true;
}

/** Nothing is left to ask of a login that is gone, but its tokens are not renewed any more. */
const isGone: LookUp<true> = () =>
  refreshToken(holderIdentity()).then(
    () => success(undefined),
    (error) => (error instanceof NotRenewed && error.isOver ? success(true) : orFailure()(error)),
  );

export const excluirConta = service(
  '/jwt/app/v1/users/delete',
  async (url) => {
    const holder = asHolder();
    const outcome = await apiClient.put(url, {
      expects: 204,
      ifLost: isGone,
      hideSupport: true,
      clientConfig: holder,
    });
    // The last screen stays until "Sair". An app that is closed before that must not come back as the
    // account that is gone.
    if (outcome.ok) await clearToken();
    return outcome;
  },
  { changes: deletion },
);
