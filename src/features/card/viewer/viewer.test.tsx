/*
 * Drives the app from the login screen to a card opened with CPF and access code, and checks when
 * that view ends and what the store keeps afterwards. The screen tests begin with enter, which
 * pauses the phone's clock before the app renders, so that time passes only as a test moves it.
 * Those about expiry finish in expectEnded. The table at the end tests the wording of durations
 * without any screen.
 */
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { roughDuration } from './roughDuration';

const ACCESS = '/jwt/private/v1/login/acesso/externo';
const LIA = { cpf: '11144477735', codigoAcesso: 'AB12CD' };
const TWO_HOURS = 7_200_000;
const CARD = 'Nome do Beneficiário';

async function enter(code = LIA.codigoAcesso) {
  phone.clock.pause();
  await renderApp();
  await press('Entrar');
  await press('Ver cartão virtual com código de acesso');
  await type('CPF', LIA.cpf);
  await type('Código de acesso', code);
  await press('Ver cartão virtual');
}

async function expectEnded() {
  // Hidden elements count too, so a card left mounted behind the login screen would fail here.
  expect(screen.queryByText(CARD, { includeHiddenElements: true })).toBeNull();
  await isAt('Entrar');
  expect(toasts()).toEqual(['Visualização do cartão expirou, solicite um novo compartilhamento.']);
  expect(getState().cartaoCompartilhado).toEqual({});
  expect(getState().cartaoVirtual.token).toEqual({});
}

it('shows the card and its token, and nothing that needs a login', async () => {
  // As it is copied from a chat.
  await enter('\u200eAB12 CD');
  expect(await screen.findByText('Visualização expira em 2 horas')).toBeVisible();
  expect(screen.getByText(CARD)).toBeVisible();
  expect(screen.queryByText('Exportar cartão')).toBeNull();
  await press(/QRCode\/Token/);
  expect(await screen.findByText('Token gerado com sucesso!')).toBeVisible();

  // The clock jumps the full two hours at once and the app then becomes active again, as when a
  // phone is picked up after a long rest.
  phone.clock.set(clock.now() + TWO_HOURS);
  await act(async () => void phone.emit('appEvents.onState', 'active'));
  await expectEnded();
});

it('ends on the millisecond, however slow the answer was and wherever the clock is set', async () => {
  const release = holdAnswers(/acesso\/externo/);
  // The view lasts 30 000 ms, and 20 000 of them pass while the answer is held back. That leaves
  // 10 000 once the card shows: the time counts from the request, not from the arrival of its
  // answer.
  backend.answer({ method: 'POST', path: ACCESS, body: { cartao: {}, expiracao: 30_000 } });
  await enter();
  await advance(20_000);
  await release();
  await screen.findByText('Visualização expira em menos de um minuto');

  // Setting the clock back must not lengthen the view: after 20 000 + 9999 = 29 999 ms the card
  // still shows, and one more millisecond ends it.
  phone.clock.set(clock.now() - TWO_HOURS);
  await advance(9999);
  expect(screen.getByText(CARD)).toBeVisible();
  await advance(1);
  await expectEnded();
});

it('remembers CPF and code until they are refused', async () => {
  await enter();
  await isAt('Meu cartão');
  await press('Voltar');
  await press('Voltar');
  await press('Ver cartão virtual com código de acesso');
  expect(await screen.findByDisplayValue(LIA.codigoAcesso)).toBeVisible();
  expect(getState().cartaoCompartilhado).toEqual(LIA);

  await type('Código de acesso', 'ZZ99ZZ');
  await press('Ver cartão virtual');
  await waitFor(() => expect(toasts()).toEqual(['CPF ou código de acesso inválido.']));
  // A refusal empties the store of both values, while the form keeps the CPF that was typed.
  expect(getState().cartaoCompartilhado).toEqual({});
  expect(currentRoute().name).toBe('VerCartaoCompartilhado');
  // Only the code was wrong.
  expect(screen.getByDisplayValue('111.444.777-35')).toBeVisible();
});

// The values sit where rounding carries into the next unit: 3599 s round to 60 minutes, which is
// no longer below 60 and becomes 1 hour, and 86 399 s round to 1440 minutes, 24 hours and so 1
// day.
it.each([
  [60, '1 minuto'],
  [1799, '30 minutos'],
  [3599, '1 hora'],
  [86_399, '1 dia'],
  [604_799, '7 dias'],
])('words %i seconds as %p', (seconds, words) => {
  expect(roughDuration(seconds)).toBe(words);
});
