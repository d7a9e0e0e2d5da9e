import { TRY_AGAIN_MESSAGE } from '@/core/http';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  pull,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { cancelarAgendamento } from './services';
import {
  AGENDA,
  gone,
  has,
  LONDRINA,
  MARINA,
  openList,
  RUI,
  refuse,
  see,
  select,
  sent,
  turnOn,
} from './testSteps';

const OF_MARINA = 'Marcado para às 15:30h';
const OF_RUI = 'Marcado para às 13:30h';
const EMPTY = /^No momento não existe agendamento/;

const takeRui = () => choose(/Marina Souza Prado/, 'Rui Prado');

/** What tells Marina's next appointment from others. */
const CLARA = { atendimentoId: 'A2', tipoIntegracaoAgenda: 'CLINICA' };

async function cancel() {
  await press('Cancelar');
  const yes = await screen.findByRole('button', { name: 'Confirmar cancelamento' });
  await act(async () => fireEvent.press(yes));
}

test('the list has the month’s confirmed appointments, and the others behind a button', async () => {
  await openList();
  await see(OF_MARINA);
  expect(sent('/historico')).toMatchObject([{ query: { singular: '0100' } }]);
  expect(screen.getAllByText('Ir para consulta')).toHaveLength(1);
  expect(['Pendente', 'Marcado para às 17:00h'].filter(has)).toEqual([]);

  await press('Histórico de consultas');
  await press('Cancelado');
  await see('RUA DAS FLORES, 72 - SALA 305, JUCUTUQUARA');
  expect(['Reagendar', 'Cancelar'].filter(has)).toEqual([]);
});

test('another month is chosen without a request', async () => {
  await openList();
  await see(OF_MARINA);
  await press('março / 2027');
  await turnOn('Mês');
  await select();
  await see('Marcado para às 17:00h');
  expect([OF_MARINA, 'Ir para consulta', 'Histórico de consultas'].filter(has)).toEqual([]);
  expect(sent('/historico')).toHaveLength(1);
});

describe('the list opens', () => {
  const HISTORY = 'Histórico de consultas';
  const on = (day: string, status = 'CONFIRMADO') => ({
    ...{ atendimentoId: day, status, statusDescricao: status },
    horarioAtendimento: `${day}T15:30:00-03:00`,
  });
  const answer = (...body: object[]) =>
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });

  test('at the month of that moment where nothing is booked', async () => {
    phone.clock.set('2027-12-31T23:59');
    answer();
    answer();
    await renderApp(undefined, { as: 'marina' });
    await press('Agenda Médica');
    await see(EMPTY);
    expect(has('dezembro / 2027')).toBe(true);
    await press('Voltar');
    await advance(2 * 60_000);
    await press('Agenda Médica');
    await see(EMPTY);
    expect(has('janeiro / 2028')).toBe(true);
  });

  test('at the next appointment’s month, and stays there for that card', async () => {
    phone.clock.set('2027-03-31T08:30');
    await openList();
    await see('março / 2027');
    await takeRui();
    await press(OF_RUI);
    await cancel();
    await see(EMPTY);
    await press(HISTORY);
    await see('Cancelado');

    await press('abril / 2027');
    await turnOn('Mês');
    await select();
    await choose(/^Rui Prado/, 'Marina Souza Prado');
    await see('março / 2027');
    await takeRui();
    await see('maio / 2027');
  });

  test('at this month while it has one, also if that is cancelled, until the next day', async () => {
    const [may, april, march] = [on('2027-05-20'), on('2027-04-20'), on('2027-03-20')];
    answer(may, april, march);
    await openList();
    await see('Marcado para às 15:30h');
    answer(may, april, on('2027-03-20', 'CANCELADO'));
    await away(2 * HOUR);
    await see(HISTORY);
    expect(has('março / 2027')).toBe(true);
    answer(may, on('2027-04-20', 'CANCELADO'));
    await advance(16 * HOUR);
    await see('maio / 2027');
  });

  test('at what was booked meanwhile where there was nothing before', async () => {
    answer();
    await openList();
    await see(EMPTY);
    answer(on('2028-01-20'));
    await away(2 * HOUR);
    await see('janeiro / 2028');
  });
});

test('"Hoje" becomes "Ontem" at midnight', async () => {
  await openList();
  await see('Hoje');
  await advance(16 * 3_600_000);
  expect(['Hoje', 'Ontem'].filter(has)).toEqual(['Ontem']);
});

