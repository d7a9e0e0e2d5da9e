import { APP } from '@/core/config';
import type { Dia } from '@/core/format';
import {
  apiClient,
  failure,
  isLasting,
  type LookUp,
  quietly,
  saysOk,
  seenIn,
  service,
  success,
  type Target,
} from '@/core/http';
import type { Position } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';
import {
  asHolder,
  type Credentials,
  getBeneficiario,
  learnIfRefused,
  requestToken,
  type TokenResponse,
  type Usuario,
} from '@/core/session';
import { getState } from '@/core/store';
import type { Provider } from '@/platform/socialSignIn';
import { isSameLogin } from './sameLogin';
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

/** The press under way has had its look. */
let hasLooked = false;

/**
 * Signs in unseen, for an answer that was lost: what opens an account is its own by now. Made anew
 * for every press, which has one look: a wrong password counts, and too many lock the account.
 */
export function opensAccount<T>(
  credentials: Credentials,
  answer: (tokens: TokenResponse) => T,
): LookUp<T> {
  hasLooked = false;
  return async () => {
    if (hasLooked) return failure();
    hasLooked = true;
    const tokens = await quietly(() => requestToken(credentials, true));
    if (tokens.ok) return success(answer(tokens.data));
    return isLasting(tokens.error) ? success(undefined) : tokens;
  };
}

/** What proves that a card is somebody's. */
export interface DadosSeguranca {
  cpf?: string;
  cartao: string;
  nascimento: Dia;
  validade?: Dia;
  nomeMae?: string;
  localizacao?: Position;
}

export const validarDados = service('seguranca/app/v1/valida-dados', (url, dados: DadosSeguranca) =>
  apiClient.ask<{ ok?: boolean }>(url, {
    data: dados,
    expects: saysOk,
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
      ifLost: {
        withoutAnswer: opensAccount({ username: email, password: senhas.novaSenha }, () => ({
          ok: true,
        })),
      },
      hideSupport: isBloqueioAlteracaoSenha,
      clientConfig: asHolder(),
    });
  },
);

export interface AlteracaoEmail {
  emailNovo: string;
  confirmEmail: string;
}

export const setAlterarEmail = service(
  'seguranca/app/v1/alterar-email',
  async (url, emails: AlteracaoEmail) => {
    const emailAntigo = emailAtual();
    if (!emailAntigo) return failure();
    return apiClient.post<{ ok?: boolean; msg?: string }>(url, {
      data: { ...emails, emailAntigo },
      // By the next press the old one may be the new one.
      same: emails,
      expects: saysOk,
      ifLost: seenIn(
        () => getBeneficiario(),
        ({ usuario }) => isSameLogin(usuario?.email, emails.emailNovo) && { ok: true },
      ),
      refusal: ({ msg }) => msg,
      clientConfig: asHolder(),
    });
  },
);

export type TipoVerificacao = 'SMS' | 'EMAIL';

/** Only an empty answer says that the code is on its way. A refused e-mail is its caller's to explain. */
export const enviarToken = service(
  'seguranca/private/v2/registro/enviar-token',
  async (url, tipoVerificacao: TipoVerificacao, email?: string) => {
    const isEmail = tipoVerificacao === 'EMAIL';
    const data = isEmail ? { tipoVerificacao, email } : { tipoVerificacao };
    const sent = await apiClient.post(url, {
      data,
      expects: 'nothing',
      ifLost: 'again',
      // Of two codes only the later one would count.
      same: data,
      hideSupport: true,
      hideToast: isEmail,
    });
    return sent.ok && sent.data !== undefined ? failure() : sent;
  },
);

const isPending = (usuario: Maybe<Usuario>) => usuario?.situacao === 'PENDENTE';

/** Checks a code once more. Refused now, it may have been accepted before: a code counts once. */
const acceptedAfterAll =
  (target: Target): LookUp =>
  async () => {
    const check = () =>
      apiClient.post(target, { expects: 'nothing', ifLost: 'unknown', same: 'once more' });
    return (await quietly(check)).ok ? success(true) : failure();
  };

/** That a code was accepted shows only in the record of who was waiting for it. */
export const validarCodigoRegistro = service(
  'seguranca/app/v1/validar-chave-acesso/{codigo}',
  (url, codigo: string) => {
    const target = { url, vars: { codigo } };
    const hasJoined = seenIn(
      () => getBeneficiario(),
      ({ usuario }) => !isPending(usuario),
    );
    const ifLost = isPending(getState().beneficiario.usuario)
      ? hasJoined
      : { withoutAnswer: acceptedAfterAll(target) };
    return learnIfRefused(
      apiClient.post(target, {
        expects: 'nothing',
        ifLost,
        ifUnknown: 'Não sabemos se o código foi aceito. Tente novamente, ou peça um novo.',
        hideSupport: true,
      }),
    );
  },
);

export const reenviarCodigoPorEmail = service(
  'seguranca/app/v1/enviar-token-validacao-registro',
  (url) =>
    apiClient.post(url, { expects: 'nothing', ifLost: 'again', same: 'code', hideSupport: true }),
);

// Provider accounts linked to the login

const LINKED_APP = 'beneficiario';

type RedeSocial = Received<{
  /** The provider's name, in any letter case. */
  redeSocial: string;
}>;

export const getRedesSociais = service('seguranca/app/v1/redes-sociais', (url) =>
  apiClient.list<RedeSocial>(url, { clientConfig: asHolder() }),
);

export const isLinkedTo = (provider: Provider, contas: Maybe<RedeSocial[]>) =>
  contas?.some(({ redeSocial }) => redeSocial?.toLowerCase() === provider) === true;

export const saveRedesSociais = service(
  'seguranca/app/v1/adicionar-rede-social',
  (url, tipo: Provider, token: string, authorizationCode?: string) =>
    apiClient.post(url, {
      data: { tipo, token, authorizationCode, app: LINKED_APP, appId: APP },
      expects: 'nothing',
      ifLost: seenIn(
        () => getRedesSociais(),
        (contas) => isLinkedTo(tipo, contas),
      ),
      clientConfig: asHolder(),
    }),
  { changes: redesSociais },
);

export const removeRedesSociais = service(
  'seguranca/app/v1/remover-rede-social',
  (url, tipo: Provider) =>
    apiClient.post(url, {
      data: { tipo, app: LINKED_APP },
      expects: 'nothing',
      ifLost: seenIn(
        () => getRedesSociais(),
        (contas) => !isLinkedTo(tipo, contas),
      ),
      clientConfig: asHolder(),
    }),
  { changes: redesSociais },
);
