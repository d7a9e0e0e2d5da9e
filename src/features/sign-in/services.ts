import { APP } from '@/core/config';
import { atNoon, type Dia, formatDate } from '@/core/format';
import {
  apiClient,
  asApp,
  beginsQuietly,
  failure,
  isRefusal,
  type LookUp,
  type Outcome,
  quietly,
  saysOk,
  seenIn,
  service,
  success,
} from '@/core/http';
import type { Position } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';
import {
  asHolder,
  type Credentials,
  dadosBeneficiario,
  getBeneficiario,
  hasTokens,
  requestToken,
  type SignIn,
  type TokenResponse,
  type Usuario,
} from '@/core/session';
import { getState } from '@/core/store';
import type { Provider } from '@/platform/socialSignIn';
import { redesSociais } from './topics';

/** Refusals of a password change that the member can do something about: a toast is enough. */
export const ERROS_ALTERACAO_SENHA_BLOQUEIO = [
  'GEN-2',
  'SEG-4',
  'SEG-9',
  'SEG-18',
  'SEG-60',
  'SEG-93',
  'SEG-94',
];

export const isBloqueioAlteracaoSenha = (code: string) =>
  ERROS_ALTERACAO_SENHA_BLOQUEIO.includes(code);

/** Signs in unseen, for an answer that was lost: what opens an account is its own by now. */
export const opensAccount =
  <T>(credentials: Credentials, answer: (tokens: TokenResponse) => T): LookUp<T> =>
  async () => {
    const tokens = await quietly(() => requestToken(credentials));
    if (tokens.ok) return success(answer(tokens.data));
    return isRefusal(tokens.error) ? success(undefined) : tokens;
  };

