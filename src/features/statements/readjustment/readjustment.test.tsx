/*
 * Drives the letter screens through the whole app against a scripted back end and phone. The cases
 * cover the list, the shortcut for a single letter, a malformed list, and letters opened by
 * notifications and pushes. Scripted answers are used in the order they were given, so a failure
 * placed before a good answer is met first and the second try gets the other.
 */
import { act, backend, isAt, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { CartaReajusteList } from './CartaReajusteList';

const LETTERS = '/beneficiario/app/v1/cartas-reajuste';

const answer = (path: string, body: unknown) => backend.answer({ method: 'GET', path, body });
const opened = () => phone.calls('links.open').map(({ args }) => args[0]);
/**
 * Acts out a tap on a push; the data given is spread last and so adds to the page name or replaces
 * it.
 */
const tap = (data: object) =>
  act(async () => void phone.emit('push.onOpened', { page: 'CartaReajustePage', ...data }));

it('lists the letters as they came, and opens web addresses as they are', async () => {
  // The ids run 2, 1 on purpose: sorting by id would swap the rows and fail the order check.
  answer(LETTERS, [
    { id: 2, mensagem: 'Reajuste 2024', url: 'https://cartas.example/r2.pdf' },
    { id: 1, mensagem: 'Reajuste 2025', url: 'javascript:alert(1)' },
  ]);
  await renderApp('CartaReajuste', { as: 'marina' });
  const rows = await screen.findAllByText(/^Reajuste 20/);
  expect(rows.map(({ props }) => props.children)).toEqual(['Reajuste 2024', 'Reajuste 2025']);

  await press('Reajuste 2024');
  expect(opened()).toEqual(['https://cartas.example/r2.pdf']);
  expect(toasts()).toEqual([]);
  await press('Reajuste 2025');
  // The second address is no web address, so it must end in a message, with the list still on the
  // screen.
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível abrir/)]));
  await isAt('ListaCartaReajuste');
});

it('shows an only letter at once, with a second try', async () => {
  // The list itself is left to the back end's usual answer for this member; only the letter with
  // id 1 fails once.
  backend.answer({ method: 'GET', path: `${LETTERS}/1`, status: 500 });
  answer(`${LETTERS}/1`, { mensagem: '', url: 'https://cartas.example/r1.pdf' });
  await renderApp(<CartaReajusteList />, { as: 'joao' });
  await press('Tentar novamente');
  await screen.findByText('Toque no botão abaixo para visualizar seu aviso');
  await press('Abrir PDF');
  expect(opened()).toEqual(['https://cartas.example/r1.pdf']);
});

it('does not call a list empty that did not come', async () => {
  // An object where a list is due must count as a failure that can be tried again, not as zero
  // letters.
  backend.answer({ method: 'GET', path: LETTERS, status: 200, body: {} });
  answer(LETTERS, []);
  await renderApp(<CartaReajusteList />, { as: 'marina' });
  await press('Tentar novamente');
  expect(await screen.findByText('Nenhuma informação encontrada')).toBeTruthy();
});

it('opens the letter of a notification or a push, or all where none is named', async () => {
  await renderApp('Notificacoes', { as: 'marina' });
  await press('Reajuste do seu plano');
  await screen.findByText(/6,06%/);
  expect(screen.getAllByText('Reajuste do seu plano')).not.toEqual([]);

  await tap({ id: '3' });
  await screen.findByText(/9,63%/);
  expect(screen.queryByText('Reajuste do seu plano')).toBeNull();
  expect(screen.queryByText(/6,06%/)).toBeNull();

  // Counts the letter requests so far; the id '..' must add none, since as a path segment it would
  // point at another address.
  const asked = backend.log.filter(({ path }) => path.startsWith(LETTERS)).length;
  phone.answer('crashReports.error', undefined);
  await tap({ id: '..' });
  await screen.findByText('Problemas ao carregar');
  expect(backend.log.filter(({ path }) => path.startsWith(LETTERS))).toHaveLength(asked);

  await tap({});
  // A push without an id ends at the full list, which holds three letters for this member.
  await waitFor(() => expect(screen.getAllByText(/^Reajuste de/)).toHaveLength(3));
  // Each opened above the one before.
  for (let letters = 0; letters < 4; letters++) await press('Voltar');
  await isAt('Notificacoes');
});
