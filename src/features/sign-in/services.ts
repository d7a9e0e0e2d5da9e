import { APP } from '@/core/config';
import { formatDate } from '@/core/format';
import { apiClient, asApp, type CompleteResult, service } from '@/core/http';
import type { Position } from '@/core/location';
import {
  asHolder,
  dadosBeneficiario,
  type SignIn,
  saveToken,
  type TokenResponse,
} from '@/core/session';
import { getState } from '@/core/store';
import type { Provider } from '@/platform/socialSignIn';

/** A day, as a date or as the ISO text that travels between screens. */
export type Dia = Date | string;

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

const US_DATE = 'YYYY-MM-DD';
const BR_DATE = 'DD/MM/YYYY';

/** Writes dates the way an operation wants them; a missing one stays missing. */
function withDates<Body extends object>(body: Body, pattern: string, fields: (keyof Body)[]) {
  const written = fields
    .filter((field) => body[field])
    .map((field) => [field, formatDate(body[field] as Dia, pattern)]);
  return { ...body, ...Object.fromEntries(written) };
}

// Registration

export interface CartaoEncontrado {
  numero: string;
  nome: string;
  plano?: string;
  tipoUsuario?: string;
}

export interface SingularEncontrada {
  /** Four digits, the first ones of its members' cards. */
  codigo: string;
  nome: string;
}

/** What a cooperative asks beside card number and birth date. */
export interface CamposConfirmar {
  validarDataValidade?: boolean;
  validarPrimeiroNomeMae?: boolean;
}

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
export const getCamposConfirmarDadosDesbloqueio = service(
  getCamposConfirmarDados.url,
  (_, singular: string) => getCamposConfirmarDados(singular),
);

export interface DadosSeguranca {
  cpf?: string;
  cartao: string;
  nascimento: Dia;
  validade?: Dia;
  nomeMae?: string;
  localizacao?: Position;
}

export interface RegistroValidado {
  habilitarSenhaForte?: boolean;
  exibeCelularCadastro?: boolean;
  validarObrigatorioCelularCadastro?: boolean;
  locaisConhecimento?: { id: number; local: string }[];
}

/** Resolves to the whole answer: only status 200 lets the registration go on. */
export const validarRegistro = service(
  'seguranca/private/v2/registro/validar-registro',
  (url, dados: DadosSeguranca) =>
    apiClient.post<CompleteResult<RegistroValidado>>(url, {
      data: withDates(dados, US_DATE, ['nascimento', 'validade']),
      hideSupport: true,
      returnCompleteResult: true,
      clientConfig: asApp,
    }),
);

/** The card that a QR code stands for. Its dates are written "DD/MM/YYYY". */
export interface CartaoLido {
  numero: string;
  nome: string;
  nomeSocial?: string;
  sexo?: string;
  nascimento: string;
  validade?: string;
  rede?: string;
  plano?: string;
  visitante?: boolean;
}

export const validarRegistroQRCode = service(
  'seguranca/private/v1/registro/validar-registro-qrcode',
  (url, dados: { qrcode: string; localizacao?: Position }) =>
    apiClient.post<CartaoLido>(url, { data: dados }),
);

/** Password or provider account of a new login, with what the steps before it gathered. */
export interface NovoCadastro {
  nascimento: Dia;
  validade?: Dia;
  email?: string;
  senha?: string;
  [field: string]: unknown;
}

/** Tokens without a member record would act as an account that nobody sees, so none are kept. */
async function enter(answer: TokenResponse | undefined): Promise<SignIn | undefined> {
  if (!answer) return undefined;
  const signIn = await dadosBeneficiario(answer);
  if (signIn.length) await saveToken(answer);
  return signIn;
}

/** Resolves as a sign-in does; `initAuthUser` then opens the app. */
export const registrarUsuario = service(
  'seguranca/private/v2/registro/registrar',
  async (url, cadastro: NovoCadastro) =>
    enter(
      await apiClient.post<TokenResponse>(url, {
        data: withDates(cadastro, US_DATE, ['nascimento']),
      }),
    ),
);

