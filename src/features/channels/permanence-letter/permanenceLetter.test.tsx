/*
 * Runs the letter page against a simulated backend and phone: reached from a notification, loaded
 * again after a failure, and opened without an id. What the page did is read from the addresses
 * handed to the phone, the backend's log and the toasts.
 */
import { backend, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { CartaPermanencia } from './CartaPermanencia';

const LETTERS = '/beneficiario/app/v1/cartas-permanencia';

const opened = () => phone.calls('links.open').map(({ args }) => args[0]);

it('opens from its notification, with place and phone as they are', async () => {
  phone.set({ maker: 'Açaí', modelId: '>>>???', osVersion: '9' });
  phone.set({ position: { latitude: -20.5, longitude: -40.3 } });
  await renderApp('Notificacoes', { as: 'marina' });
  await press('Carta de permanência');
  await screen.findByText('Sua carta de permanência está pronta.');
  expect(screen.getByRole('header', { name: 'Carta de permanência' })).toBeTruthy();
  await press('ABRIR PDF');
  // The position stands in the address as plain numbers, latitude first, with the comma unescaped.
  const proof = 'carta=51&latLng=-20.5,-40.3&device=Qedh7SA+Pj4/Pz8gLyBhbmRyb2lkIDk=';
  await waitFor(() => expect(opened()).toEqual([expect.stringContaining(proof)]));
});

it('is asked for again after a failure', async () => {
  // The two answers for this path are used in turn: the first load gets the 500, the retry gets
  // the letter.
  backend.answer({ method: 'GET', path: `${LETTERS}/{id}`, status: 500 });
  backend.answer({
    method: 'GET',
    path: `${LETTERS}/{id}`,
    body: { url: 'https://c.example/a?b' },
  });
  await renderApp(<CartaPermanencia />, { as: 'marina', params: { id: 7 } });
  await press('Tentar novamente');
  await screen.findByText('Toque no botão abaixo para visualizar seu aviso.');
});

it('asks for nothing without an id, and says that there is nothing to open', async () => {
  await renderApp('CartaPermanencia', { as: 'marina' });
  await screen.findByText('Toque no botão abaixo para visualizar seu aviso.');
  expect(screen.getByRole('header', { name: 'Aviso' })).toBeTruthy();
  // Filtered by path, because other requests of the app may stand in the log as well.
  expect(backend.log.filter(({ path }) => path.startsWith(LETTERS))).toEqual([]);
  await press('ABRIR PDF');
  await waitFor(() => expect(toasts()).toHaveLength(1));
});
