import { findIn, isByVideo, mesToOpen } from './agendamento';

const on = (day: string, status = 'CONFIRMADO') => ({
  ...{ atendimentoId: day, status },
  horarioAtendimento: `${day}T08:00:00-03:00`,
});
const PAST = on('2027-03-02');
const LATE = { ...on('2027-02-28'), horarioAtendimento: '2027-02-28T23:30:00-03:00' };
const VIDEO = { ...LATE, linkTeleAtendimentoOnline: 'https://meet.example/sala' };

test.each([
  ['a later month, though this one has past ones', [on('2027-05-04'), PAST, on('2027-04-20')], 3],
  ['this month for what began earlier today', [on('2027-04-20'), on('2027-03-16')], 2],
  ['no month for a cancelled one', [PAST, on('2027-04-20', 'CANCELADO')], undefined],
  ['no month without any', undefined, undefined],
])('the next appointment names %s', (_, lista, month) => {
  expect(mesToOpen(lista, new Date(2027, 2, 16, 14))?.getMonth()).toBe(month);
});

test.each([
  ['by its kind', { tipoAtendimento: 'TELEATENDIMENTO', teleAtendimento: false }, true],
  ['by the flag alone', { tipoAtendimento: null, teleAtendimento: true }, true],
  ['by its room alone', { linkTeleAtendimentoOnline: 'https://meet.example/sala' }, true],
  ['not against the flag', { teleAtendimento: false, linkTeleAtendimentoOnline: 'x' }, false],
  ['not without any', {}, false],
] as const)('a consultation is told to be by video %s', (_, fields, expected) => {
  expect(isByVideo(fields)).toBe(expected);
});

test('an appointment is found again by its system, then by its time, and never in doubt', () => {
  const at = (horarioAtendimento: string, tipoIntegracaoAgenda?: string) => ({
    ...{ atendimentoId: '7', horarioAtendimento, tipoIntegracaoAgenda },
  });
  const history = [at('8h', 'A'), at('9h', 'B'), at('8h'), at('9h')];
  expect(findIn(history, at('10h', 'B'))).toBe(history[1]);
  expect(findIn(history, at('9h'))).toBe(history[3]);
  expect(findIn(history, at('10h'))).toBeUndefined();
  expect(findIn([at('8h'), at('8h')], at('8h'))).toBeUndefined();
});

test.each([
  ['holds the list at its month', VIDEO, 0, '2027-03-01', 1],
  ['gives way to a nearer one', VIDEO, 6, '2027-03-01', 2],
  ['is over by noon', VIDEO, 12, '2027-03-20', 2],
  ['needs a room that is still open', LATE, 0, '2027-03-20', 2],
])('a consultation of last night %s', (_, consulta, hour, next, month) => {
  const now = new Date(2027, 2, 1, hour, 15);
  expect(mesToOpen([on(next), consulta], now)?.getMonth()).toBe(month);
});
