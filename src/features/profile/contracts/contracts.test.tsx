import { apiClient, refreshToken } from '@/core/http';
import { memberToken, reloadRecord, sendings } from '@/core/session';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { secureStorage } from '@/platform/secureStorage';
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
  type,
  waitFor,
} from '@/testing';

const MARINA = 501;
const RUI = 777;
const PHOTO = '/autorizacao/app/v1/solicitacoes/mensagem/{id}/foto';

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

it.each([
  ['list of contracts', Array.isArray],
  ["member's record", (answer: object) => 'usuario' in answer],
])('knows the contract in use where the %s writes its id as a text', async (_, isMeant) => {
  await renderApp(undefined, { as: 'marina' });
  const noted = getState().beneficiario.usuario?.id;
  backend.rewrite = (answer) =>
    isMeant(Object(answer))
      ? JSON.parse(JSON.stringify(answer).replace(/"id":(501|777)\b/g, '"id":"$1"'))
      : answer;
  await reloadRecord();
  await open('Multicontrato');
  await screen.findByRole('radio', { checked: true, name: /111/ });
  await press('Contrato 222');
  await waitFor(() => expect(getState().beneficiario.usuario?.nome).toMatch(/rui/i));
  await screen.findByRole('radio', { checked: true, name: /222/ });
  expect([noted, toasts()]).toEqual([MARINA, []]);
});

/** Sends an answer with two photos. The first one is on its way until the returned call. */
async function sendPhotos() {
  backend.change(MARINA, { record: { singular: { instrucoesEnvioFoto: '' } } });
  const params = {
    screen: 'SolicitacaoPendenteEnvioInfoResponder',
    params: { item: { idSolicitacaoAutorizacao: 71, mensagem: 'Envie o laudo' } },
  };
  await renderApp('LiberacaoGuia', { as: 'marina', params });
  await type('Sua mensagem de resposta ao solicitante', 'Segue');
  for (const count of [1, 2]) {
    await press('ADICIONAR FOTO');
    await press('Escolher foto da galeria');
    await waitFor(() => expect(screen.getAllByLabelText(/^Remover foto/)).toHaveLength(count));
  }
  await press('Enviar resposta');
  const arrive = holdAnswers(/foto$/);
  await press('Sim, enviar');
  await waitFor(() => expect(photos()).toHaveLength(1));
  return arrive;
}

const photos = () => backend.log.filter(({ path }) => path.endsWith('/foto'));

it('waits for photos on their way, which go with the request that they belong to', async () => {
  const arrive = await sendPhotos();
  backend.answer({ method: 'POST', path: PHOTO, status: 422 });

  await switchContract();
  expect(await screen.findByText(/terminando de enviar os seus dados/)).toBeVisible();
  await arrive();
  await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(RUI));
  expect(photos().map(({ credential }) => credential)).toEqual([MARINA, MARINA]);
  expect(toasts()).toContain('Nem todos os seus anexos foram enviados.');
});

it('lets what is being sent end first, each step of it', async () => {
  await renderApp(undefined, { as: 'marina' });
  const answer = holdAnswers(/x\/first$/);
  const change = (path: string) => apiClient.put(path, { expects: 'nothing', ifLost: 'unknown' });
  const steps = change('x/first').then(() => change('x/second'));
  await switchContract();
  expect(await screen.findByText(/terminando de enviar/)).toBeVisible();

  backend.answer({ method: 'PUT', path: 'x/second', status: 200, delay: 50 });
  await answer();
  expect(await steps).toMatchObject({ ok: true });
  await waitFor(() => expect(getState().beneficiario.usuario?.id).toBe(RUI));
  const sent = backend.log.filter(({ path }) => path.includes('/x/'));
  expect(sent.map(({ credential }) => credential)).toEqual([MARINA, MARINA]);
});

it('keeps nothing of either contract when the session is refused during that wait', async () => {
  const arrive = await sendPhotos();
  await switchContract();
  await screen.findByText(/terminando de enviar os seus dados/);

  backend.revoke(MARINA, true);
  await act(() => refreshToken().catch(() => {}));
  await isAt('Login');
  await arrive();
  await waitFor(() => expect(sendings.isUnderWay()).toBe(false));
  await act(() => clock.sleep(0));
  expect((await secureStorage.keys()).filter((key) => key !== 'root')).toEqual([]);
  expect(photos()).toHaveLength(1);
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
