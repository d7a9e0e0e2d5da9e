import { formatDate, groupByDate, instantOf, joined, toDia } from '@/core/format';
import type { Maybe, Received } from '@/core/maybe';
import { DAY, HOUR } from '@/core/util/durations';
import { theOnly } from '@/core/util/lists';

export type TipoAtendimento = 'PRESENCIAL' | 'TELEATENDIMENTO';

/** A doctor at one office: what an appointment and a free agenda have in common. */
export type Consultorio = Received<{
  nomePrestador?: string;
  codigoMedico?: string;
  conselho?: string;
  codigoConselho?: string;
  ufConselho?: string;
  especialidade?: string;
  descricaoEspecialidade?: string;
  codigoConsultorio?: string;
  enderecoConsultorio?: string;
  complementoConsultorio?: string;
  bairroConsultorio?: string;
  telefoneConsultorio?: string;
  /** The system that keeps this office's agenda. */
  tipoIntegracaoAgenda?: string;
}>;

/** One appointment of a card's history. */
export type Agendamento = Consultorio &
  Received<{
    atendimentoId: string;
    status?: string;
    statusDescricao?: string;
    /** With its zone. */
    horarioAtendimento?: string;
    linkTeleAtendimentoOnline?: string;
    teleAtendimento?: boolean;
    tipoAtendimento?: TipoAtendimento;
    tipoAgendamento?: string;
    /** The app's own mark: the first of its day in a list. */
    showDate?: boolean;
  }>;

export const isCancelled = ({ status }: Pick<Agendamento, 'status'>) => status === 'CANCELADO';

/** Not every record names its kind: a flag may tell it, or a room of its own. */
export const isByVideo = (agendamento: Omit<Agendamento, 'atendimentoId'>) =>
  agendamento.tipoAtendimento
    ? agendamento.tipoAtendimento === 'TELEATENDIMENTO'
    : Boolean(agendamento.teleAtendimento ?? agendamento.linkTeleAtendimentoOnline);

type Key = Pick<Agendamento, 'atendimentoId' | 'tipoIntegracaoAgenda' | 'horarioAtendimento'>;

/** Each scheduling system has numbers of its own. */
const numberOf = ({ tipoIntegracaoAgenda, atendimentoId }: Key) =>
  [tipoIntegracaoAgenda, atendimentoId].join();

/** One that was moved may keep its number. */
export const keyOf = (agendamento: Key) =>
  [numberOf(agendamento), agendamento.horarioAtendimento].join();

/** An appointment as a history has it by now, perhaps at another time. */
export const findIn = (history: Agendamento[], wanted: Key) =>
  theOnly(history, (each) => keyOf(each) === keyOf(wanted)) ??
  theOnly(history, (each) => numberOf(each) === numberOf(wanted));

const MINUTE = 'YYYY-MM-DDTHH:mm';

/** Some histories are in UTC, which is no office's own time. */
export const isInUtc = ({ horarioAtendimento: time }: Agendamento) =>
  /(Z|\+00:?00)$/.test(time ?? '');

/** On the office's wall: what stands before the offset. Nothing where that is UTC. */
export const wallTimeOf = (agendamento: Agendamento) =>
  isInUtc(agendamento) ? undefined : agendamento.horarioAtendimento?.slice(0, MINUTE.length);

/** In a video consultation both sides may have their own time. Nothing where it is the same. */
export function timeAtOffice(agendamento: Agendamento) {
  const time = wallTimeOf(agendamento)?.slice(-'HH:mm'.length);
  const isOurs = !time || time === formatDate(agendamento.horarioAtendimento, 'HH:mm');
  return isOurs ? undefined : `${time}h no ${OFFICE_TIME}`;
}

export const OFFICE_TIME = 'horário local do consultório';

const isAgendamentoConfirmado = ({ status }: Agendamento) =>
  status === 'AGENDADO' || status === 'CONFIRMADO';

function isInMonth({ horarioAtendimento }: Agendamento, mes: Date) {
  const start = instantOf(horarioAtendimento);
  return start.getFullYear() === mes.getFullYear() && start.getMonth() === mes.getMonth();
}

const byDay = (lista: Agendamento[]): Agendamento[] => groupByDate(lista, 'horarioAtendimento');

/** The appointments of a date's month: those that stand (`historico`), and all the others. */
export function filtrarAgendamentos(lista: Maybe<Agendamento[]>, mes: Date) {
  const ofMonth = (lista ?? []).filter((each) => isInMonth(each, mes));
  return {
    historico: byDay(ofMonth.filter(isAgendamentoConfirmado)),
    antigos: byDay(ofMonth.filter((each) => !isAgendamentoConfirmado(each))),
  };
}

/** So long a video consultation may still be under way. */
export const MAX_HORAS_APOS_INICIO = 12;

/** So lately, it goes before one that is due today. */
const JUST_BEGUN = 3 * HOUR;

/**
 * The month of the day's first appointment, or of the next one; after midnight that of a video
 * consultation that may not be over, unless another one is due today. None where nothing stands.
 */
export function mesToOpen(lista: Maybe<Agendamento[]>, now: Date) {
  const today = +instantOf(toDia(now));
  const opened = +now - MAX_HORAS_APOS_INICIO * HOUR;
  const standing = (lista ?? []).filter(isAgendamentoConfirmado);
  const startOf = ({ horarioAtendimento }: Agendamento) => +instantOf(horarioAtendimento);
  const rooms = standing.filter(({ linkTeleAtendimentoOnline }) => linkTeleAtendimentoOnline);
  const next = Math.min(...standing.map(startOf).filter((start) => start >= today));
  const last = Math.max(...rooms.map(startOf).filter((start) => start < today && start >= opened));
  const limit = next < today + DAY ? JUST_BEGUN : next - +now;
  const first = +now - last < limit ? last : next;
  return Number.isFinite(first) ? new Date(first) : undefined;
}

/** "Rua A, 10 - Sala 2, Centro", without what is missing. */
export const enderecoOf = (office: Consultorio) =>
  joined(
    ', ',
    joined(' - ', office.enderecoConsultorio, office.complementoConsultorio),
    office.bairroConsultorio,
  );
