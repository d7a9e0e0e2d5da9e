import { apiClient, outcomeOf, service } from '@/core/http';
import {
  asHolder,
  type Contrato,
  getBeneficiario,
  getCacheUser,
  saveCacheUser,
  type TokenResponse,
} from '@/core/session';

/** The contracts of the login. Like every call here it is made as the person who signed in. */
export const getContratosAdicionados = service('beneficiario/app/v1/contratos', async (url) =>
  apiClient.get<Contrato[]>(url, { hideSupport: true, clientConfig: await asHolder() }),
);

const postLogin = service('seguranca/app/v1/registro/contrato/login', async (url, id: number) =>
  apiClient.post<TokenResponse>(url, {
    data: { id },
    hideSupport: true,
    clientConfig: await asHolder(),
  }),
);

/** Signs into a contract; its last login stands in when that fails. */
export async function loginContrato(id: number) {
  const login = await outcomeOf(postLogin, id);
  const token = login.ok ? login.data : undefined;
  const loaded = token && (await outcomeOf(getBeneficiario, token.access_token));
  if (!token || !loaded?.ok) return getCacheUser(id);

  await saveCacheUser(token, loaded.data);
  return { token, beneficiario: loaded.data };
}
