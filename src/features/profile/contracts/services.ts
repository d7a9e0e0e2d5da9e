import {
  apiClient,
  isRefusal,
  keepAsker,
  type LookUp,
  type Outcome,
  quietly,
  seenIn,
  service,
  success,
} from '@/core/http';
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
  (url, quiet?: boolean) =>
    apiClient.list<Contrato>(url, {
      hideSupport: true,
      quiet,
      clientConfig: asHolder(),
    }),
);

const postLogin = service('seguranca/app/v1/registro/contrato/login', (url, id: number) =>
  apiClient.post<TokenResponse>(url, {
    data: { id },
    expects: hasTokens,
    ifLost: 'again',
    hideSupport: true,
    clientConfig: asHolder(),
  }),
);

type ContractLogin = [token: TokenResponse, record: Beneficiario];

async function freshLogin(id: number): Promise<Outcome<ContractLogin>> {
  const ask = keepAsker();
  const token = await postLogin(id);
  if (!token.ok) return token;
  const record = await ask(() => getBeneficiario(token.data.access_token));
  return record.ok ? success<ContractLogin>([token.data, record.data]) : record;
}

/** Signs into a contract; its last login stands in when that fails, but for one that is refused. */
export async function loginContrato(id: number) {
  const fresh = await freshLogin(id);
  if (fresh.ok || isRefusal(fresh.error)) return fresh;
  const { token, beneficiario } = await getCacheUser(id);
  return token && hasTokens(token) && beneficiario
    ? success<ContractLogin>([token, beneficiario])
    : fresh;
}

export interface NovoContrato extends DadosSeguranca {
  /** Of the cooperative, where the member has chosen one. */
  codigoSingular?: string;
}

/** The tokens of the contract that holds a card; nothing where the login has none. */
const tokensOf =
  (cartao: string): LookUp<TokenResponse> =>
  async () => {
    const list = await quietly(getContratosAdicionados);
    if (!list.ok) return list;
    for (const { id } of list.data) {
      const login = await quietly(() => freshLogin(id));
      if (!login.ok) return login;
      const [token, { usuario }] = login.data;
      if (usuario?.cartao === cartao) return success(token);
    }
    return success(undefined);
  };

/** Adds a contract to the login; the tokens are the new contract's. */
export const cadastrarContrato = service(
  'seguranca/app/v1/registro/registrar-contrato',
  (url, dados: NovoContrato) =>
    apiClient.post<TokenResponse>(url, {
      data: dados,
      expects: hasTokens,
      ifLost: tokensOf(dados.cartao),
      same: dados.cartao,
      hideSupport: true,
      clientConfig: asHolder(),
    }),
);

export const removeContrato = service('beneficiario/app/v1/contratos/{id}', (url, id: number) =>
  apiClient.delete(
    { url, vars: { id } },
    {
      expects: 204,
      ifLost: seenIn(getContratosAdicionados, (list) => list.every((each) => each.id !== id)),
      hideSupport: true,
      clientConfig: asHolder(),
    },
  ),
);
