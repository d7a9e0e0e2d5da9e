import { apiClient, asApp, service } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';

export const SituacaoCompartilhamentoCartao = {
  EM_ANDAMENTO: 0,
  AGUARDANDO_ATIVACAO: 1,
  EXPIRADO: 2,
} as const;

export const TipoSolicitacaoCompartilhamento = {
  INDIVIDUAL: 'INDIVIDUAL',
  TODOS: 'TODOS',
} as const;

/** How long a share may last, in minutes. */
export const TEMPO_LIBERACAO = [
  { value: 30, label: '30 minutos' },
  { value: 60, label: '1 hora' },
  { value: 120, label: '2 horas' },
  { value: 480, label: '8 horas' },
  { value: 1440, label: '24 horas' },
  { value: 10080, label: '7 dias' },
];

/** Somebody whom the member lets see a card. */
export type Compartilhamento = Received<{
  idUsuario: number;
  numeroCartao?: string;
  nome: string;
  cpf: string;
  codSituacao: number;
  descSituacao: string;
  tokenAcesso?: string;
  expiracao?: string;
}>;

/** A card that somebody lets the member see. */
export type CompartilhadoComigo = Received<{
  numeroCartao: string;
  nome: string;
  cpf: string;
  codSituacao: number;
  tempoAcessoMinutos?: number;
}>;

export type SolicitacaoCompartilhamento = Received<{
  idSolicitacao: number;
  tipo: string;
  nome: string;
  cpf: string;
  numeroCartao?: string;
}>;

export type SolicitacoesCompartilhamento = Received<{
  solicitacoesRecebidas?: SolicitacaoCompartilhamento[];
  solicitacoesFeitas?: SolicitacaoCompartilhamento[];
}>;

export type UsuarioApp = Received<{ id?: number; nome: string; email: string }>;

export interface FormCompartilhamento {
  cpf: string;
  numeroCartao: string;
  nome: string;
  email: string;
  /** When the person uses the app. */
  idUsuario?: number;
  telefone: string;
  grauParentesco: string;
  temporario: boolean;
  /** Minutes; 0 for a share without an end. */
  tempoLiberacaoCartaoVirtual: number;
}

const S = '/beneficiario/app/v1/compartilhamento/cartao';

/** For who shares with nobody the answer may be empty, here and in the other direction. */
export const getEstouCompartilhando = service(`${S}/terceiros`, (url) =>
  apiClient.get<Compartilhamento[]>(url, { expects: Array.isArray, ifEmpty: [] }),
);

export const getCompartilhandoComigo = service(`${S}/beneficiario`, (url, quiet?: boolean) =>
  apiClient.get<CompartilhadoComigo[]>(url, { expects: Array.isArray, ifEmpty: [], quiet }),
);

/** After a refusal with a code the member goes on, so no support page may come between. */
export const getUsuariosCPF = service(`${S}/usuarios/{cpf}`, (url, cpf: string) =>
  apiClient.get<UsuarioApp[]>(
    { url, vars: { cpf } },
    { expects: Array.isArray, hideSupport: (code) => code !== '' },
  ),
);

/** With `oferecerAcesso` the caller offers the dependants' access where it is what is missing. */
export const compartilharCartao = service(
  `${S}/usuario/externo`,
  (url, data: FormCompartilhamento, oferecerAcesso?: boolean) =>
    apiClient.post<{ tempoDeCompartilhamento?: number }>(url, {
      data,
      hideSupport: (code) => Boolean(oferecerAcesso) && code === 'GEN-16',
    }),
);

export const validarTokenAcesso = service(
  '/jwt/app/v1/login/acesso/interno',
  (url, codigoAcesso: string) => apiClient.post(url, { data: { codigoAcesso }, expects: 200 }),
);

/** Before sign-in: the card itself, and for how many milliseconds it may be seen. */
export const verCartaoCompartilhado = service(
  '/jwt/private/v1/login/acesso/externo',
  (url, cpf: string, codigoAcesso: string) =>
    apiClient.post<{ cartao: Cartao; expiracao?: number }>(url, {
      data: { cpf, codigoAcesso },
      expects: ({ cartao }) => cartao,
      clientConfig: asApp,
    }),
);

export const excluirEstouCompartilhando = service(`${S}/excluir/terceiro/{id}`, (url, id: number) =>
  apiClient.post({ url, vars: { id } }, { expects: 200 }),
);

export const excluirCompartilhandoComigo = service(
  `${S}/excluir/beneficiario/{cartao}`,
  (url, cartao: string) => apiClient.post({ url, vars: { cartao } }, { expects: 200 }),
);

export const getSolicitacoesCompartilhamento = service(
  `${S}/mesmo/contrato/consulta`,
  (url, quiet?: boolean) => apiClient.get<SolicitacoesCompartilhamento>(url, { quiet }),
);

export const responderSolicitacaoCompartilhamento = service(
  `${S}/mesmo/contrato/aceite`,
  (url, id: number, aceite: boolean) =>
    apiClient.post(url, {
      data: { id, aceite },
      hideSupport: true,
      expects: 200,
    }),
);

/** Asks for one card, or without a number for those of all dependants. */
export const solicitarCompartilhamento = service(
  `${S}/mesmo/contrato`,
  (url, numeroCartao?: string) =>
    apiClient.post(url, {
      data: { numeroCartao },
      hideSupport: true,
      expects: 200,
    }),
);

export const getCompartilhamentoDependentes = service(
  `${S}/terceiros/dependentes`,
  (url, cartoes: string[]) =>
    apiClient.post<{ numeroCartao: string; compartilhadoCom?: Compartilhamento[] }[]>(url, {
      data: cartoes,
      expects: Array.isArray,
      hideSupport: true,
    }),
);

export const excluirCompartilhamentoDependente = service(
  `${S}/excluir/dependente/terceiro/{idUsuario}/{cartaoDependente}`,
  (url, idUsuario: number, cartaoDependente: string) =>
    apiClient.post({ url, vars: { idUsuario, cartaoDependente } }, { expects: 200 }),
);

export const getAcessoDependentesTitular = service(`${S}/permissao/visualizar`, (url) =>
  apiClient.get<{ permissaoAcessoDependentes?: boolean }>(url, { hideSupport: true }),
);

/** Whether a card waits for the member to enter its access code. */
export const existeNovoCompartilhamento = (entries: CompartilhadoComigo[] = []) =>
  entries.some(
    ({ codSituacao }) => codSituacao === SituacaoCompartilhamentoCartao.AGUARDANDO_ATIVACAO,
  );

export const solicitacoesDoTipo = (
  requests: Maybe<SolicitacaoCompartilhamento[]>,
  wanted: keyof typeof TipoSolicitacaoCompartilhamento,
) => (requests ?? []).filter(({ tipo }) => tipo === TipoSolicitacaoCompartilhamento[wanted]);

export const existeNovaSolicitacao = (requests: Maybe<SolicitacaoCompartilhamento[]>) =>
  solicitacoesDoTipo(requests, 'INDIVIDUAL').length > 0;
