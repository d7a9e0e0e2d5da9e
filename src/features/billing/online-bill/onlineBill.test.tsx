import { beneficiario, setBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  away,
  backend,
  currentRoute,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  phone,
  press,
  pressBeside,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { ContaOnline } from './ContaOnline';
import { ContaOnlineHome } from './ContaOnlineHome';
import { choicesOf, objectionTo } from './choices';

const CARD = '01000000000123458';
const RECORD = `/boleto/app/v1/boletoeletronico/beneficiario/${CARD}`;
const SEND = '/boleto/app/v1/boletoeletronico/cadastrar';
const APP = 'Receber pelo aplicativo';
const TERMS = 'Li e aceito os Termos de uso';
const DIGITS = 'Três dígitos que faltam no CPF';
const SIGNED_UP = 'Você possui este serviço';
const INVITATION = /^Você pode optar/;
const ACTIVE = {
  tsSolicitacao: '2025-03-13T01:30:00Z',
  email: 'contas@example.com',
  celular: '-',
  cpfResponsavelFinanceiro: '12345678909',
};

const holds = (body: object) => backend.answer({ method: 'GET', path: RECORD, body });
const callsTo = (address: string) => backend.log.filter(({ path }) => path === address);
const sent = () => callsTo(SEND).map(({ body }) => body);
const mark = () => getState().badge.ben_boleto_eletronico;
const box = (name: string) => screen.getByRole('checkbox', { name });
const open = (as = 'marina') => renderApp(<ContaOnline />, { as, routes: ['Suporte'] });

async function confirmWith(digits: string) {
  await type(DIGITS, digits);
  await press('CONFIRMAR');
  await advance(250);
  await waitFor(() => expect(screen.queryByLabelText(DIGITS)).toBeNull());
}

async function askForApp() {
  await press(APP);
  await press(TERMS);
  await press('ATUALIZAR');
}

async function closeSheet(button: string) {
  await press(button);
  await waitFor(() => expect(screen.queryByText(/^ALTERAR/)).toBeNull());
}

it('signs up, changes a channel, withdraws and comes back', async () => {
  backend.change(501, { record: { usuario: { celular: '+55 11 98765-4321' } } });
  await open();
  await press('Celular');
  await closeSheet('CONFIRMAR');
  await askForApp();
  expect(screen.getByText('123.456.')).toBeTruthy();
  expect(screen.getByText('-09')).toBeTruthy();
  await confirmWith('789');
  await screen.findByText('Conta Online cadastrado com sucesso.');
  expect(screen.getByText('Protocolo 777')).toBeTruthy();
  await press('Ok');
  expect(screen.getByText('(11) 98765-4321')).toBeTruthy();
  expect(box(TERMS)).not.toBeChecked();
  expect(mark()).toBe('');

  await press('Celular');
  await press(TERMS);
  await press('ATUALIZAR');
  await confirmWith('789');
  await screen.findByText('Conta Online atualizado com sucesso.');
  await press('Ok');

  // A removal needs neither a channel nor the terms.
  await press(APP);
  await press('Cancelar serviço');
  await confirmWith('789');
  await screen.findByText('Conta online removido com sucesso.');
  await press('Ok');
  expect(screen.getByText(INVITATION)).toBeTruthy();
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  expect(mark()).toBe('!');

  await askForApp();
  await confirmWith('789');
  await screen.findByText('Conta Online atualizado com sucesso.');
  const plain = { cartao: CARD, email: '', celular: '', app: true, excluir: false };
  expect(sent()).toEqual([
    { ...plain, celular: '11987654321' },
    plain,
    { ...plain, app: false, excluir: true },
    plain,
  ]);
});

const waiting = { isTicked: true, value: '' };

it.each([
  [{ celular: waiting, email: waiting }, 'Verifique o nº do seu celular!'],
  [{ app: true, email: waiting }, 'Verifique o email informado!'],
  [{}, 'Selecione ao menos um tipo de recebimento!'],
  [{ app: true }, 'Para confirmar sua inscrição é necessário aceitar os Termos de Uso'],
])('has one objection to %j', (choices, objection) => {
  expect(objectionTo({ ...choicesOf({}), ...choices })).toBe(objection);
});

it('offers only the channels of the cooperative, and asks for no CPF without one', async () => {
  backend.change(501, {
    authorities: ['ben_boleto_eletronico', 'ben_boleto_eletronico_cel'],
    record: { singular: { urlTermoUsoBoletoEletronico: 'corvia.example/termos' } },
  });
  holds({ ...ACTIVE, tsExclusao: '2025-04-01T10:00:00Z' });
  await open();
  await press('ATUALIZAR');
  expect(screen.getAllByRole('checkbox', { checked: false })).toHaveLength(2);
  expect(screen.queryByText('Cancelar serviço')).toBeNull();
  expect(toasts()).toEqual(['Selecione ao menos um tipo de recebimento!']);
  expect(screen.queryByLabelText(DIGITS)).toBeNull();

  await press('Termos de uso');
  expect(phone.calls('links.open')[0]?.args[0]).toBe('https://corvia.example/termos');
});

it('keeps an address whose sheet is closed, and forgets one that is unticked', async () => {
  holds(ACTIVE);
  await open();
  await screen.findByText('Solicitado em 12/03/2025');
  await press(/^Alterar email/);
  await type('Email para lembrete', 'outro@example.com');
  await pressBeside();
  await closeSheet('Fechar');
  expect(screen.getByText('contas@example.com')).toBeTruthy();

  await press('Email');
  await press('Email');
  await screen.findByDisplayValue('marina@example.com');
  await closeSheet('Fechar');
  expect(box('Email')).not.toBeChecked();
});

it("takes only the three missing digits, of the member's own CPF where the record has none", async () => {
  holds({ tsSolicitacao: ACTIVE.tsSolicitacao });
  await open();
  for (const digits of ['78', '456']) {
    await press('Cancelar serviço');
    expect(screen.getByLabelText(DIGITS)).toHaveDisplayValue('');
    await confirmWith(digits);
    expect(toasts()).toContain('CPF do responsável não confere.');
  }
  expect(sent()).toEqual([]);

  await press('Cancelar serviço');
  expect(toasts()).toEqual([]);
  await confirmWith('789');
  await waitFor(() => expect(sent()).toHaveLength(1));
});

it('keeps the choices through a renewed member record, and sends them once', async () => {
  await open();
  await askForApp();
  const { usuario, ...rest } = getState().beneficiario;
  await act(
    async () => void dispatch(beneficiario({ ...rest, usuario: usuario && { ...usuario } })),
  );
  const release = holdAnswers(/cadastrar/);
  await confirmWith('789');
  await waitFor(() => expect(screen.getByRole('button', { name: 'ATUALIZAR' })).toBeDisabled());
  await release();
  await screen.findByText(SIGNED_UP, { hidden: true });
  expect(sent()).toMatchObject([{ app: true }]);
});

it('sends what was chosen with the channels that are in force by then', async () => {
  const now = (email: string) => holds({ ...ACTIVE, email });
  now('a@example.com');
  await open();
  await askForApp();
  await pressBeside();
  now('b@example.com');
  await away(2 * HOUR);
  await screen.findByText('b@example.com');

  backend.answer({ method: 'GET', path: RECORD, status: 500 });
  await away(2 * HOUR);
  await screen.findByText(/^Não foi possível atualizar/);
  now('c@example.com');
  await press('ATUALIZAR');
  await confirmWith('789');
  await screen.findByText('Conta Online atualizado com sucesso.');
  expect(sent().at(-1)).toMatchObject({ app: true, email: 'c@example.com' });
});

it('sends no sign-up without a channel, where another phone has taken the last one back', async () => {
  holds({ ...ACTIVE, app: true });
  await open();
  await press('Email');
  await press(TERMS);
  holds({ ...ACTIVE, app: false });
  holds({ ...ACTIVE, app: false });
  phone.clock.set(clock.now() + 2 * HOUR);
  await press('ATUALIZAR');
  await confirmWith('789');
  await waitFor(() => expect(toasts()).toEqual(['Selecione ao menos um tipo de recebimento!']));
  expect(box(APP)).not.toBeChecked();
  expect(sent()).toEqual([]);
  await press(APP);
  expect(toasts()).toEqual([]);
});

it.each([
  ['shown by then', async () => {}],
  ['on its way', async () => holdAnswers(/beneficiario\/\d+$/)],
])('withdraws no sign-up that another phone has made since the question, %s', async (_, hold) => {
  holds(ACTIVE);
  await open();
  await press('Cancelar serviço');
  await screen.findByLabelText(DIGITS);
  const later = { ...ACTIVE, tsSolicitacao: '2025-06-01T12:00:00Z' };
  backend.answer({ method: 'GET', path: RECORD, body: later, times: 3 });
  const release = await hold();
  await away(2 * HOUR);
  await confirmWith('789');
  await release?.();
  await waitFor(() => expect(toasts()).toEqual(['Este serviço mudou. Confira-o novamente.']));
  expect(sent()).toEqual([]);
});

it('tells who has left in a toast, and the menu hears of it', async () => {
  await renderApp('Home', { as: 'marina' });
  await press('Financeiro');
  await press(/^Conta Online/);
  await askForApp();
  const release = holdAnswers(/cadastrar$/);
  await confirmWith('789');
  await press('Voltar');
  expect(currentRoute().name).not.toBe('ContaOnline');
  await release();
  await waitFor(() => expect(mark()).toBe(''));
  expect(toasts()).toEqual(['Conta Online cadastrado com sucesso.']);
});

it('leaves who has gone on where they are, when its second call fails', async () => {
  await renderApp('ContaOnline', { as: 'marina' });
  await askForApp();
  phone.clock.set(clock.now() + 2 * HOUR);
  backend.answer({ method: 'POST', path: SEND, status: 500 });
  const release = await holdAnswers(/beneficiario\/\d+$/);
  await confirmWith('789');
  await press('Voltar');
  await release();
  await waitFor(() => expect(sent()).toHaveLength(1));
  await waitFor(() => expect(toasts()).toHaveLength(1));
  expect(currentRoute().name).toBe('Home');
});

it('keeps the menu true where the record can not be read again', async () => {
  await open();
  await askForApp();
  await waitFor(() => expect(mark()).toBe('!'));
  backend.answer({ method: 'GET', path: RECORD, status: 500, times: 2 });
  await confirmWith('789');
  await press('Ok');
  expect(mark()).toBe('');
  await press('Cancelar serviço');
  await confirmWith('789');
  await press('Ok');
  expect(mark()).toBe('!');
});

it('shows the sign-up to who left and came back while it was on its way', async () => {
  await renderApp('ContaOnline', { as: 'marina', home: true });
  await askForApp();
  const arrive = holdChanges(/cadastrar$/);
  await confirmWith('789');
  await press('Voltar');
  await press('Financeiro');
  await press(/^Conta Online/);
  await isAt('ContaOnline');
  await arrive();
  expect(await screen.findByText(SIGNED_UP)).toBeTruthy();
});

it('takes its objection back at the next choice', async () => {
  await open();
  await press('ATUALIZAR');
  expect(toasts()).toHaveLength(1);
  await press('Email');
  expect(toasts()).toEqual([]);
});

it.each([
  [422, { errorCode: 'INT-1', errorMessage: 'Contrato suspenso' }, 'Contrato suspenso'],
  [200, { ok: false }, 'Ocorreu um erro ao comunicar com o sistema, tente novamente'],
])('tells of a no with status %i and leaves all as it was', async (status, body, message) => {
  backend.answer({ method: 'POST', path: SEND, status, body });
  await open();
  await askForApp();
  await confirmWith('789');
  await waitFor(() => expect(toasts()).toEqual([message]));
  expect(currentRoute().name).toBe('Screen');
  expect(screen.queryByText(/com sucesso/)).toBeNull();
  expect(box(APP)).toBeChecked();
  expect(box(TERMS)).toBeChecked();
});

it('believes no empty answer, but what the record shows after it', async () => {
  backend.answer({ method: 'POST', path: SEND, status: 204 });
  await renderApp('ContaOnline', { as: 'marina' });
  await askForApp();
  await confirmWith('789');
  await isAt('Suporte');
  await press('Voltar');
  expect(screen.queryByText(/com sucesso/)).toBeNull();
  expect(box(APP)).toBeChecked();

  await press('ATUALIZAR');
  holds({ tsSolicitacao: ACTIVE.tsSolicitacao, app: true });
  await confirmWith('789');
  await screen.findByText('Conta Online cadastrado com sucesso.');
  expect(sent()).toHaveLength(1);
});

it('finds out that a sign-up or its end was taken whose answer was lost', async () => {
  // Her register has a dash for no phone.
  await open('cadastro');
  await askForApp();
  loseAnswer(/cadastrar/);
  await confirmWith('906');
  await screen.findByText('Conta Online cadastrado com sucesso.');
  await press('Ok');
  await press('Cancelar serviço');
  loseAnswer(/cadastrar/);
  await confirmWith('906');
  await screen.findByText('Conta online removido com sucesso.');
  expect(sent()).toHaveLength(2);
  expect(mark()).toBe('!');
});

it('does not invite a member to sign up whose record did not come', async () => {
  await renderApp('Home', { as: 'marina' });
  await waitFor(() => expect(mark()).toBe('!'));
  backend.answer({ method: 'GET', path: RECORD, status: 500 });
  await press('Financeiro');
  await press(/^Conta Online/);
  await isAt('Suporte');
  await press('Voltar');
  expect(screen.queryByText(INVITATION)).toBeNull();
  await press('Tentar novamente');
  expect(await screen.findByText(INVITATION)).toBeTruthy();
});

describe('the mark on the menu', () => {
  /** Draws the loader, and gives what lets the home come to rest. */
  async function openHome() {
    const waits: (() => unknown)[] = [];
    const whenIdle = jest.spyOn(appEvents, 'whenIdle').mockImplementation((run) => {
      waits.push(run);
      return () => {};
    });
    await renderApp(<ContaOnlineHome />, { as: 'marina' });
    whenIdle.mockRestore();
    return () => act(async () => void (await Promise.all(waits.map((run) => run()))));
  }

  it.each([
    ['never signed up', { body: {} }, '!'],
    ['has withdrawn', { body: { ...ACTIVE, tsExclusao: '2025-04-01T10:00:00Z' } }, '!'],
    ['signed up elsewhere', { body: ACTIVE }, ''],
    ['gets no answer', { status: 500 }, 'as before'],
  ])('of a member who %s is asked for once the home is drawn', async (_, answer, expected) => {
    backend.answer({ method: 'GET', path: RECORD, ...answer });
    const rest = await openHome();
    await act(async () => void dispatch(setBadge({ ben_boleto_eletronico: 'as before' })));
    expect(callsTo(RECORD)).toEqual([]);
    await rest();
    expect(mark()).toBe(expected);
    expect([currentRoute().name, ...toasts()]).toEqual(['Screen']);
  });

  it('goes out with a switch to a contract that is signed up', async () => {
    await renderApp('Home', { as: 'marina' });
    await waitFor(() => expect(mark()).toBe('!'));
    await press(/Olá Marina/);
    await press(/CORVIA FAMÍLIA/);
    await screen.findByText(/Olá Rui/);
    await waitFor(() => expect(mark()).toBe(''));
  });

  it('is not asked for without the service', async () => {
    backend.change(501, { authorities: [] });
    await (await openHome())();
    expect(callsTo(RECORD)).toEqual([]);
  });
});
