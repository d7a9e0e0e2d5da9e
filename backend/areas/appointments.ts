import { codedRefusal, refusal } from '../answers';
import { inBrasilia, minutesFrom } from '../dates';
import { numberOf } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { agendaCities, ana, clara, type Doctor, doctors, type Kind, paulo } from '../seeds/agendas';
import { meetingServer } from './meetingRoom';

const STATUS = {
  AGENDADO: 'Agendado',
  CONFIRMADO: 'Confirmado',
  PENDENTE: 'Pendente',
  FINALIZADO: 'Finalizado',
  CANCELADO: 'Cancelado',
};

interface Appointment {
  id: string;
  card: string;
  singular: string;
  doctor: Doctor;
  start: Date;
  kind: Kind;
  status: keyof typeof STATUS;
}

// Offices keep the time of Brasília, wherever this back end runs.
const ZONE = '-03:00';
const DAY = 24 * 60;
const DAYS_OPEN = 180;
const DAYS_OF_RETURN = 30;

/** "2027-03-17T09:30" */
const wallClock = (date: Date) => inBrasilia(date).toISOString().slice(0, 16);
const dayOf = (date: Date) => wallClock(date).slice(0, 10).replaceAll('-', '');
const startAt = (day: string, hour: string) =>
  new Date(`${day}${hour}`.replace(/(....)(..)(..)(..)(..)/, `$1-$2-$3T$4:$5${ZONE}`));

/** Each scheduling system counts its own appointments. */
function nextId(all: Appointment[], { office }: Doctor) {
  const system = office.tipoIntegracaoAgenda;
  return `A${all.filter(({ doctor }) => doctor.office.tipoIntegracaoAgenda === system).length + 1}`;
}

/** Of all cards: a time that one member has booked is gone for the others. */
function book(now: Date): Appointment[] {
  const [marina, rui, fabio] = ['01000000000123458', '01000000000678905', '09010000000006016'];
  const inDays = (days: number, hour: string) => startAt(dayOf(minutesFrom(now, days * DAY)), hour);
  const seeds: [string, Doctor, Date, Kind, Appointment['status']][] = [
    [marina, paulo, inDays(-12, '1000'), 'PRESENCIAL', 'FINALIZADO'],
    [marina, clara, inDays(-2, '1430'), 'PRESENCIAL', 'CANCELADO'],
    // Its room is open already.
    [marina, ana, minutesFrom(now, 9), 'TELEATENDIMENTO', 'CONFIRMADO'],
    [marina, clara, inDays(2, '1530'), 'PRESENCIAL', 'AGENDADO'],
    [marina, paulo, inDays(3, '1100'), 'TELEATENDIMENTO', 'PENDENTE'],
    [marina, ana, inDays(35, '1700'), 'TELEATENDIMENTO', 'CONFIRMADO'],
    [rui, clara, inDays(1, '1330'), 'PRESENCIAL', 'CONFIRMADO'],
    // Its room opens in five minutes, behind a face check.
    [fabio, paulo, minutesFrom(now, 15), 'TELEATENDIMENTO', 'CONFIRMADO'],
  ];
  const all: Appointment[] = [];
  for (const [card, doctor, start, kind, status] of seeds) {
    const singular = card.slice(0, 4);
    all.push({ id: nextId(all, doctor), card, singular, doctor, start, kind, status });
  }
  return all;
}

const stands = ({ status }: Appointment) => status !== 'CANCELADO' && status !== 'FINALIZADO';

const serves = ({ office }: Doctor, offered: Kind | null | undefined, wanted?: string) =>
  !wanted || (offered ? offered === wanted : wanted === 'PRESENCIAL' || office.telemedicina);

type Call = MemberCall<'cartao'>;
type Period = { dataInicial?: string; dataFinal?: string; tipoAtendimento?: string };

