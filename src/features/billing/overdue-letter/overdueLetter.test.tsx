import { formatDate } from '@/core/format';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  backend,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { CartaInadimplencia } from './CartaInadimplencia';

const LETTERS = '/beneficiario/app/v1/cartas-inadimplencia';
const URL = 'https://cartas.example/doc?x=1';
const WARNING = /^Seu plano poderá ser cancelado/;
const DAY = 86_400_000;

const day = (ahead: number) => formatDate(new Date(clock.now() + ahead * DAY), 'YYYYMMDD');
const opened = () => phone.calls('links.open').map(({ args }) => args[0]);
const tap = (data: object) => act(async () => void phone.emit('push.onOpened', data));

async function openLetter(letter: object = {}) {
  const body = { mensagem: 'Prezada Marina', url: URL, dataCancelamento: day(1), ...letter };
  backend.answer({ method: 'GET', path: `${LETTERS}/7`, body, times: 2 });
  await renderApp(<CartaInadimplencia />, { as: 'marina', params: { id: 7 } });
  await screen.findByText('Prezada Marina');
}

it('opens from the notifications, and a push opens its own letter above it', async () => {
  await renderApp('Notificacoes', { as: 'avisos' });
  await press('Prazo de leitura encerrado');
  await screen.findByText(WARNING);
  expect(screen.getByRole('header', { name: 'Prazo de leitura encerrado' })).toBeTruthy();

  await tap({ page: 'CartaInadimplenciaPage', id: '41', idNotificacao: '298' });
  await press('ABRIR PDF');
  expect(screen.getByRole('header', { name: 'Aviso' })).toBeTruthy();
  expect(screen.queryByText(WARNING)).toBeNull();
  await waitFor(() => expect(opened()).toEqual([expect.stringMatching(/carta=41&latLng=/)]));
  await press('Voltar');
  await screen.findByText(WARNING);
  await press('Voltar');
  await isAt('Notificacoes');
});

it.each([
  ['today', () => day(0)],
  ['absent', () => undefined],
  ['no date', () => '00000000'],
])('is too late when its day is %s', async (_, deadline) => {
  await openLetter({ dataCancelamento: deadline() });
  expect(screen.getByText(WARNING)).toBeTruthy();
  expect(screen.queryByText('ABRIR PDF')).toBeNull();
});

it('points to no button when it is too late for one', async () => {
  backend.answer({ method: 'GET', path: `${LETTERS}/7`, body: { dataCancelamento: day(0) } });
  await renderApp(<CartaInadimplencia />, { as: 'marina', params: { id: 7 } });
  await screen.findByText(WARNING);
  expect(screen.queryByText(/^Toque no botão/)).toBeNull();
});

const PHONE = { maker: 'Açaí', modelId: '>>>???', osVersion: '9' };
const DEVICE = 'device=Qedh7SA+Pj4/Pz8gLyBhbmRyb2lkIDk=';

it.each([
  ['place and phone', {}, URL, `${URL}&latLng=-20.5,-40.3&${DEVICE}`],
  ['no place', { locationServices: false }, URL, `${URL}&${DEVICE}`],
  ['no phone beyond Latin-1', { maker: '华' }, URL, `${URL}&latLng=-20.5,-40.3`],
  [
    'a first parameter',
    { locationServices: false },
    'https://c.example/a',
    `https://c.example/a?${DEVICE}`,
  ],
])('adds %s to the address, also after midnight', async (_, settings, url, address) => {
  phone.set({ ...PHONE, position: { latitude: -20.5, longitude: -40.3 }, ...settings });
  await openLetter({ url });
  await advance(DAY);
  await press('ABRIR PDF');
  await waitFor(() => expect(opened()).toEqual([address]));
});

it('opens once for two presses, and not for a member who has left', async () => {
  await openLetter();
  for (const next of ['ABRIR PDF', 'Voltar']) {
    phone.hang('position.current');
    await press('ABRIR PDF');
    await press(next);
    await act(async () => phone.release('position.current'));
    await waitFor(() => expect(opened()).toHaveLength(1));
  }
  expect(phone.calls('position.current')).toHaveLength(2);
});

it.each([null, 'intent://carta?x=1'])('says that it cannot open %s', async (url) => {
  await openLetter({ url });
  await press('ABRIR PDF');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível abrir/)]));
  expect(phone.calls('position.current')).toEqual([]);
});

it('frightens nobody with a letter that did not come', async () => {
  backend.answer({ method: 'GET', path: `${LETTERS}/{id}`, drop: true });
  await renderApp(<CartaInadimplencia />, { as: 'marina', params: { id: 'a/41' } });
  await screen.findByText('Problemas ao carregar');
  expect(screen.queryByText(WARNING)).toBeNull();
  expect(backend.log.at(-1)?.path).toBe(`${LETTERS}/a%2F41`);

  backend.answer({ method: 'GET', path: `${LETTERS}/{id}`, body: { dataCancelamento: day(2) } });
  await press('Tentar novamente');
  expect(await screen.findByText('Toque no botão abaixo para visualizar seu aviso.')).toBeTruthy();
});

it('neither asks nor warns without an id', async () => {
  await renderApp(<CartaInadimplencia />, { as: 'marina' });
  await screen.findByText('Aviso não encontrado');
  expect(screen.queryByText(WARNING)).toBeNull();
  expect(backend.log.filter(({ path }) => path.startsWith(LETTERS))).toEqual([]);
});
