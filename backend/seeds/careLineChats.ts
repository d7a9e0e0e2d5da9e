/*
 * Seeds the chats that a member has had with a care team, and holds the topics and the opening
 * hours of the lines. Only one member has a history. It is computed from the `now` passed in, so
 * its times keep their distance from that moment. Small helpers build each message and chat, and
 * the parity of a message's number decides who sent it.
 */
import { minutesFrom } from '../dates';
import type { Member } from '../member';
import { MARINA_ID } from './people';

/** One message as the history has it, its time in UTC without saying so. */
export interface ChatEntry {
  mensagem: string;
  origem: 'COLABORADOR' | 'CLIENTE' | 'SISTEMA';
  tsCriacao: string;
  protocolo: number;
  anexos: { id: number; mimetype: string }[] | null;
  nome: string;
}

export interface CareChat {
  codigo: string;
  idProgramaSaude: number;
  assunto: string;
  protocolo: number;
  isOpen: boolean;
  /** The path that its line is open at. */
  path: string;
  /** How the team calls the member. */
  nome: string;
  /** In their order. */
  entries: ChatEntry[];
}

export const TEAM = 'Júlia, enfermeira';

export const assuntos = [
  { nome: 'Dúvidas', valor: 'DUVIDAS' },
  { nome: 'Medicamentos', valor: 'MEDICAMENTOS' },
  { nome: 'Resultados de exames', valor: 'EXAMES' },
];

const hours = (horarioInicio: string | null, horarioFim: string | null, ativo = true) => ({
  horarioInicio,
  horarioFim,
  ativo,
});

/**
 * Monday to Friday share one object, so a change to one day's hours would show in all five.
 */
const week = (workday: object, saturday: object, sunday: object) => ({
  DOMINGO: sunday,
  SEGUNDA: workday,
  TERCA: workday,
  QUARTA: workday,
  QUINTA: workday,
  SEXTA: workday,
  SABADO: saturday,
});

const ALL_DAY = hours('00:00:00', '23:59:59');
const NEVER = hours(null, null, false);

/** One line answers day and night, the others when offices do. */
export const horariosOf = (line: number) =>
  line === 22
    ? week(ALL_DAY, ALL_DAY, ALL_DAY)
    : week(hours('08:00:00', '18:00:00'), hours('08:00:00', '12:00:00'), NEVER);

/**
 * Keeps the 19 characters up to the seconds, which drops the milliseconds and the Z.
 */
export const utc = (date: Date) => date.toISOString().slice(0, 19);

/**
 * The lines must alternate, the team first, because `said` takes the sender from their index.
 */
const TALK = [
  'Bom dia! Como foi a glicemia hoje?',
  'Bom dia, Júlia. 112 em jejum.',
  'Muito bom! E depois do almoço?',
  'Esqueci de medir. Posso medir agora?',
  'Pode, sim. O ideal é duas horas depois de comer.',
  'Deu 148.',
  'Está dentro da meta. Continue assim, e me escreva se passar de 180.',
  'Combinado, obrigada!',
];

/** Marina has two thousand messages about her medicines, and a short talk about an exam. */
export function pastChats({ id, record }: Member, now: Date): CareChat[] {
  if (id !== MARINA_ID) return [];
  const chat = (assunto: string, protocolo: number, entries: CareChat['entries']): CareChat => ({
    codigo: `C ${protocolo}`,
    idProgramaSaude: 22,
    assunto,
    protocolo,
    isOpen: false,
    path: '',
    nome: record.usuario.nome,
    entries,
  });
  const said = (mensagem: string, number: number, protocolo: number, at: Date): ChatEntry => ({
    mensagem,
    origem: number % 2 ? 'CLIENTE' : 'COLABORADOR',
    tsCriacao: utc(at),
    protocolo,
    anexos: null,
    nome: number % 2 ? record.usuario.nome : TEAM,
  });

  const days = 250;
  // 250 talks of eight lines make the 2000 messages. Day 0 begins 250 days before `now` and day
  // 249 one day before, under protocols 41000 to 41249. Lines are two minutes apart, the last at
  // minute 14.
  const daily = Array.from({ length: days }, (_, day) => {
    const protocolo = 41_000 + day;
    const begin = minutesFrom(now, (day - days) * 24 * 60);
    return chat(
      'MEDICAMENTOS',
      protocolo,
      TALK.map((text, number) => said(text, number, protocolo, minutesFrom(begin, number * 2))),
    );
  });

  const begin = minutesFrom(now, -3 * 24 * 60);
  const result = said('Chegou o resultado do seu check-up. Veja:', 0, 42_000, begin);
  // The closing message has an even number, 4, so it bears the team's name; only its `origem` is
  // replaced.
  const exam = chat('EXAMES', 42_000, [
    { ...result, anexos: [{ id: 1, mimetype: 'image/png' }] },
    said('Está tudo bem?', 1, 42_000, minutesFrom(begin, 4)),
    said('Está, sim. Repetimos em seis meses.', 2, 42_000, minutesFrom(begin, 6)),
    {
      ...said('Conversa encerrada por falta de mensagens.', 4, 42_000, minutesFrom(begin, 36)),
      origem: 'SISTEMA',
    },
  ]);
  // Ordered by protocol, not by time: the exam talk comes last though the two daily talks before
  // it began later.
  return [...daily, exam];
}