/** Worked out from the present moment, so an agenda never runs out and never lies in the past. */
function freeSlots({ world }: Call, doctor: Doctor, period: Period = {}) {
  const { dataInicial = '', dataFinal = '99991231', tipoAtendimento } = period;
  const now = world.now();
  const taken = world
    .shared(book)
    .filter((each) => each.doctor === doctor && stands(each))
    .map(({ start }) => start.getTime());

  return Array.from({ length: DAYS_OPEN }, (_, days) => dayOf(minutesFrom(now, days * DAY)))
    .filter((day) => day >= dataInicial && day <= dataFinal)
    .filter((day) => doctor.weekdays.includes(startAt(day, '1200').getUTCDay()))
    .flatMap((day) => doctor.hours.map(([hour, kind]) => ({ day, hour, kind })))
    .filter(({ day, hour, kind }) => {
      const start = startAt(day, hour);
      return start > now && !taken.includes(+start) && serves(doctor, kind, tipoAtendimento);
    })
    .map(({ day, hour, kind }) => ({
      atendimentoId: `${doctor.office.codigoMedico}-${day}-${hour}`,
      dataDisponibilidade: day,
      horaDisponibilidade: hour,
      tipoAtendimento: kind,
      codigoMedico: doctor.office.codigoMedico,
      tipoAgendamento: 'CONSULTA',
    }));
}

const cardOf = (call: Call) => numberOf(call, call.params.cartao, 'AON-1');

/** The card's appointments, the earliest first; with one doctor only where the query names one. */
function history(call: Call) {
  const card = cardOf(call);
  const { singular, codigoConselho } = call.query;
  return call.world
    .shared(book)
    .filter((each) => each.card === card && (!singular || each.singular === singular))
    .filter(({ doctor }) => !codigoConselho || doctor.office.codigoConselho === codigoConselho)
    .sort((a, b) => +a.start - +b.start);
}

interface Booking {
  singular: string;
  atendimentoId: string;
  horarioAtendimento: string;
  teleAtendimento: boolean;
  tipoAtendimento: Kind;
}

/** Changes nothing yet, so that a refused rescheduling leaves the old appointment standing. */
function requested(call: Call, sent: Partial<Booking> = {}): Appointment {
  const card = cardOf(call);
  const [code, day = '', hour = ''] = sent.atendimentoId?.split('-') ?? [];
  const doctor = doctors.find(({ office }) => office.codigoMedico === code);
  const start = startAt(day, hour);
  // The "Z" is false: the app sends the time on the office's wall.
  if (!doctor || !sent.singular || sent.horarioAtendimento !== `${wallClock(start)}:00Z`) {
    throw refusal('AON-2', 'Informe a cooperativa e o horário da consulta.');
  }
  if (start <= call.world.now()) throw codedRefusal('AON-7', 'Este horário já passou.');

  const kind = sent.teleAtendimento ? 'TELEATENDIMENTO' : (sent.tipoAtendimento ?? 'PRESENCIAL');
  const free = freeSlots(call, doctor, { dataInicial: day, dataFinal: day, tipoAtendimento: kind });
  if (!free.some((each) => each.atendimentoId === sent.atendimentoId)) {
    throw codedRefusal('AON-8', 'Horário indisponível. Escolha outro horário.');
  }
  const id = nextId(call.world.shared(book), doctor);
  return { id, card, singular: sent.singular, doctor, start, kind, status: 'AGENDADO' };
}

/** Of an office that doesn't, only a flag says what an appointment is. */
const tellsKinds = ({ hours }: Doctor) => hours.some(([, kind]) => kind !== undefined);

const startOf = ({ start }: Appointment) => `${wallClock(start)}:00${ZONE}`;

/** The number alone may be another system's, too. */
function cancel(call: Call, sent: Partial<Booking> = {}) {
  const held = history(call).find(
    (each) => each.id === sent.atendimentoId && startOf(each) === sent.horarioAtendimento,
  );
  if (!held) throw refusal('INT-1', 'Agendamento não encontrado.');
  if (!stands(held)) throw codedRefusal('AON-9', 'Esta consulta já foi realizada ou cancelada.');
  held.status = 'CANCELADO';
}

