import { type Dia, formatDate } from '@/core/format';
import {
  apiClient,
  asApp,
  isLasting,
  type LookUp,
  quietly,
  saysOk,
  service,
  success,
} from '@/core/http';
import type { Received } from '@/core/maybe';
import { isBloqueioAlteracaoSenha } from '../services';

/** A login of the person who is looking for theirs. */
export type LoginEncontrado = Received<{
  id: number;
  /** Shown as it comes: the back end hides a part of it. */
  email: string;
  respFinanceiro?: boolean;
}>;

/** What the cooperative asks before it changes an e-mail. */
export type CamposAlteracaoEmail = Received<{
  validarDataNascimento?: boolean;
  validarDataValidade?: boolean;
  validarNumeroCartao?: boolean;
  validarPrimeiroNomeMae?: boolean;
}>;

export type LinkEnviado = Received<{
  ok?: boolean;
  /** Where the link went. */
  email?: string;
  dadosSeguranca?: CamposAlteracaoEmail;
}>;

export const listaEmails = service(
  '/seguranca/private/v1/registro/usuario/emails',
  (url, cpf: string, nascimento: Dia) =>
    apiClient.list<LoginEncontrado>(url, { method: 'POST', data: { cpf, nascimento } }),
);

/** Sends the link with which a new password is set. */
export const recuperarSenha = service(
  '/seguranca/private/v2/registro/recuperar-senha',
  (url, id: number) =>
    apiClient.post<LinkEnviado>(url, {
      data: { id },
      expects: saysOk,
      ifLost: 'again',
      same: id,
      hideSupport: isBloqueioAlteracaoSenha,
      clientConfig: asApp,
    }),
);

export type DonoDoLink = Received<{
  ok?: boolean;
  nome?: string;
  email?: string;
  habilitarSenhaForte?: boolean;
}>;

export const LINK_VENCIDO = 'Este link não vale mais. Peça um novo.';

export const validarTokenRecuperarSenha = service(
  '/seguranca/private/v2/registro/recuperar-senha/validar-token/{token}',
  (url, token: string) =>
    apiClient.get<DonoDoLink>(
      { url, vars: { token } },
      {
        expects: saysOk,
        refusal: () => LINK_VENCIDO,
        hideSupport: true,
        clientConfig: asApp,
      },
    ),
);

/** A link sets one password: it held when the screen opened, so once refused it has done so. */
const isSpent =
  (token: string): LookUp<true> =>
  async () => {
    const link = await quietly(() => validarTokenRecuperarSenha(token));
    if (link.ok) return success(undefined);
    return isLasting(link.error) ? success(true) : link;
  };

export const alterarSenha = service(
  '/seguranca/private/v2/registro/alterar-senha',
  (url, data: { token: string; senha: string; confirmaSenha: string }) =>
    apiClient.post<boolean>(url, {
      data,
      expects: (isSet) => isSet === true,
      ifLost: { withoutAnswer: isSpent(data.token) },
      hideSupport: isBloqueioAlteracaoSenha,
      clientConfig: asApp,
    }),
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

export interface NovoEmail {
  emailNovo: string;
  confirmEmail: string;
}

export type Correcao = Partial<DadosRecuperarEmail> & NovoEmail;

const withWrittenDays = ({
  dataNascimento,
  validadeCartao,
  ...dados
}: Partial<DadosRecuperarEmail>) => ({
  ...dados,
  dataNascimento: formatDate(dataNascimento, 'DD/MM/YYYY'),
  validadeCartao: formatDate(validadeCartao, 'DD/MM/YYYY') || undefined,
});

export const validarDadosRecuperarEmail = service(
  'seguranca/private/v2/registro/valida-campos-obrigatorios',
  (url, dados: DadosRecuperarEmail) =>
    apiClient.ask<boolean>(url, {
      data: withWrittenDays(dados),
      expects: (isMatch) => isMatch === true,
    }),
);

export const recuperarEmail = service(
  'seguranca/private/v2/registro/alterar-email',
  (url, dados: Correcao) =>
    apiClient.post<{ ok?: boolean }>(url, {
      data: withWrittenDays(dados),
      expects: saysOk,
      ifLost: 'again',
    }),
);
