import { apiClient, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import {
  agruparPorDia,
  type EspecialidadeOpcao,
  type HorarioAgenda,
  type PrestadorAgenda,
} from '../booking/agenda';
import type { Agendamento } from './agendamento';

type Params = Record<string, Maybe<string | number>>;

export type MeuMedico = Received<{ nomePrestador?: string }>;

const AGENDA = 'beneficiario/app/v1/agenda-online';

const aList = { expects: Array.isArray, ifEmpty: [] };

export const getCidades = service(`${AGENDA}/especialidades/cidades`, (url) =>
  apiClient.get<{ codigo: number; descricao?: string }[]>(url, aList),
);

export const getEspecialidades = service(`${AGENDA}/especialidades`, (url, cidade: number) =>
  apiClient.get<EspecialidadeOpcao[]>(url, { ...aList, params: { cidade } }),
);

export const getMeusMedicos = service(
  `${AGENDA}/{cartao}/prestadores`,
  async (url, cartao: Maybe<string>, singular?: Maybe<string>) =>
    cartao
      ? apiClient.get<MeuMedico[]>({ url, vars: { cartao } }, { ...aList, params: { singular } })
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
    const slots = await apiClient.get<HorarioAgenda[]>(
      { url, vars: { cartao } },
      { ...aList, params },
    );
    return slots.ok ? success(agruparPorDia(slots.data)) : slots;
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
  (url, cartao: string, params: Params) =>
    apiClient.get<Agendamento[]>({ url, vars: { cartao } }, { ...aList, params }),
);

/** Whether the doctor of `params` has confirmed an appointment of that card. Unknown is no. */
export async function getConsultaMesmoMedico(cartao: string, params: Params) {
  const history = await getHistoricoAgendamento(cartao, params);
  return history.ok && history.data.some(({ status }) => status === 'CONFIRMADO');
}

/** The office's own rules: the member is to read why, and support could not help. */
export const isRegraDaAgenda = (code: string) => ['AON-7', 'AON-8', 'AON-9'].includes(code);

const change = (action: string) =>
  service(`${AGENDA}/{cartao}/${action}`, (url, cartao: string, data: object) =>
    apiClient.post(
      { url, vars: { cartao } },
      {
        data,
        // Any other success, such as "accepted", is no appointment yet.
        expects: (_, status) => status === 200 || status === 204,
        ifEmpty: {},
        hideSupport: (code) => code === 'INT-1' || isRegraDaAgenda(code),
      },
    ),
  );

export const confirmarAgendamento = change('agendar');
export const confirmarReagendamento = change('reagendar');
export const cancelarAgendamento = change('cancelar');