// Registration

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
    apiClient.post<{ cartoes?: CartaoEncontrado[] }>(url, {
      data: { cpf, codigoSingular, localizacao },
      ifLost: 'again',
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

export interface DadosSeguranca {
  cpf?: string;
  cartao: string;
  nascimento: Dia;
  validade?: Dia;
  nomeMae?: string;
  localizacao?: Position;
}

export type RegistroValidado = Received<{
  habilitarSenhaForte?: boolean;
  exibeCelularCadastro?: boolean;
  validarObrigatorioCelularCadastro?: boolean;
  locaisConhecimento?: { id: number; local: string }[];
}>;

export const validarRegistro = service(
  'seguranca/private/v2/registro/validar-registro',
  (url, dados: DadosSeguranca) =>
    apiClient.post<RegistroValidado>(url, {
      data: dados,
      expects: (_, status) => status === 200,
      ifLost: 'again',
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
    apiClient.post<CartaoLido>(url, {
      data: dados,
      expects: ({ numero }) => numero,
      ifLost: 'again',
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
const openedFor =
  (cadastro: NovoCadastro): LookUp<TokenResponse> =>
  async () => {
    const tokens = await opensAccount(credentialsOf(cadastro), (fresh) => fresh)();
    if (!tokens.ok || !tokens.data) return tokens;
    const record = await getBeneficiario(tokens.data.access_token, true);
    if (!record.ok) return record;
    const card = record.data.usuario?.cartao;
    return success(!card || card === cadastro.cartao ? tokens.data : undefined);
  };

/** Resolves as a sign-in does; to nothing when the account is there but its record did not come. */
async function register(
  url: string,
  cadastro: NovoCadastro,
  data: object = cadastro,
): Promise<Outcome<SignIn | undefined>> {
  const tokens = await apiClient.post<TokenResponse>(url, {
    data,
    expects: hasTokens,
    ifLost: openedFor(cadastro),
  });
  if (!tokens.ok) return tokens;
  const signIn = await dadosBeneficiario(tokens.data);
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

// E-mail change of somebody who cannot sign in

export interface DadosRecuperarEmail {
  /** Of the login whose address is changed. */
  id: number;
  dataNascimento: Dia;
  numeroCartao?: string;
  validadeCartao?: Dia;
  primeiroNomeMae?: string;
}

const withWrittenDays = ({ dataNascimento, validadeCartao, ...dados }: DadosRecuperarEmail) => ({
  ...dados,
  dataNascimento: formatDate(dataNascimento, 'DD/MM/YYYY'),
  validadeCartao: formatDate(validadeCartao, 'DD/MM/YYYY') || undefined,
});

export const validarDadosRecuperarEmail = service(
  'seguranca/private/v2/registro/valida-campos-obrigatorios',
  (url, dados: DadosRecuperarEmail) =>
    apiClient.post<boolean>(url, {
      data: withWrittenDays(dados),
      expects: (isMatch) => isMatch === true,
      ifLost: 'again',
    }),
);

export const recuperarEmail = service(
  'seguranca/private/v2/registro/alterar-email',
  (url, dados: DadosRecuperarEmail & { emailNovo: string; confirmEmail: string }) =>
    apiClient.post<{ ok?: boolean }>(url, {
      data: withWrittenDays(dados),
      expects: saysOk,
      ifLost: 'again',
    }),
);

// The signed-in account

export const validarDados = service('seguranca/app/v1/valida-dados', (url, dados: DadosSeguranca) =>
  apiClient.post<{ ok?: boolean }>(url, {
    data: dados,
    expects: saysOk,
    ifLost: 'again',
    hideSupport: true,
  }),
);

const emailAtual = () => getState().beneficiario.usuario?.email;

export interface AlteracaoSenha {
  senhaAntiga: string;
  novaSenha: string;
  confirmSenha: string;
}

export const setAlterarSenha = service(
  'seguranca/app/v1/alterar-senha',
  async (url, senhas: AlteracaoSenha) => {
    const email = emailAtual();
    if (!email) return failure();
    return apiClient.post<{ ok?: boolean }>(url, {
      data: { ...senhas, email },
      expects: saysOk,
      ifLost: opensAccount({ username: email, password: senhas.novaSenha }, () => ({ ok: true })),
      hideSupport: isBloqueioAlteracaoSenha,
      clientConfig: await asHolder(),
    });
  },
);

export interface AlteracaoEmail {
  emailNovo: string;
  confirmEmail: string;
}

const isSameAddress = (one: Maybe<string>, other: string) =>
  one?.toLowerCase() === other.toLowerCase();

export const setAlterarEmail = service(
  'seguranca/app/v1/alterar-email',
  async (url, emails: AlteracaoEmail) => {
    const emailAntigo = emailAtual();
    if (!emailAntigo) return failure();
    return apiClient.post<{ ok?: boolean; msg?: string }>(url, {
      data: { ...emails, emailAntigo },
      expects: saysOk,
      ifLost: seenIn(
        () => getBeneficiario(),
        ({ usuario }) => isSameAddress(usuario?.email, emails.emailNovo) && { ok: true },
      ),
      refusal: ({ msg }) => msg,
      clientConfig: await asHolder(),
    });
  },
);

export type TipoVerificacao = 'SMS' | 'EMAIL';

/** Only an empty answer says that the code is on its way. A refused e-mail is its caller's to explain. */
export const enviarToken = service(
  'seguranca/private/v2/registro/enviar-token',
  async (url, tipoVerificacao: TipoVerificacao, email?: string) => {
    const isEmail = tipoVerificacao === 'EMAIL';
    const sent = await apiClient.post(url, {
      data: isEmail ? { tipoVerificacao, email } : { tipoVerificacao },
      expects: 'nothing',
      ifLost: 'again',
      hideSupport: true,
      hideToast: isEmail,
    });
    return sent.ok && sent.data !== undefined ? failure() : sent;
  },
);

const isPending = (usuario: Maybe<Usuario>) => usuario?.situacao === 'PENDENTE';

/** A code counts once. That it was taken shows only in the record of who was waiting for it. */
export const validarCodigoRegistro = service(
  'seguranca/app/v1/validar-chave-acesso/{codigo}',
  (url, codigo: string) =>
    apiClient.post(
      { url, vars: { codigo } },
      {
        expects: 'nothing',
        ifLost: isPending(getState().beneficiario.usuario)
          ? seenIn(
              () => getBeneficiario(),
              ({ usuario }) => !isPending(usuario),
            )
          : 'unknown',
        hideSupport: true,
      },
    ),
);

export const reenviarCodigoPorEmail = service(
  'seguranca/app/v1/enviar-token-validacao-registro',
  (url) => apiClient.post(url, { expects: 'nothing', ifLost: 'again', hideSupport: true }),
);

// Provider accounts linked to the login

const LINKED_APP = 'beneficiario';

type RedeSocial = Received<{
  /** The provider's name, in any letter case. */
  redeSocial: string;
}>;

export const getRedesSociais = service(
  'seguranca/app/v1/redes-sociais',
  async (url, quiet: boolean = beginsQuietly()) =>
    apiClient.get<RedeSocial[]>(url, { ifEmpty: [], quiet, clientConfig: await asHolder() }),
);

export const isLinkedTo = (provider: Provider, contas: Maybe<RedeSocial[]>) =>
  contas?.some(({ redeSocial }) => redeSocial?.toLowerCase() === provider) === true;

export const saveRedesSociais = service(
  'seguranca/app/v1/adicionar-rede-social',
  async (url, tipo: Provider, token: string, authorizationCode?: string) =>
    apiClient.post(url, {
      data: { tipo, token, authorizationCode, app: LINKED_APP, appId: APP },
      expects: 'nothing',
      ifLost: seenIn(
        () => getRedesSociais(),
        (contas) => isLinkedTo(tipo, contas),
      ),
      clientConfig: await asHolder(),
    }),
  { changes: redesSociais },
);

export const removeRedesSociais = service(
  'seguranca/app/v1/remover-rede-social',
  async (url, tipo: Provider) =>
    apiClient.post(url, {
      data: { tipo, app: LINKED_APP },
      expects: 'nothing',
      ifLost: seenIn(
        () => getRedesSociais(),
        (contas) => !isLinkedTo(tipo, contas),
      ),
      clientConfig: await asHolder(),
    }),
  { changes: redesSociais },
);
