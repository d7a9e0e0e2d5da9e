import { formatDate } from '@/core/format';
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
import type { DadosSeguranca } from '@/features/sign-in';

/** The contracts of the login. Like every call here it is made as the person who signed in. */
export const getContratosAdicionados = service(
  'beneficiario/app/v1/contratos',
  async (url, quiet?: boolean) =>
    apiClient.get<Contrato[]>(url, {
      expects: Array.isArray,
      hideSupport: true,
      quiet,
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

export interface NovoContrato extends DadosSeguranca {
  /** Of the cooperative, where the member has chosen one. */
  codigoSingular?: string;
}

/** Adds a contract to the login; the tokens are the new contract's. */
export const cadastrarContrato = service(
  'seguranca/app/v1/registro/registrar-contrato',
  async (url, dados: NovoContrato) =>
    apiClient.post<TokenResponse>(url, {
      data: {
        ...dados,
        nascimento: formatDate(dados.nascimento),
        validade: formatDate(dados.validade) || undefined,
      },
      expects: hasTokens,
      hideSupport: true,
      clientConfig: await asHolder(),
    }),
);

export const removeContrato = service(
  'beneficiario/app/v1/contratos/{id}',
  async (url, id: number) =>
    apiClient.delete(
      { url, vars: { id } },
      { expects: 204, hideSupport: true, clientConfig: await asHolder() },
    ),
);