export const registrarVisitante = service(
  'seguranca/private/v2/registro/registrar-visitante',
  async (url, cadastro: NovoCadastro) =>
    enter(
      await apiClient.post<TokenResponse>(url, {
        data: withDates(cadastro, US_DATE, ['nascimento', 'validade']),
      }),
    ),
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

/** Resolves to true when the data match. */
export const validarDadosRecuperarEmail = service(
  'seguranca/private/v2/registro/valida-campos-obrigatorios',
  (url, dados: DadosRecuperarEmail) =>
    apiClient.post<boolean>(url, {
      data: withDates(dados, BR_DATE, ['dataNascimento', 'validadeCartao']),
    }),
);

export const recuperarEmail = service(
  'seguranca/private/v2/registro/alterar-email',
  (url, dados: DadosRecuperarEmail & { emailNovo: string; confirmEmail: string }) =>
    apiClient.post<{ ok?: boolean }>(url, {
      data: withDates(dados, BR_DATE, ['dataNascimento', 'validadeCartao']),
    }),
);

// The signed-in account

export const validarDados = service('seguranca/app/v1/valida-dados', (url, dados: DadosSeguranca) =>
  apiClient.post<{ ok?: boolean }>(url, {
    data: withDates(dados, US_DATE, ['nascimento', 'validade']),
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
    if (!email) return undefined;
    return apiClient.post<{ ok?: boolean }>(url, {
      data: { ...senhas, email },
      hideSupport: isBloqueioAlteracaoSenha,
      clientConfig: await asHolder(),
    });
  },
);

export interface AlteracaoEmail {
  emailNovo: string;
  confirmEmail: string;
}

/** The answer's `msg` tells why `ok` is not true. */
export const setAlterarEmail = service(
  'seguranca/app/v1/alterar-email',
  async (url, emails: AlteracaoEmail) => {
    const emailAntigo = emailAtual();
    if (!emailAntigo) return undefined;
    return apiClient.post<{ ok?: boolean; msg?: string }>(url, {
      data: { ...emails, emailAntigo },
      clientConfig: await asHolder(),
    });
  },
);

export type TipoVerificacao = 'SMS' | 'EMAIL';

/** Resolves to an empty text when the code was sent. A refused e-mail is its caller's to explain. */
export const enviarToken = service(
  'seguranca/private/v2/registro/enviar-token',
  (url, tipoVerificacao: TipoVerificacao, email?: string) => {
    const isEmail = tipoVerificacao === 'EMAIL';
    return apiClient.post<string>(url, {
      data: isEmail ? { tipoVerificacao, email } : { tipoVerificacao },
      hideSupport: true,
      hideToast: isEmail,
    });
  },
);

export const validarCodigoRegistro = service(
  'seguranca/app/v1/validar-chave-acesso/{codigo}',
  (url, codigo: string) => apiClient.post({ url, vars: { codigo } }, { hideSupport: true }),
);

export const reenviarCodigoPorEmail = service(
  'seguranca/app/v1/enviar-token-validacao-registro',
  (url) => apiClient.post(url, { hideSupport: true }),
);

// Provider accounts linked to the login

const LINKED_APP = 'beneficiario';

/** The provider's name comes in any letter case. */
export const getRedesSociais = service('seguranca/app/v1/redes-sociais', async (url) =>
  apiClient.get<{ redeSocial: string }[]>(url, { clientConfig: await asHolder() }),
);

export const saveRedesSociais = service(
  'seguranca/app/v1/adicionar-rede-social',
  async (url, tipo: Provider, token: string, authorizationCode?: string) =>
    apiClient.post(url, {
      data: { tipo, token, authorizationCode, app: LINKED_APP, appId: APP },
      clientConfig: await asHolder(),
    }),
);

export const removeRedesSociais = service(
  'seguranca/app/v1/remover-rede-social',
  async (url, tipo: Provider) =>
    apiClient.post(url, { data: { tipo, app: LINKED_APP }, clientConfig: await asHolder() }),
);
