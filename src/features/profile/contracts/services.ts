import { apiClient, type Outcome, service, success } from '@/core/http';
import {
  asHolder,
  type Beneficiario,
  type Contrato,
  getBeneficiario,
  getCacheUser,
  hasTokens,
  type TokenResponse,
} from '@/core/session';

/** The contracts of the login. Like every call here it is made as the person who signed in. */
export const getContratosAdicionados = service('beneficiario/app/v1/contratos', async (url) =>
  apiClient.get<Contrato[]>(url, {
    expects: Array.isArray,
    hideSupport: true,
    clientConfig: await asHolder(),
  }),
);

const postLogin = service('seguranca/app/v1/registro/contrato/login', async (url, id: number) =>
  apiClient.post<TokenResponse>(url, {
    data: { id },
    expects: hasTokens,
    hideSupport: true,
    clientConfig: await asHolder(),
  }),
);

type ContractLogin = [token: TokenResponse, record: Beneficiario];

async function freshLogin(id: number): Promise<Outcome<ContractLogin>> {
  const token = await postLogin(id);
  if (!token.ok) return token;
  const record = await getBeneficiario(token.data.access_token);
  return record.ok ? success<ContractLogin>([token.data, record.data]) : record;
}

/** Signs into a contract; its last login stands in when that fails. */
export async function loginContrato(id: number) {
  const fresh = await freshLogin(id);
  if (fresh.ok) return fresh;
  const { token, beneficiario } = await getCacheUser(id);
  return token && hasTokens(token) && beneficiario
    ? success<ContractLogin>([token, beneficiario])
    : fresh;
}