test('a time in another zone is told here and there', async () => {
  const horarioAtendimento = '2027-03-16T13:30:00-05:00';
  const body = [{ atendimentoId: 'A', status: 'AGENDADO', horarioAtendimento }];
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });
  await openList();
  await see('13:30h no horário local do consultório');
  await see('Agendado');
  await press(OF_MARINA);
  await see('Consulta marcada para:');
  expect(screen.getAllByText('13:30h no horário local do consultório')).toHaveLength(1);
});

test.each(['Z', '+00:00', '+0000'])('a time in UTC, with "%s", is told here alone', async (utc) => {
  const horarioAtendimento = `2027-03-20T18:30:00${utc}`;
  const body = [{ atendimentoId: 'A', status: 'AGENDADO', horarioAtendimento }];
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });
  await openList();
  await see(OF_MARINA);
  expect(has(/no horário local/)).toBe(false);
});

test('a pull keeps the appointments in view until they are here anew', async () => {
  await openList();
  await see(OF_MARINA);
  const release = holdAnswers(/historico/);
  await pull();
  await advance(100);
  expect(sent('/historico')).toHaveLength(2);
  expect(has(OF_MARINA)).toBe(true);
  await release();
});

test('of old appointments with the same number and hour, none stays behind when they change', async () => {
  const old = (statusDescricao: string, atendimentoId = '7') => ({
    ...{ atendimentoId, status: 'CANCELADO', statusDescricao },
    horarioAtendimento: '2027-03-10T15:30:00-03:00',
  });
  const answer = (...body: object[]) =>
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });
  answer(old('Faltou'), old('Desmarcado'), old('Remarcado', '8'));
  await openList();
  await press('Histórico de consultas');
  answer(old('Remarcado', '8'), old('Desmarcado'));
  await pull();
  // What React leaves behind is on the screen, but in no query.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).not.toContain('Faltou'));
});

test('a late answer for the former card is not shown under the chosen one', async () => {
  const release = holdAnswers(new RegExp(`${MARINA}/historico`));
  await openList();
  await takeRui();
  await see(OF_RUI);
  await release();
  expect([OF_MARINA, OF_RUI].filter(has)).toEqual([OF_RUI]);
});

test('a card whose load fails shows neither the former card’s appointments nor "none"', async () => {
  await openList();
  await see(OF_MARINA);
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, status: 500 });
  await press(/Marina Souza Prado/);
  await press('Rui Prado');
  await isAt('Suporte');
  await back();
  await see('Tentar novamente');
  expect([OF_MARINA, EMPTY].filter(has)).toEqual([]);
  await press('Tentar novamente');
  await see(OF_RUI);
});

test('the room is entered under the name of the card in view', async () => {
  await openList();
  await press('Ir para consulta');
  expect(currentRoute()).toMatchObject({
    name: 'AgendaTeleatendimento',
    params: { cartao: { numero: MARINA } },
  });
});

test('a dependant’s appointment is cancelled under their card, also for who has gone back', async () => {
  await openList();
  await takeRui();
  await press(OF_RUI);
  await press('Cancelar');
  await see(/^Deseja realmente cancelar o agendamento\?\s+.+ Em: 16\/03\/2027 às 13:30$/);
  await press('Não cancelar');
  expect(sent('/cancelar')).toEqual([]);

  const release = holdAnswers(/cancelar/);
  await cancel();
  await press('Voltar');
  await release();
  await see(EMPTY);
  expect(toasts()).toEqual(['Agendamento cancelado']);
  expect(sent(`${RUI}/cancelar`).map(({ body }) => body)).toEqual([
    {
      singular: '0100',
      atendimentoId: 'A3',
      tipoIntegracaoAgenda: 'CLINICA',
      horarioAtendimento: '2027-03-16T13:30:00-03:00',
      teleAtendimento: false,
    },
  ]);
});

test.each([
  ['AON-7', 'AgendaDetails', true],
  ['INT-1', 'AgendaDetails', false],
  ['AON-1', 'Suporte', false],
])('a cancellation refused with %s ends at %s; explained: %s', async (code, route, isExplained) => {
  refuse('cancelar', code);
  await openList();
  await press(OF_MARINA);
  await cancel();
  await waitFor(() => expect(sent('/cancelar')).toHaveLength(1));
  await advance(100);
  await isAt(route);
  expect(toasts()).toEqual(route === 'Suporte' ? [] : [`${code}: Fora do prazo`]);
  expect(phone.calls('alerts.show')).toHaveLength(isExplained ? 2 : 1);
  if (isExplained) await see('Fora do prazo');
});

test('a cancellation whose answer was lost is told as done, and made once', async () => {
  await openList();
  await press(OF_MARINA);
  loseAnswer(/\/cancelar$/);
  await cancel();
  await isAt('AgendaMedica');
  await gone(OF_MARINA);
  expect([toasts(), sent('/cancelar').length]).toEqual([['Agendamento cancelado'], 1]);
});

