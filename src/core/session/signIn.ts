import { type ApiError, apiClient, CLIENT_CREDENTIAL, hasError, service } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { authenticate, setBeneficiarioAndFotos, visibleTour } from '@/core/slices';
import type { AppDispatch } from '@/core/store';
import { saveCacheUser } from './contractCache';
import { cleanUpsDone } from './signOut';
import { asHolder, clearToken, saveToken, type TokenResponse } from './tokens';

/** Form fields of a sign-in: by password, or through a provider's account. */
export interface Credentials {
  username?: string;
  password: string;
  appId?: string;
  password_type?: string;
  authorizationCode?: string;
}

/** Access token and member record; empty when the record could not be loaded. */
export type SignIn = [accessToken: string, beneficiario: Beneficiario] | [];

/** Refusals that the sign-in screen explains itself. */
export const CODES_SHOWN_AT_SIGN_IN = ['SEG-67', 'SEG-68', 'SEG-69', 'SEG-70'];

export const getBeneficiario = service(
  '/jwt/app/v1/configuracao/BENEFICIARIO',
  (url, accessToken?: string, hideToast?: boolean) =>
    apiClient.get<Beneficiario>(url, {
      hideSupport: true,
      hideToast,
      clientConfig: accessToken
        ? { headers: { Authorization: `Bearer ${accessToken}` } }
        : undefined,
    }),
);

async function recordOf(answer: Partial<TokenResponse> | undefined): Promise<SignIn> {
  if (!answer?.access_token || !answer.refresh_token) return [];
  const record = await getBeneficiario(answer.access_token);
  return hasError(getBeneficiario) || !record ? [] : [answer.access_token, record];
}

/** The member record that belongs to fresh tokens. Without one no token stays stored. */
export async function dadosBeneficiario(answer: TokenResponse | undefined): Promise<SignIn> {
  const signIn = await recordOf(answer);
  const [, record] = signIn;
  if (answer && record) await saveCacheUser(answer, record);
  else if (answer?.access_token) await clearToken();
  return signIn;
}

/**
 * Signs in at the token endpoint. With `clearOnError` false it only tries the credentials: what is
 * stored stays as it was, and a refusal rejects with its code alone.
 */
export const login = service(
  '/jwt/oauth/token',
  async (
    url,
    credentials: Credentials,
    clearOnError?: boolean,
    hideSupport?: boolean,
  ): Promise<SignIn> => {
    const answer = await apiClient.post<TokenResponse>(url, {
      data: { grant_type: 'password', ...credentials },
      hideSupport,
      hideToast: (code) => CODES_SHOWN_AT_SIGN_IN.includes(code),
      clientConfig: {
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          Authorization: CLIENT_CREDENTIAL,
        },
      },
    });
    let refusal: ApiError | undefined;
    hasError(url, (code, message) => {
      refusal = { code, message };
    });
    if (refusal) {
      if (clearOnError === false) throw refusal.code;
      await clearToken();
      throw refusal;
    }
    if (clearOnError === false) return recordOf(answer);

    const signIn = await dadosBeneficiario(answer);
    if (answer && signIn.length) await saveToken(answer);
    return signIn;
  },
);

let followSignIn: (record: Beneficiario) => Promise<unknown> = async () => {};
let prepareSignIn = () => {};

/** What the features do when somebody signs in: before the screens change, and after. */
export function onSignIn(prepare: typeof prepareSignIn, follow: typeof followSignIn) {
  prepareSignIn = prepare;
  followSignIn = follow;
}

/** Makes the store signed in; the signed-in pages follow by themselves. */
export async function initAuthUser(
  dispatch: AppDispatch,
  accessToken: string | undefined,
  record: Beneficiario | undefined,
) {
  if (!accessToken || !record) return;
  await cleanUpsDone();
  prepareSignIn();
  dispatch(authenticate({ isAuthenticated: true, accessToken }));
  dispatch(setBeneficiarioAndFotos(record));
  if (record.singular?.dicas) dispatch(visibleTour(true));
  await followSignIn(record);
}

/** Resolves to the whole answer: only status 204 means deleted. */
export const excluirConta = service('/jwt/app/v1/users/delete', async (url) =>
  apiClient.put(url, {
    hideSupport: true,
    returnCompleteResult: true,
    clientConfig: await asHolder(),
  }),
);
