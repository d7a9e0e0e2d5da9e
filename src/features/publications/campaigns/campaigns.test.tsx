import { openFromAnywhere } from '@/core/navigation';
import { getState } from '@/core/store';
import { act, backend, fireEvent, isAt, press, renderApp, screen, waitFor } from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';

const CAMPAIGNS = '/singular/app/v1/campanhas-institucionais';
const CODE = 'ben_campanha_institucional';
const CHECK_UP = 'Check-up em dia';

const unread = () => getState().badge[CODE];
const readings = () => backend.log.filter(({ path }) => path.includes('/leitura/'));
const isRecorded = (...paths: string[]) =>
  waitFor(() => expect(readings().map(({ path }) => path.replace(CAMPAIGNS, ''))).toEqual(paths));

it.each([
  ['the carousel', 0, '/70/leitura/3'],
  ['its row', 1, '/70/leitura/4'],
])('records a campaign as opened from %s', async (_, place, reading) => {
  await renderApp('Campanhas', { as: 'marina' });
  const entry = (await screen.findAllByText(CHECK_UP))[place];
  expect(unread()).toBe(2);
  await act(async () => entry && fireEvent.press(entry));
  expect(unread()).toBe(1);
  await isAt('DetalhesCampanha');
  await isRecorded(reading);
});

it('leads to the screen that a campaign points to', async () => {
  await renderApp('Campanhas', { as: 'marina' });
  await press('Seu cartão sempre à mão');
  await isAt('CartaoVirtual');
  await isRecorded('/71/leitura/4');
});

it('takes a campaign off the counter once, and counts none that is not said to be unread', async () => {
  const body = [
    { id: 1, nome: 'Sem destino', tipo: 1, lida: false },
    { id: 2, nome: 'Outra', tipo: 0, lida: false },
    { id: 3, nome: 'Sem marca', tipo: 7 },
    { id: 4, nome: 'De outro app', tipo: 1, tela: 'DoFuturo', lida: false },
  ];
  backend.answer({ method: 'GET', path: `${CAMPAIGNS}/beneficiario`, body });
  await renderApp('Campanhas', { as: 'marina' });
  for (const name of ['Sem destino', 'Sem destino', 'Sem marca']) await press(name);
  expect(unread()).toBe(1);
  expect(screen.queryByText('De outro app')).toBeNull();
  await isAt('Campanhas');
  expect(readings()).toEqual([]);
});

it('counts anew for the menu when one was read from outside the list', async () => {
  await renderApp(undefined, { as: 'marina' });
  // The home keeps its counts from now on.
  await waitFor(() => expect(getState().badge).toHaveProperty('ben_noticia'));
  expect(unread()).toBeUndefined();
  await act(async () =>
    openFromAnywhere('Campanhas', { screen: 'DetalhesCampanha', params: { id: 70 } }),
  );
  await waitFor(() => expect(unread()).toBe(1));
});

it('shows no carousel without the right to campaigns', async () => {
  backend.change(501, { authorities: BASE_AUTHORITIES.filter((code) => code !== CODE) });
  await renderApp('Campanhas', { as: 'marina' });
  expect(await screen.findAllByText(CHECK_UP)).toHaveLength(1);
});

it.each([
  ['the opening, whose origin is zero', { campanha: { id: 70 }, tipoLeitura: 0 }, 0, undefined],
  ['a banner', { id: 70, idBanner: 10 }, 4, '10'],
])('records one reading from %s, however often it is loaded', async (_, params, tipo, banner) => {
  backend.answer({ method: 'GET', path: `${CAMPAIGNS}/beneficiario/70`, status: 500 });
  await renderApp('Campanhas', { as: 'marina', params: { screen: 'DetalhesCampanha', params } });
  await isAt('Suporte');
  await isRecorded(`/70/leitura/${tipo}`);
  await press('Voltar');
  await press('Tentar novamente');
  await screen.findByText('Como você avalia essa campanha?');
  expect(readings().map(({ query }) => query.idBanner)).toEqual([banner]);
});
