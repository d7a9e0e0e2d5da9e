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
import { withId } from '@/core/util/ids';
import type { DadosSeguranca } from '@/features/sign-in';

/** The contracts of the login. Like every call here it is made as the person who signed in. */
export const getContratosAdicionados = service(
  'beneficiario/app/v1/contratos',
  async (url, quiet?: boolean) => {
    const list = await apiClient.list<Contrato>(url, {
      hideSupport: true,
      quiet,
      clientConfig: asHolder(),
    });
    return list.ok ? success(list.data.map(withId)) : list;
  },
);

const postLogin = service('seguranca/app/v1/registro/contrato/login', (url, id: number) =>
  apiClient.ask<TokenResponse>(url, {
    data: { id },
    expects: hasTokens,
    hideSupport: true,
    clientConfig: asHolder(),
  }),
);

type ContractLogin = [token: TokenResponse, record: Beneficiario];

async function withItsRecord(token: TokenResponse): Promise<Outcome<ContractLogin>> {
  const record = await getBeneficiario(token.access_token);
  return record.ok ? success<ContractLogin>([token, record.data]) : record;
}

/** Signs into a contract; its last login stands in when that fails, but for one that is refused. */
export async function loginContrato(id: number) {
  const ask = keepAsker();
  const login = await postLogin(id);
  if (!login.ok && isRefusal(login.error)) return login;
  const fresh = login.ok ? await ask(() => withItsRecord(login.data)) : login;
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

/** The tokens of the contract that holds a card; nothing where the login has none. */
const tokensOf =
  (cartao: string): LookUp<TokenResponse> =>
  async () => {
    const list = await quietly(getContratosAdicionados);
    if (!list.ok) return list;
    for (const { id } of list.data) {
      const login = await quietly(() => postLogin(id));
      if (!login.ok) return login;
      const record = await quietly(() => getBeneficiario(login.data.access_token));
      if (!record.ok) return record;
      if (record.data.usuario?.cartao === cartao) return success(login.data);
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
