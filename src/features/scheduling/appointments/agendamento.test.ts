import { mesToOpen } from './agendamento';

const on = (day: string, status = 'CONFIRMADO') => ({
  ...{ atendimentoId: day, status },
  horarioAtendimento: `${day}T08:00:00-03:00`,
});
const PAST = on('2027-03-02');

test.each([
  ['a later month, though this one has past ones', [on('2027-05-04'), PAST, on('2027-04-20')], 3],
  ['this month for what began earlier today', [on('2027-04-20'), on('2027-03-16')], 2],
  ['no month for a cancelled one', [PAST, on('2027-04-20', 'CANCELADO')], undefined],
  ['no month without any', undefined, undefined],
])('the next appointment names %s', (_, lista, month) => {
  expect(mesToOpen(lista, new Date(2027, 2, 16))?.getMonth()).toBe(month);
});
