import {
  type ApiError,
  apiClient,
  asApp,
  newIn,
  type Outcome,
  seenIn,
  service,
  success,
} from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';
import { bloqueios, compartilhamentos } from '../topics';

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
  expiracao?: string | number;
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

/** An end whose answer was lost shows in its list. */
const ifGone = <Row>(load: () => Promise<Outcome<Row[]>>, isIt: (row: Row) => boolean) =>
  seenIn(load, (rows) => !rows.some(isIt));

/** For who shares with nobody the answer may be empty, here and in the other direction. */
export const getEstouCompartilhando = service(`${S}/terceiros`, (url) =>
  apiClient.list<Compartilhamento>(url),
);

export const getCompartilhandoComigo = service(`${S}/beneficiario`, (url, quiet?: boolean) =>
  apiClient.list<CompartilhadoComigo>(url, { quiet }),
);

/** Some services say by it alone that nobody has the CPF. */
const isPlain404 = ({ code, status }: ApiError) => code === '' && status === 404;

/** Where the back end knows nobody the member goes on, so no support page may come between. */
export const getUsuariosCPF = service(`${S}/usuarios/{cpf}`, async (url, cpf: string) => {
  const users = await apiClient.list<UsuarioApp>(
    { url, vars: { cpf } },
    {
      hideSupport: (code, error) => code !== '' || isPlain404(error),
      hideToast: (_, error) => isPlain404(error),
      orRecord: true,
    },
  );
  return !users.ok && isPlain404(users.error) ? success([]) : users;
});

/** Whom a card was shared with. */
async function getCompartilhamentos(cartao: string) {
  if (cartao === getState().beneficiario.usuario?.cartao) return getEstouCompartilhando();
  const cards = await getCompartilhamentoDependentes([cartao]);
  return cards.ok ? success(cards.data.flatMap((each) => each.compartilhadoCom ?? [])) : cards;
}

/** With `offersAccess` the caller offers the dependants' access where it is what is missing. */
export const compartilharCartao = service(
  `${S}/usuario/externo`,
  async (url, data: FormCompartilhamento, offersAccess?: boolean) => {
    // For somebody who doesn't use the app the back end alone sets it, and no list says how long.
    const tempoDeCompartilhamento =
      data.idUsuario === undefined ? undefined : data.tempoLiberacaoCartaoVirtual;
    // Each time the person gets a new code, so that tells a share from an earlier one.
    const byCode = async () => {
      const shares = await getCompartilhamentos(data.numeroCartao);
      if (!shares.ok) return shares;
      return success(
        shares.data.map(({ cpf, tokenAcesso: id }) => ({ id, cpf, tempoDeCompartilhamento })),
      );
    };
    return apiClient.post<{ tempoDeCompartilhamento?: number }>(url, {
      data,
      ifLost: newIn(byCode, ({ cpf }) => cpf === data.cpf),
      hideSupport: (code) => Boolean(offersAccess) && code === 'GEN-16',
    });
  },
  { changes: compartilhamentos },
);

/** Opens the shared card that the code belongs to. */
export const validarTokenAcesso = service(
  '/jwt/app/v1/login/acesso/interno',
  (url, codigoAcesso: string, cartao: string) =>
    apiClient.post(url, {
      data: { codigoAcesso },
      expects: 200,
      ifLost: seenIn(getCompartilhandoComigo, (shares) =>
        shares.some(
          ({ numeroCartao, codSituacao }) =>
            numeroCartao === cartao && codSituacao === SituacaoCompartilhamentoCartao.EM_ANDAMENTO,
        ),
      ),
    }),
  { changes: [compartilhamentos, bloqueios] },
);

/** Before sign-in: the card itself, and for how many milliseconds it may be seen. */
export const verCartaoCompartilhado = service(
  '/jwt/private/v1/login/acesso/externo',
  (url, cpf: string, codigoAcesso: string) =>
    apiClient.ask<{ cartao: Cartao; expiracao?: number }>(url, {
      data: { cpf, codigoAcesso },
      expects: ({ cartao }) => cartao,
      clientConfig: asApp,
    }),
);

export const excluirEstouCompartilhando = service(
  `${S}/excluir/terceiro/{id}`,
  (url, id: number) =>
    apiClient.post(
      { url, vars: { id } },
      {
        expects: 200,
        ifLost: ifGone(getEstouCompartilhando, ({ idUsuario }) => idUsuario === id),
      },
    ),
  { changes: compartilhamentos },
);

export const excluirCompartilhandoComigo = service(
  `${S}/excluir/beneficiario/{cartao}`,
  (url, cartao: string) =>
    apiClient.post(
      { url, vars: { cartao } },
      {
        expects: 200,
        ifLost: ifGone(getCompartilhandoComigo, ({ numeroCartao }) => numeroCartao === cartao),
      },
    ),
  { changes: compartilhamentos },
);

export const getSolicitacoesCompartilhamento = service(
  `${S}/mesmo/contrato/consulta`,
  (url, quiet?: boolean) => apiClient.get<SolicitacoesCompartilhamento>(url, { quiet }),
);

/** Those of both directions. */
async function getSolicitacoes() {
  const both = await getSolicitacoesCompartilhamento();
  if (!both.ok) return both;
  const { solicitacoesRecebidas, solicitacoesFeitas } = both.data;
  return success([...(solicitacoesRecebidas ?? []), ...(solicitacoesFeitas ?? [])]);
}

/** Also withdraws a request of the member's own. */
export const responderSolicitacaoCompartilhamento = service(
  `${S}/mesmo/contrato/aceite`,
  (url, id: number, aceite: boolean) =>
    apiClient.post(url, {
      data: { id, aceite },
      hideSupport: true,
      expects: 200,
      ifLost: ifGone(getSolicitacoes, ({ idSolicitacao }) => idSolicitacao === id),
    }),
  { changes: compartilhamentos },
);

/** Whether a request is for that card, or without a number for those of all dependants. */
export const asksFor = (
  { tipo, numeroCartao }: SolicitacaoCompartilhamento,
  wanted: string | undefined,
) =>
  wanted
    ? tipo === TipoSolicitacaoCompartilhamento.INDIVIDUAL && numeroCartao === wanted
    : tipo === TipoSolicitacaoCompartilhamento.TODOS;

/** Asks for one card, or without a number for those of all dependants. */
export const solicitarCompartilhamento = service(
  `${S}/mesmo/contrato`,
  (url, numeroCartao?: string) =>
    apiClient.post(url, {
      data: { numeroCartao },
      hideSupport: true,
      expects: 200,
      ifLost: seenIn(getSolicitacoesCompartilhamento, ({ solicitacoesFeitas }) =>
        solicitacoesFeitas?.some((each) => asksFor(each, numeroCartao)),
      ),
    }),
  { changes: compartilhamentos },
);

export const getCompartilhamentoDependentes = service(
  `${S}/terceiros/dependentes`,
  (url, cartoes: string[]) =>
    apiClient.list<{ numeroCartao: string; compartilhadoCom?: Compartilhamento[] }>(url, {
      method: 'POST',
      data: cartoes,
      hideSupport: true,
    }),
);

export const excluirCompartilhamentoDependente = service(
  `${S}/excluir/dependente/terceiro/{idUsuario}/{cartaoDependente}`,
  (url, idUsuario: number, cartaoDependente: string) =>
    apiClient.post(
      { url, vars: { idUsuario, cartaoDependente } },
      {
        expects: 200,
        ifLost: ifGone(
          () => getCompartilhamentos(cartaoDependente),
          (share) => share.idUsuario === idUsuario,
        ),
      },
    ),
  { changes: compartilhamentos },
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
