import { APP } from '@/core/config';
import { atNoon, type Dia } from '@/core/format';
import {
  apiClient,
  asApp,
  askedBy,
  type LookUp,
  type Outcome,
  presentAsker,
  service,
  success,
} from '@/core/http';
import type { Position } from '@/core/location';
import type { Received } from '@/core/maybe';
import {
  beginSignIn,
  dadosBeneficiario,
  getBeneficiario,
  hasTokens,
  memberIdentity,
  type SignIn,
  type TokenResponse,
} from '@/core/session';
import type { Provider } from '@/platform/socialSignIn';
import { type DadosSeguranca, opensAccount } from '../services';

export type CartaoEncontrado = Received<{
  numero: string;
  nome: string;
  plano?: string;
  tipoUsuario?: string;
}>;

export type SingularEncontrada = Received<{
  /** Four digits, the first ones of its members' cards. */
  codigo: string;
  nome?: string;
}>;

/** What a cooperative asks beside card number and birth date. */
export type CamposConfirmar = Received<{
  validarDataValidade?: boolean;
  validarPrimeiroNomeMae?: boolean;
}>;

export const getCartoesCPF = service(
  'seguranca/private/v1/registro/cartoes/cpf/{cpf}',
  (url, cpf: string) =>
    apiClient.get<{ cartoes?: CartaoEncontrado[] }>(
      { url, vars: { cpf } },
      { hideSupport: true, clientConfig: asApp },
    ),
);

export const getCartoesSingular = service(
  'seguranca/private/v1/registro/validar-adesao',
  (url, cpf: string, codigoSingular: string, localizacao?: Position) =>
    apiClient.ask<{ cartoes?: CartaoEncontrado[] }>(url, {
      data: { cpf, codigoSingular, localizacao },
      hideSupport: true,
      clientConfig: asApp,
    }),
);

export const getSingulares = service('seguranca/private/v1/registro/singulares', (url) =>
  apiClient.get<{ singulares?: SingularEncontrada[] }>(url, {
    hideSupport: true,
    clientConfig: asApp,
  }),
);

export const getCamposConfirmarDados = service(
  'seguranca/private/v1/registro/dados-seguranca/{singular}',
  (url, singular: string, cartaoNum?: string) =>
    apiClient.get<CamposConfirmar>(
      { url, vars: { singular } },
      {
        params: cartaoNum ? { cartaoNum } : undefined,
        hideSupport: true,
        clientConfig: asApp,
      },
    ),
);

/** The same question for the account unlock, which never names a card. */
export const getCamposConfirmarDadosDesbloqueio = (singular: string) =>
  getCamposConfirmarDados(singular);

export type RegistroValidado = Received<{
  habilitarSenhaForte?: boolean;
  exibeCelularCadastro?: boolean;
  validarObrigatorioCelularCadastro?: boolean;
  locaisConhecimento?: { id: number; local: string }[];
}>;

export const validarRegistro = service(
  'seguranca/private/v2/registro/validar-registro',
  (url, dados: DadosSeguranca) =>
    apiClient.ask<RegistroValidado>(url, {
      data: dados,
      expects: (_, status) => status === 200,
      // Nothing more is asked then.
      ifEmpty: {},
      hideSupport: true,
      clientConfig: asApp,
    }),
);

/** The card that a QR code stands for. Its dates are written "DD/MM/YYYY". */
export type CartaoLido = Received<{
  numero: string;
  nome: string;
  nomeSocial?: string;
  sexo?: string;
  nascimento: string;
  validade?: string;
  rede?: string;
  plano?: string;
  visitante?: boolean;
}>;

export const validarRegistroQRCode = service(
  'seguranca/private/v1/registro/validar-registro-qrcode',
  (url, dados: { qrcode: string; localizacao?: Position }) =>
    apiClient.ask<CartaoLido>(url, {
      data: dados,
      expects: ({ numero }) => numero,
    }),
);

/** Password or provider account of a new login, with what the steps before it gathered. */
export interface NovoCadastro {
  cartao?: string;
  nascimento?: Dia;
  validade?: Dia;
  email?: string;
  senha?: string;
  token?: string;
  tipo?: Provider;
  authorizationCode?: string;
  [field: string]: unknown;
}

const credentialsOf = ({ email, senha, token = '', tipo, authorizationCode }: NovoCadastro) =>
  senha
    ? { username: email, password: senha }
    : { appId: APP, username: email, password: token, password_type: tipo, authorizationCode };

/** The tokens of an account that is there after all: it opens, and is for this card. */
function openedFor(cadastro: NovoCadastro): LookUp<TokenResponse> {
  const open = opensAccount(credentialsOf(cadastro), (fresh) => fresh);
  return async () => {
    const tokens = await open();
    if (!tokens.ok || !tokens.data) return tokens;
    const record = await getBeneficiario(tokens.data.access_token, true);
    if (!record.ok) return record;
    const card = record.data.usuario?.cartao;
    return success(!card || card === cadastro.cartao ? tokens.data : undefined);
  };
}

/** Resolves as a sign-in does; to nothing when the account is there but its record did not come. */
async function register(
  url: string,
  cadastro: NovoCadastro,
  data: object = cadastro,
): Promise<Outcome<SignIn | undefined>> {
  const step = beginSignIn();
  // Who has gone back must read why there is no account, but not who has signed in meanwhile.
  const present = memberIdentity();
  const isWanted = () => memberIdentity() === present;
  const tokens = await askedBy({ ...presentAsker(), isWanted }, () =>
    apiClient.post<TokenResponse>(url, {
      data,
      expects: hasTokens,
      ifLost: { withoutAnswer: openedFor(cadastro) },
    }),
  );
  if (!tokens.ok) return tokens;
  const signIn = await dadosBeneficiario(tokens.data, step);
  return signIn.ok ? signIn : success(undefined);
}

export const registrarUsuario = service(
  'seguranca/private/v2/registro/registrar',
  (url, cadastro: NovoCadastro) =>
    register(url, cadastro, { ...cadastro, validade: atNoon(cadastro.validade) }),
);

export const registrarVisitante = service(
  'seguranca/private/v2/registro/registrar-visitante',
  (url, cadastro: NovoCadastro) => register(url, cadastro),
);
