import { DEFAULT_MESSAGE, refreshToken } from '@/core/http';
import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import { secureStorage } from '@/platform/secureStorage';
import {
  act,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const FIELD = 'Número do cartão Corvia';
const CARD = '01000000000123458';

async function confirmWith(card: string, as = 'marina') {
  await renderApp('ExclusaoConta', { as });
  expect(await screen.findByLabelText('Continuar')).toBeDisabled();
  await press('Estou ciente, quero continuar');
  await press('Continuar');
  await type(FIELD, card);
}

it.each([
  ['01000000000123450', 'Cartão inválido!'],
  ['01000000000678905', 'Número de cartão não confere'],
])('is not confirmed by the card %s', async (card, message) => {
  await confirmWith(card);
  await act(async () => fireEvent(screen.getByLabelText(FIELD), 'blur'));
  expect(screen.getByText(message)).toBeVisible();
  expect(screen.getByLabelText('Remover')).toBeDisabled();
});

it("names the login while the app acts for another contract, and wants its holder's card", async () => {
  await renderApp('Perfil', { as: 'marina' });
  await press('Trocar');
  await press('Contrato 222');
  await screen.findByText('Rui Prado');
  await waitFor(() => expect(getState().authLoading).toBe(false));
  // As an hour later.
  await act(refreshToken);
  await open('ExclusaoConta', undefined);
  await screen.findByText(/^A conta de acesso é de Mari.* \(marina@example.com\)/);
  await press('Estou ciente, quero continuar');
  await press('Continuar');
  await type(FIELD, getState().beneficiario.usuario?.cartao ?? '');
  expect(screen.getByLabelText('Remover')).toBeDisabled();
  await type(FIELD, CARD);
  expect(screen.getByLabelText('Remover')).toBeEnabled();
});

it('tells visitors, who have no card, the number that it wants', async () => {
  await confirmWith('01000000005880001', 'visitante');
  expect(screen.getByText(/cartão da Corvia: 0 100 000000588000 1$/)).toBeVisible();
  expect(screen.getByLabelText('Remover')).toBeEnabled();
});

it.each([null, '0100'])('asks for no card of a login that has none: %p', async (cartao) => {
  backend.change(501, { record: { usuario: { cartao } } as never });
  await renderApp('ExclusaoConta', { as: 'marina' });
  await press('Estou ciente, quero continuar');
  await press('Continuar');
  expect(screen.queryByLabelText(FIELD)).toBeNull();
  await press('Remover');
  await screen.findByText('Conta removida com sucesso');
});

it('leaves no way back and no key to the account, from the press on', async () => {
  await secureStorage.setCredential('marina@example.com', 'abc12345');
  await confirmWith(CARD);
  const answer = holdAnswers(/users\/delete/);
  await press('Remover');
  await back();
  await answer();
  await screen.findByText('Conta removida com sucesso');
  await back();
  expect(currentRoute().name).toBe('ExclusaoLogout');
  expect(await secureStorage.credential()).toBeUndefined();
  expect(await secureStorage.get('root')).toBeUndefined();

  await press('Sair');
  await isAt('Login');
  expect(toasts()).toEqual([]);
});

it("leaves another member's sign-in by finger or face on the phone", async () => {
  await secureStorage.setCredential('ana@exemplo.com.br', 'abc12345');
  await confirmWith(CARD);
  await press('Remover');
  await screen.findByText('Conta removida com sucesso');
  expect(await secureStorage.credential()).toMatchObject({ user: 'ana@exemplo.com.br' });
});

it('offers another try where the account is still there, whatever a renewal brings', async () => {
  await confirmWith(CARD);
  backend.rewrite = (answer) =>
    'access_token' in Object(answer) ? { ...Object(answer), refresh_token: null } : answer;
  backend.answer({ method: 'PUT', path: '/jwt/app/v1/users/delete', drop: true });
  await press('Remover');
  await waitFor(() => expect(toasts()).toEqual([DEFAULT_MESSAGE]));
});

it('offers another try where the token has run out and is not renewed', async () => {
  await confirmWith(CARD);
  phone.clock.advance(2 * HOUR);
  backend.answer({ method: 'POST', path: '/jwt/oauth/token', status: 503 });
  await press('Remover');
  await waitFor(() => expect(toasts()).toEqual([DEFAULT_MESSAGE]));
  await press('Remover');
  await screen.findByText('Conta removida com sucesso');
});

it.each([200, 500])('keeps the member signed in after the status %i', async (status) => {
  backend.answer({ method: 'PUT', path: '/jwt/app/v1/users/delete', status });
  await confirmWith(CARD);
  await press('Remover');
  await waitFor(() => expect(getState().toast).toMatchObject([{ type: 'error' }]));
  expect(currentRoute().name).toBe('ExclusaoConta');

  await press('Remover');
  await isAt('ExclusaoLogout');
});
