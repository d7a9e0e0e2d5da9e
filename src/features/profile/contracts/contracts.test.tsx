import { refreshToken } from '@/core/http';
import { memberToken } from '@/core/session';
import { getState } from '@/core/store';
import {
  act,
  backend,
  holdAnswers,
  isAt,
  open,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';

const MARINA = 501;
const RUI = 777;

async function switchContract() {
  await open('Perfil');
  await press('Trocar');
  await press('Contrato 222');
}

it('drops the pages that were opened for the former person', async () => {
  await renderApp(undefined, { as: 'marina' });
  await press('Ver cartão');
  await screen.findByText('VERSO');
  await switchContract();
  await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(RUI));
  await waitFor(() => expect(getState().authLoading).toBe(false));

  await press('Voltar');
  await isAt('Home');
  await screen.findByText('Olá Rui');
  expect(screen.queryAllByText(/marina/i, { includeHiddenElements: true })).toEqual([]);
});

it('stays signed out when the session is refused while the other record loads', async () => {
  await renderApp(undefined, { as: 'marina' });
  const answer = holdAnswers(/configuracao\/BENEFICIARIO/);
  await switchContract();
  await waitFor(() => expect(backend.log.at(-1)?.credential).toBe(RUI));

  backend.revoke(MARINA, true);
  await act(() => refreshToken().catch(() => {}));
  await answer();
  await isAt('Login');
  expect(memberToken()).toBeUndefined();
  expect(getState().beneficiario).toEqual({});
  expect(getState().authLoading).toBe(false);
  expect(toasts()).toEqual(['Sua sessão expirou. Entre novamente.']);
});
