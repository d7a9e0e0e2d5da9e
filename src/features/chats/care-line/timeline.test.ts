import { phone } from '@/platform/phone';
import { closingInfo, fromSocket } from './frames';
import { type ChatItem, fromHistory, merge, withDays } from './timeline';

const NOON = '2026-03-05T15:00:00';

beforeEach(() => phone.clock.set(`${NOON}Z`));

const utc = (time: string) => `2026-03-05T${time}`;

/** What the history holds of a message: whose, when in UTC, what. */
const kept = (origem: string, time: string, mensagem: string) =>
  fromHistory({ origem, tsCriacao: utc(time), mensagem });

const team = (hour: number, minute: number, mensagem: string) =>
  fromSocket({
    mensagem,
    tsCriacao: { year: 2026, monthValue: 3, dayOfMonth: 5, hour, minute },
  });

const secondsAt = (time: string) => Date.parse(`${utc(time)}Z`) / 1000;

const own = (
  time: string,
  message: string,
  envio: ChatItem['envio'] = 'doubt',
  sentAt: string | undefined = time,
): ChatItem => ({
  id: `${time} ${message}`,
  message,
  envio,
  timestamp: secondsAt(time),
  sentAt: envio === 'waiting' ? undefined : secondsAt(sentAt),
});

const read = (items: ChatItem[]) =>
  items.map(({ message, envio }) => (envio ? `${message} (${envio})` : message));

const older = kept('COLABORADOR', '14:00:00', 'Bom dia');

describe('the history laid over what is shown', () => {
  test.each<[string, ChatItem[], ChatItem[], string[]]>([
    [
      'has what came and went over the line once',
      [team(12, 2, 'E hoje?'), own('15:00:58', 'Oi', undefined), older],
      [kept('COLABORADOR', '15:02:40', 'E hoje?'), kept('CLIENTE', '15:01:03', 'Oi'), older],
      ['E hoje?', 'Oi', 'Bom dia'],
    ],
    [
      'has the farewell of a chat that has gone quiet once, and as nobody’s own',
      [team(12, 9, 'Até logo'), older],
      [kept('SISTEMA', '15:09:10', 'Até logo'), older],
      ['Até logo', 'Bom dia'],
    ],
    [
      'knows the wall clock of another time zone',
      [team(13, 2, 'E hoje?'), older],
      [kept('COLABORADOR', '15:02:40', 'E hoje?'), older],
      ['E hoje?', 'Bom dia'],
    ],
    [
      'brings what the team wrote meanwhile, in its place',
      [own('15:05:00', 'Tudo bem'), team(12, 1, 'Olá'), older],
      [
        kept('CLIENTE', '15:05:02', 'Tudo bem'),
        kept('COLABORADOR', '15:03:00', 'Como está?'),
        kept('COLABORADOR', '15:01:00', 'Olá'),
        older,
      ],
      ['Tudo bem', 'Como está?', 'Olá', 'Bom dia'],
    ],
    [
      'shows of two that say the same which one is missing',
      [own('15:03:00', 'Sim'), own('15:01:00', 'Sim'), older],
      [kept('CLIENTE', '15:01:01', 'Sim'), older],
      ['Sim (doubt)', 'Sim', 'Bom dia'],
    ],
    [
      'knows one that left long after it was written',
      [own('14:20:00', 'Oi', undefined, '14:40:00'), older],
      [kept('CLIENTE', '14:40:02', 'Oi'), older],
      ['Oi', 'Bom dia'],
    ],
    [
      'takes nothing for one that has never left',
      [own('15:03:00', 'Sim', 'waiting'), older],
      [kept('CLIENTE', '15:01:00', 'Sim'), older],
      ['Sim (waiting)', 'Sim', 'Bom dia'],
    ],
    [
      'takes no message of last week for the one that did not arrive',
      [own('15:03:00', 'Sim'), older],
      [fromHistory({ tsCriacao: '2026-02-26T15:03:00', mensagem: 'Sim' })],
      ['Sim (doubt)', 'Bom dia', 'Sim'],
    ],
    [
      'keeps what it does not hold yet',
      [team(12, 9, 'Já volto'), older],
      [kept('COLABORADOR', '15:08:00', 'Um momento'), older],
      ['Já volto', 'Um momento', 'Bom dia'],
    ],
  ])('%s', (_, shown, page, expected) => {
    const { merged } = merge(shown, page);
    expect(read(merged)).toEqual(expected);
    expect(merge(merged, page).merged).toEqual(merged);
  });

  test('tells whether messages may be missing in between', () => {
    const page = [kept('COLABORADOR', '15:08:00', 'Um momento')];
    expect(merge([older], page).reachesKnown).toBe(false);
    expect(merge([older], [...page, older]).reachesKnown).toBe(true);
  });
});

test('days begin with their date and, before today, end with their protocol', () => {
  const items = [
    kept('COLABORADOR', '14:00:00', 'Hoje'),
    fromHistory({ tsCriacao: '2026-03-05T01:30:00', mensagem: 'Noite' }),
    fromHistory({ tsCriacao: '2026-03-04T13:00:00', mensagem: 'Manhã' }),
  ];
  expect(read(withDays(items, { '2026-03-05': 901, '2026-03-04': 900 }, '2026-03-05'))).toEqual([
    'Hoje',
    '05 março 2026',
    'Protocolo de atendimento: 900',
    'Noite',
    'Manhã',
    '04 março 2026',
  ]);
});

test('the end is said with its time and protocol', () => {
  const tsCriacao = { year: 2026, monthValue: 3, dayOfMonth: 5, hour: 9, minute: 5 };
  expect(closingInfo({ protocolo: 123, tsCriacao }).message).toBe(
    'Chat encerrado às 09:05\nProtocolo de atendimento: 123',
  );
});
