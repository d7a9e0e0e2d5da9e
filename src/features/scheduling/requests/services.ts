/*
 * Calls the scheduling endpoints and hands each result back as an outcome. The lookups of cities,
 * specialties and doctors feed a search; the posts then save a patient, open a request, ask
 * doctors and accept a proposal, in that order, since later steps send ids that opening returned.
 * Where an answer to a write is lost, several services read the request back to learn whether it
 * took effect. The writes that alter the member's requests name the shared topic
 * `solicitacoesAgenda` as changed.
 */
import { apiClient, type Outcome, prepared, seenIn, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { getState } from '@/core/store';
import { orderAsc, sort } from '@/core/util/lists';
import { queryOf } from '@/core/util/query';
import { solicitacoesAgenda } from '../topics';
import type {
  CidadeAgenda,
  DadosAgenda,
  EspecialidadeAgenda,
  ListaAgenda,
  MedicoAgenda,
  SolicitacaoAgenda,
} from './records';
import { isAccepted, isCancelled, isSameOffice, requestIn, some } from './solicitacao';

const URL_AGENDA = '/agenda/app/v1/agenda-medica';
const URL_SGA = '/sga/app/v1';

type Filter = Record<string, Maybe<string | number>>;

const query = (filter: Filter) => prepared(queryOf(filter));

/**
 * Only a successful list is sorted; a failure passes through as it came, so callers still see its
 * error.
 */
const sortedBy = <Item>(outcome: Outcome<Item[]>, field: keyof Item & string) =>
  outcome.ok ? success(sort(outcome.data, (a, b) => orderAsc(a, b, field))) : outcome;

export const getCidades = service(
  `${URL_AGENDA}/agendamento/listCidades/{cartao}`,
  async (url, cartao: string) => {
    // Without a card nothing is sent, and the caller gets an empty list rather than an error.
    if (!cartao) return success<CidadeAgenda[]>([]);
    const target = { url, vars: { cartao } };
    return sortedBy(await apiClient.list<CidadeAgenda>(target), 'txCidade');
  },
);

export const getEspecialidades = service(
  `${URL_AGENDA}/agendamento/listEspecialidades/{cartao}?{filtro}`,
  async (url, cartao: string, { cdCidade, cdEstado }: CidadeAgenda) => {
    const target = { url, vars: { cartao, filtro: query({ cdCidade, cdEstado }) } };
    const outcome = await apiClient.list<EspecialidadeAgenda>(target);
    return sortedBy(outcome, 'txEspecialidade');
  },
);

/**
 * Unlike cities and specialties, the doctors keep the order of the answer. An empty answer becomes
 * `{}`, so both the count and `medicos` may be missing from a success.
 */
export const getMedicos = service(
  `${URL_AGENDA}/agendamento/listMedicos/{cartao}?cdCidade={cdCidade}&cdEstado={cdEstado}{filtro}`,
  (
    url,
    cartao: string,
    { cdCidade, cdEstado }: CidadeAgenda,
    { nomeMedico, cdEspecialidade }: { nomeMedico?: string; cdEspecialidade?: number },
  ) => {
    const conditions = queryOf({ nomeMedico, cdEspecialidade });
    // The fixed parameters come first in the URL, so the optional ones bring their own `&`. With
    // no conditions the text stays empty and the URL ends after `cdEstado`.
    const filtro = prepared(conditions && `&${conditions}`);
    return apiClient.get<{ qtNroEspecialistasSelecao?: number; medicos?: MedicoAgenda[] }>(
      { url, vars: { cartao, cdCidade, cdEstado, filtro } },
      { ifEmpty: {} },
    );
  },
);

export const gravaBeneficiario = service(
  `${URL_AGENDA}/beneficiario/gravaBeneficiario/{cartao}`,
  (url, cartao: string, data: object) =>
    apiClient.post(
      { url, vars: { cartao } },
      // Whoever saves a patient tries it five times.
      { data, ifLost: 'unknown', expects: 'nothing', quiet: true },
    ),
);

/** A code may come as a text. */
type Code = Maybe<number | string>;

interface Retorno {
  /**
   * Each endpoint reads this code in its own way: 2 passes in `cadastrarAtendimento` but is a no
   * in `confirmarAgendamento`, so the two checks can't be merged.
   */
  cdRetorno?: Code;
  txRetorno?: string;
}

/** Looks a request up in the list, which may not have it any more. */
const seenInList = <T>(
  id: SolicitacaoAgenda['cdInternoAtendimento'],
  find: (request: SolicitacaoAgenda | undefined) => T | false,
) =>
  seenIn(
    () => listarAgenda(getState().beneficiario.usuario?.cartao ?? ''),
    ({ listEmAndamento }) => find(requestIn(listEmAndamento, id)),
  );

/**
 * Here 1 alone is a no. The screen tells of it in an alert. Until doctors are asked, a request
 * reaches nobody, so one more does no harm.
 */
export const cadastrarAtendimento = service(
  `${URL_AGENDA}/agendamento/cadastrarAtendimento/{cartao}`,
  (url, cartao: string, data: object) =>
    apiClient.post<Retorno & { cdPaciente: number; cdAtendimento: number }>(
      { url, vars: { cartao } },
      {
        data,
        ifLost: 'again',
        hideToast: true,
        // `Number` makes the text "1" a no as well. A missing code becomes NaN, which differs from
        // 1, and so passes.
        expects: ({ cdRetorno }) => Number(cdRetorno) !== 1,
      },
    ),
);

/**
 * After a lost answer, the request counts as sent once the list shows it with a `qtTotal`. The
 * `{}` then takes the place of the answer, so a success may come without `mensagemProtocolo`.
 */
export const cadastrarAgendamento = service(
  `${URL_AGENDA}/agendamento/cadastrarAgendamento/{cartao}`,
  (url, cartao: string, data: { cdAtendimento: number; [field: string]: unknown }) =>
    apiClient.post<{ mensagemProtocolo?: string }>(
      { url, vars: { cartao } },
      {
        data,
        ifLost: seenInList(data.cdAtendimento, (request) => some(request?.qtTotal) && {}),
        ifUnknown:
          'Não sabemos se a sua solicitação foi enviada. Veja na lista antes de fazer outra.',
        hideToast: true,
      },
    ),
  { changes: solicitacoesAgenda },
);

interface Acceptance {
  cdPaciente: SolicitacaoAgenda['cdInternoPaciente'];
  cdAtendimento: SolicitacaoAgenda['cdInternoAtendimento'];
  /**
   * A tuple of one: the office whose proposal is accepted. `confirmarAgendamento` takes it out to
   * recognise that office when it reads the answers back.
   */
  medicosMobileVOs: [MedicoAgenda & Record<string, unknown>];
  [field: string]: unknown;
}

/** Here every code above 0 is a no. */
export const confirmarAgendamento = service(
  `${URL_AGENDA}/agendamento/confirmarAgendamento/{cartao}`,
  (url, cartao: string, data: Acceptance) => {
    // The same ids that are posted also find the request again if the answer is lost. An accepted
    // answer from another office isn't enough: it must be accepted and from the office asked here.
    const { cdPaciente, cdAtendimento, medicosMobileVOs } = data;
    const [asked] = medicosMobileVOs;
    return apiClient.post<Retorno>(
      { url, vars: { cartao } },
      {
        data,
        ifLost: seenIn(
          () => recuperarDadosAgenda(cartao, { cdPaciente, cdAtendimento }),
          ({ listAgendas }) =>
            listAgendas?.some((each) => isAccepted(each) && isSameOffice(each, asked)) && {},
        ),
        hideToast: true,
        // A missing code counts as 0 and passes, while "2" is a no. Text that isn't a number
        // becomes NaN, fails the comparison and is a no too.
        expects: ({ cdRetorno }) => Number(cdRetorno ?? 0) <= 0,
      },
    );
  },
  { changes: solicitacoesAgenda },
);

/**
 * An empty card gives an empty list without a call, which `seenInList` relies on when no user is
 * in the store. That helper stands above this constant but reads it only inside a callback, after
 * the module has loaded.
 */
export const listarAgenda = service(
  `${URL_AGENDA}/consulta/listConsultaAgenda/{cartao}`,
  async (url, cartao: string) =>
    cartao
      ? apiClient.get<ListaAgenda>({ url, vars: { cartao } }, { ifEmpty: {} })
      : success<ListaAgenda>({}),
);

/** A request as it stands by now. One that only a notification tells of is in no list. */
export async function getSolicitacao(own: string, opened: SolicitacaoAgenda) {
  // A failed list is returned as a failure instead of falling back to `opened`, which may be out
  // of date. The fallback is only for a list that loaded and lacks the id.
  const list = await listarAgenda(own);
  if (!list.ok) return list;
  return success(requestIn(list.data.listEmAndamento, opened.cdInternoAtendimento) ?? opened);
}

/**
 * Patient and request ids go together as the filter. `confirmarAgendamento` calls this too, to
 * check on a lost answer. No `ifEmpty` is given, so unlike in `listarAgenda` an empty answer isn't
 * replaced by `{}` here.
 */
export const recuperarDadosAgenda = service(
  `${URL_AGENDA}/consulta/recuperarDadosAgenda/{cartao}?{filtro}`,
  (url, cartao: string, filtro: Pick<Filter, 'cdPaciente' | 'cdAtendimento'>) =>
    apiClient.get<DadosAgenda>({ url, vars: { cartao, filtro: query(filtro) } }),
);

/** A cancellation that comes too late is answered in good order, with the `status` 400. */
export const cancelarAgendamento = service(
  `${URL_SGA}/solicitacoes-atendimento/cancelarAtendimentoMobile/{id}`,
  (url, id: string | number) =>
    apiClient.delete<{ status?: Code }>(
      { url, vars: { id } },
      {
        ifLost: seenInList(id, (request) => (!request || isCancelled(request)) && { status: 200 }),
      },
    ),
  { changes: solicitacoesAgenda },
);

/** Only 204 says that no request of the member stands for that specialty. */
export const getAtendimentoDuplicado = service(
  `${URL_SGA}/atendimentos/verificaSolAtendMobile?{filtro}`,
  (url, filtro: Pick<Filter, 'cdEspecialidade' | 'dtSolicitacao' | 'txMatricula'>) =>
    apiClient.get({ url, vars: { filtro: query(filtro) } }, { expects: 204, quiet: true }),
);
