import {
  AS_SHOWN,
  apiClient,
  type LookUp,
  NOT_SHOWN,
  quietly,
  service,
  success,
  TRY_AGAIN_MESSAGE,
} from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import {
  type EspecialidadeOpcao,
  groupByDay,
  type HorarioAgenda,
  type PrestadorAgenda,
} from '../booking/agenda';
import { agendamentos } from '../topics';
import { type Agendamento, findIn, isCancelled } from './agendamento';
import { type Booking, bookedIn, type LoadHistory } from './bookedIn';

type Params = Record<string, Maybe<string | number>>;

export type MeuMedico = Received<{ nomePrestador?: string }>;

const AGENDA = 'beneficiario/app/v1/agenda-online';

export const getCidades = service(`${AGENDA}/especialidades/cidades`, (url) =>
  apiClient.list<{ codigo: number; descricao?: string }>(url),
);

export const getEspecialidades = service(`${AGENDA}/especialidades`, (url, cidade: number) =>
  apiClient.list<EspecialidadeOpcao>(url, { params: { cidade } }),
);

export const getMeusMedicos = service(
  `${AGENDA}/{cartao}/prestadores`,
  async (url, cartao: Maybe<string>, singular?: Maybe<string>) =>
    cartao
      ? apiClient.list<MeuMedico>({ url, vars: { cartao } }, { params: { singular } })
      : success<MeuMedico[]>([]),
);

export const getDisponibilidade = service(
  `${AGENDA}/{cartao}`,
  (url, cartao: string, params: Params) =>
    apiClient.get<{ prestadores?: PrestadorAgenda[] }>(
      { url, vars: { cartao } },
      { params, ifEmpty: {} },
    ),
);

export const getHorariosDisponiveis = service(
  `${AGENDA}/{cartao}/horarios`,
  async (url, cartao: string, params: Params) => {
    const slots = await apiClient.list<HorarioAgenda>({ url, vars: { cartao } }, { params });
    return slots.ok ? success(groupByDay(slots.data)) : slots;
  },
);

export const getConsultaRetorno = service(
  `${AGENDA}/{cartao}/verificar-retorno`,
  (url, cartao: string, params: Params) =>
    apiClient.get<{ consultaRetorno?: boolean }>(
      { url, vars: { cartao } },
      { params, ifEmpty: {} },
    ),
);

export const getHistoricoAgendamento = service(
  `${AGENDA}/{cartao}/historico`,
  async (url, cartao: string, params: Params) =>
    cartao
      ? apiClient.list<Agendamento>({ url, vars: { cartao } }, { params })
      : success<Agendamento[]>([]),
);

/**
 * An appointment as it stands by now. Several offices' systems fill a history, and one may not have
 * answered: what is missing stays as it was.
 */
export async function getAgendamento(cartao: string, params: Params, opened: Agendamento) {
  const history = await getHistoricoAgendamento(cartao, params);
  if (!history.ok) return history;
  const now = findIn(history.data, opened);
  return now ? success(now) : AS_SHOWN;
}

/** Whether the doctor of `params` has confirmed an appointment of that card. */
export async function getConsultaMesmoMedico(cartao: string, params: Params) {
  const history = await getHistoricoAgendamento(cartao, params);
  if (!history.ok) return history;
  return success(history.data.some(({ status }) => status === 'CONFIRMADO'));
}

/** The office's own rules: the member is to read why, and support could not help. */
export const isRegraDaAgenda = (code: string) => ['AON-7', 'AON-8', 'AON-9'].includes(code);

interface Change {
  /** Whose agenda it is. */
  singular: Maybe<string>;
  [field: string]: unknown;
}

/**
 * A change of the card's appointments, and how their history shows that it was made. `historico` is
 * the cooperative that keeps it, which needn't be the one whose agenda changes.
 */
const change = <Sent extends Change>(
  action: string,
  lookUp: (load: LoadHistory, sent: Sent) => LookUp<object> | Promise<LookUp<object>>,
  ifUnknown?: string,
) =>
  service(
    `${AGENDA}/{cartao}/${action}`,
    (url, cartao: string, historico: string, data: Sent) =>
      apiClient.post(
        { url, vars: { cartao } },
        {
          data,
          ifUnknown,
          ifLost: lookUp(() => getHistoricoAgendamento(cartao, { singular: historico }), data),
          // Any other success, such as "accepted", is no appointment yet.
          expects: (_, status) => status === 200 || status === 204,
          ifEmpty: {},
          ifText: {},
          hideSupport: (code) => code === 'INT-1' || isRegraDaAgenda(code),
          // The button tells of it, unless its screen does.
          hideToast: true,
        },
      ),
    { changes: agendamentos },
  );

export const confirmarAgendamento = change<Change & Booking>('agendar', bookedIn);

export const confirmarReagendamento = change<Change & { agenda: Change & Booking }>(
  'reagendar',
  (load, { agenda }) => bookedIn(load, agenda),
);

export const cancelarAgendamento = change<Change & Agendamento>(
  'cancelar',
  (load, sent) => async () => {
    const history = await quietly(load);
    if (!history.ok) return history;
    const now = findIn(history.data, sent);
    return now ? success(isCancelled(now) ? {} : undefined) : NOT_SHOWN;
  },
  // Nothing is cancelled twice.
  TRY_AGAIN_MESSAGE,
);