const A = '/beneficiario/app/v1/agenda-online';

export const appointments: Resource[] = [
  asMember(`GET ${A}/especialidades/cidades`, () => agendaCities),

  asMember(`GET ${A}/especialidades`, () => {
    const names = new Map(
      doctors.map(({ office }) => [office.especialidade, office.descricaoEspecialidade]),
    );
    return [...names].map(([codigo, descricao]) => ({ id: Number(codigo), codigo, descricao }));
  }),

  asMember(`GET ${A}/{cartao}/prestadores`, (call) => {
    const names = new Set(history(call).map(({ doctor }) => doctor.office.nomePrestador));
    return [...names].map((nomePrestador) => ({ nomePrestador }));
  }),

  asMember(`GET ${A}/{cartao}`, (call) => {
    cardOf(call);
    const { especialidade, nomePrestador = '' } = call.query;
    const prestadores = doctors
      .filter(({ office }) => !especialidade || office.especialidade === especialidade)
      .filter(({ office }) => office.nomePrestador.includes(nomePrestador.trim().toUpperCase()))
      .flatMap((doctor) => {
        const slots = freeSlots(call, doctor, call.query);
        if (slots.length === 0) return [];
        if (doctor.office.permitirAgendamentoOnline) return doctor.office;
        const days = new Set(slots.map((each) => each.dataDisponibilidade));
        const datasDisponibilidade = [...days].map((day) => ({
          dataDisponibilidade: day.replace(/(....)(..)/, '$1-$2-'),
          horarios: [],
        }));
        return { ...doctor.office, datasDisponibilidade };
      });
    return { prestadores };
  }),

  asMember(`GET ${A}/{cartao}/horarios`, (call) => {
    cardOf(call);
    const slots = doctors
      .filter(({ office }) => office.codigoConsultorio === call.query.codigoConsultorio)
      .flatMap((doctor) => freeSlots(call, doctor, call.query));
    return slots.length > 0 ? slots : undefined;
  }),

  asMember(`GET ${A}/{cartao}/verificar-retorno`, (call) => {
    const day = startAt(call.query.dataConsulta ?? '', '0000');
    const isRecent = ({ status, start }: Appointment) =>
      status === 'FINALIZADO' && minutesFrom(start, DAYS_OF_RETURN * DAY) > day;
    return { consultaRetorno: history(call).some(isRecent) };
  }),

  asMember(`GET ${A}/{cartao}/historico`, (call) =>
    history(call).map((each) => ({
      ...each.doctor.office,
      atendimentoId: each.id,
      status: each.status,
      statusDescricao: STATUS[each.status],
      horarioAtendimento: startOf(each),
      tipoAgendamento: 'CONSULTA',
      tipoAtendimento: tellsKinds(each.doctor) ? each.kind : undefined,
      teleAtendimento: each.kind === 'TELEATENDIMENTO',
      linkTeleAtendimentoOnline:
        each.kind === 'TELEATENDIMENTO'
          ? `${call.member.record.singular.urlJitsiAberturaApp ?? meetingServer(call.origin)}sala-${each.id}`
          : undefined,
    })),
  ),

  asMember(`POST ${A}/{cartao}/agendar`, (call) => {
    call.world.shared(book).push(requested(call, call.fields<Booking>()));
  }),

  asMember(`POST ${A}/{cartao}/reagendar`, (call) => {
    const sent = call.fields<{ agenda: Booking; agendaCancelamento: Booking }>();
    const next = requested(call, sent.agenda);
    cancel(call, sent.agendaCancelamento);
    call.world.shared(book).push(next);
  }),

  asMember(`POST ${A}/{cartao}/cancelar`, (call) => cancel(call, call.fields<Booking>())),
];
