import { compactDay, type Dia, dateUsToDate, instantOf, toDia } from '@/core/format';
import type { Maybe, Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { Agendamento, Consultorio, TipoAtendimento } from '../appointments/agendamento';

export type HorarioAgenda = Received<{
  atendimentoId?: string;
  /** "YYYYMMDD", or "YYYY-MM-DD". */
  dataDisponibilidade: string;
  /** "HHmm" */
  horaDisponibilidade: string;
  /** Here null is not absent: it opens the slot to both kinds. */
  tipoAtendimento?: string | string[];
  codigoMedico?: string;
  tipoAgendamento?: string;
}>;

export interface DiaAgenda {
  dataDisponibilidade: string;
  dataDisponibilidadeDate: Date;
  horarios: HorarioAgenda[];
}

/** A doctor with free times in the period searched. */
export type PrestadorAgenda = Consultorio &
  Received<{
    /** Otherwise the office books by phone, on its `datasDisponibilidade`. */
    permitirAgendamentoOnline?: boolean;
    datasDisponibilidade?: { dataDisponibilidade: string; horarios?: HorarioAgenda[] }[];
    telemedicina?: boolean;
    horarioAtendimento?: string;
    showDate?: boolean;
  }>;

/** Both days as "YYYYMMDD". */
interface PeriodoAgenda {
  dataInicial: string;
  dataFinal: string;
}

/** The member's own days, or so many to come. */
type PeriodoBuscado = PeriodoAgenda | { dias: number };

export interface CidadeOpcao {
  nome: string;
  codigoIbge: number;
}

export type EspecialidadeOpcao = Received<{
  id?: number | string;
  codigo?: number | string;
  descricao?: string;
}>;

export interface FiltroAgenda {
  cartao: Cartao;
  cidade: CidadeOpcao;
  especialidade?: EspecialidadeOpcao;
  /** The doctor's name. */
  prestador?: Maybe<string>;
  periodo: PeriodoBuscado;
  tipoAtendimento: TipoAtendimento | '';
}

/** One doctor's agenda for one card. In rescheduling it also holds the appointment to be moved. */
export interface Agenda extends Partial<Omit<Agendamento, 'tipoAtendimento'>> {
  periodo: PeriodoBuscado;
  prestador: PrestadorAgenda;
  cartao: Cartao;
  tipoAtendimento?: Maybe<TipoAtendimento | ''>;
  /** To which the list of doctors was narrowed: the member's own choice begins with it. */
  tipoInicial?: TipoAtendimento;
  reagendar?: boolean;
}

/** What is left to confirm. */
export type AgendaEscolhida = Agenda & { horario: HorarioAgenda };

export const NOME_DO_TIPO = { TELEATENDIMENTO: 'Tele-atendimento', PRESENCIAL: 'Presencial' };

/** The days that it means today: days to come move on with the member who waits until tomorrow. */
export function daysMeant(periodo: PeriodoBuscado, today: Dia): PeriodoAgenda {
  if (!('dias' in periodo)) return periodo;
  const last = instantOf(today);
  last.setDate(last.getDate() + periodo.dias);
  return { dataInicial: compactDay(today), dataFinal: compactDay(last) };
}

const LAST_DAY: Dia = '2030-01-01';

/** The days that a search may name: up to 2030, and always a year ahead. */
export function periodLimits(today: Dia) {
  const last = instantOf(today);
  last.setFullYear(last.getFullYear() + 1);
  const inAYear = toDia(last);
  return { minDate: today, maxDate: inAYear > LAST_DAY ? inAYear : LAST_DAY };
}

/** "09:30" */
export const horaOf = ({ horaDisponibilidade }: HorarioAgenda) =>
  `${horaDisponibilidade.slice(0, 2)}:${horaDisponibilidade.slice(-2)}`;

/** Some offices' systems number their free times not at all, or all alike. */
export const keyOf = (horario: HorarioAgenda) =>
  [horario.atendimentoId, horario.dataDisponibilidade, horario.horaDisponibilidade].join();

/** The slot's day and time, here. */
export function inicioOf(horario: HorarioAgenda) {
  const [hours = 0, minutes] = horaOf(horario).split(':').map(Number);
  return new Date(dateUsToDate(horario.dataDisponibilidade).setHours(hours, minutes));
}

export const dayOf = (dia: string, horarios: Maybe<HorarioAgenda[]>): DiaAgenda => ({
  dataDisponibilidade: dia,
  dataDisponibilidadeDate: dateUsToDate(dia),
  horarios: horarios ?? [],
});

/** The days in the order of their first slots. */
export function groupByDay(horarios: HorarioAgenda[]) {
  const days = new Set(horarios.map((each) => each.dataDisponibilidade));
  return [...days].map((day) =>
    dayOf(
      day,
      horarios.filter((each) => each.dataDisponibilidade === day),
    ),
  );
}

/** Some offices' systems don't tell the kinds apart. */
export const hasKinds = (dias: DiaAgenda[]) =>
  dias.some(({ horarios }) => horarios.some((each) => each.tipoAtendimento !== undefined));

export function filtrarHorariosTipoAtendimento(tipo: TipoAtendimento, dias: DiaAgenda[]) {
  const serves = ({ tipoAtendimento }: HorarioAgenda) =>
    tipoAtendimento === null || tipoAtendimento?.includes(tipo);
  return dias
    .map((dia) => ({ ...dia, horarios: dia.horarios.filter(serves) }))
    .filter(({ horarios }) => horarios.length > 0);
}