test('a cancellation that never arrived is no success, though nobody can tell which one was meant', async () => {
  await renderApp('Perfil', { as: 'marina' });
  const at = (hour: string) => ({
    atendimentoId: 'A1',
    status: 'AGENDADO',
    horarioAtendimento: `2027-03-18T${hour}:00-03:00`,
  });
  const body = [at('08:00'), at('10:00')];
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });
  backend.answer({ method: 'POST', path: `${AGENDA}/cancelar`, drop: true });
  const sent = { singular: '0100', ...at('09:00'), teleAtendimento: false };
  expect(await cancelarAgendamento(MARINA, '0100', sent)).toMatchObject({ ok: false });
});

test('the cooperative that the card’s number names keeps its appointments, whoever serves it', async () => {
  for (const card of backend.world.member(501)?.record.cartoes ?? []) card.corvia = '0200';
  await openList();
  await press(OF_MARINA);
  await see('Reagendar');
  loseAnswer(/\/cancelar$/);
  await cancel();
  await isAt('AgendaMedica');
  await gone(OF_MARINA);
  expect(sent('/cancelar')).toMatchObject([{ body: { singular: '0200' } }]);
  expect(new Set(sent('/historico').map(({ query }) => query.singular))).toEqual(new Set(['0100']));
});

test('an open appointment stays that one, though another system has its number too', async () => {
  await openList();
  await press(OF_MARINA);
  await see('Clara Mendes');
  const asked = sent('/historico').length;
  await away(2 * HOUR);
  await waitFor(() => expect(sent('/historico').length).toBeGreaterThan(asked));
  await advance(100);
  expect(has('Clara Mendes')).toBe(true);
});

test('an appointment that ended elsewhere is not shown as it was', async () => {
  await openList();
  await press(OF_MARINA);
  refuse('cancelar', 'AON-9');
  const body = [{ ...CLARA, status: 'CANCELADO' }];
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body, times: 2 });
  await cancel();
  await isAt('AgendaMedica');
  await see(EMPTY);
});

test('an appointment that the history lacks stays open as it was last shown, and only "cancelado" ends it', async () => {
  await openList();
  await press(OF_MARINA);
  const moved = { ...CLARA, status: 'AGENDADO', horarioAtendimento: '2027-03-17T16:30:00-03:00' };
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body: [moved] });
  await away(2 * HOUR);
  await see('às 16:30h');
  backend.rewrite = (answer) => (Array.isArray(answer) ? [] : answer);
  const asked = sent('/historico').length;
  await away(2 * HOUR);
  await waitFor(() => expect(sent('/historico').length).toBeGreaterThan(asked));
  await advance(100);
  expect([currentRoute().name, has('às 16:30h')]).toEqual(['AgendaDetails', true]);

  backend.answer({ method: 'POST', path: `${AGENDA}/cancelar`, drop: true });
  await cancel();
  await waitFor(() => expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]));
  expect(has('Reagendar')).toBe(true);
  backend.answer({ method: 'POST', path: `${AGENDA}/cancelar`, status: 204 });
  await cancel();
  await isAt('AgendaMedica');
  expect([toasts(), sent('/cancelar').length]).toEqual([['Agendamento cancelado'], 2]);
});

test('a list that could not be renewed hands on no appointment that may be cancelled', async () => {
  await openList();
  await takeRui();
  await press(OF_RUI);
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, drop: true, times: 3 });
  await cancel();
  await see(/^Não foi possível atualizar/);
  const asked = sent('/historico').length;
  await press(OF_RUI);
  await waitFor(() => expect(sent('/historico').length).toBeGreaterThan(asked));
  await gone('Reagendar');
});

test('in another city its cooperative and its rights hold, also after a cancellation', async () => {
  const horarioAtendimento = '2027-03-20T15:30:00-03:00';
  const body = [{ atendimentoId: 'L1', status: 'AGENDADO', horarioAtendimento }];
  backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body });
  backend.answer({ method: 'POST', path: `${AGENDA}/cancelar`, status: 200 });
  await openList({ atendimentoOutraCidade: LONDRINA });
  await press(OF_MARINA);
  expect(['Reagendar', 'Endereço', 'Telefone'].filter(has)).toEqual([]);
  await cancel();
  await isAt('AgendaMedica');
  await gone(OF_MARINA);
  await see(EMPTY);
  expect(sent('/cancelar')).toMatchObject([{ body: { singular: '0200' } }]);
  expect(new Set(sent('/historico').map(({ query }) => query.singular))).toEqual(new Set(['0200']));
});
