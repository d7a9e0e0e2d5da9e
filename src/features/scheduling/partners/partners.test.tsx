/*
 * Tests the partner pages from the outside: a simulated backend answers the requests, and the
 * calls to webPage.load show which addresses reached the web view. The cases cover bad addresses,
 * a site that fails, a change of card and a return on another day. Most of them first provoke a
 * failure and then check that the next try asks again.
 */
import { DAY } from '@/core/util/durations';
import {
  act,
  away,
  backend,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';

const CONEXA = '/beneficiario/app/v1/conexa/{cartao}/consultar-paciente';

/**
 * The addresses given to the web view so far, oldest first; showsSite looks at the last one.
 */
const loaded = () => phone.calls('webPage.load').map(({ args }) => args[0]);
/**
 * The broker's bad answer brings up the support page, which has to be left before the failure and
 * its retry button can be reached.
 */
async function leaveSupport() {
  await isAt('Suporte');
  await press('Voltar');
}
const showsSite = (name: string) =>
  waitFor(() => expect(loaded().at(-1)).toEqual({ address: expect.stringContaining(name) }));

it.each([
  ['PsicologiaViva', 'psicologia-viva/login/sso', { url: '' }, 'Ocorreu um erro', 'psicologia'],
  [
    'CorretoraDigital',
    'singulares/corretora',
    'javascript:alert(1)',
    'Problemas ao carregar',
    'corretora',
  ],
] as const)(
  '%s loads only a page of the web, at the second try',
  async (route, path, body, title, site) => {
    // The two services live under different areas of the backend, so the path is built from the
    // route.
    const area = route === 'PsicologiaViva' ? 'beneficiario' : 'singular';
    backend.answer({ method: 'GET', path: `/${area}/app/v1/${path}`, body });
    await renderApp(route, { as: 'marina' });
    // A text that is no address is no answer in good order.
    if (typeof body === 'string') await leaveSupport();
    await screen.findByText(title);
    // Proves that the bad address was stopped before the web view, and not merely replaced later.
    expect(loaded()).toEqual([]);
    await press('Tentar novamente');
    await showsSite(site);
  },
);

it('asks for a new address when the site itself fails', async () => {
  phone.fail('webPage.load', 'failed', undefined, 1);
  await renderApp('PsicologiaViva', { as: 'marina' });
  await press('Tentar novamente');
  await waitFor(() => expect(loaded()).toHaveLength(2));
  // Two requests for two loads: the retry fetches a new address and does not reuse the one that
  // failed.
  expect(backend.log.filter(({ path }) => path.endsWith('/sso'))).toHaveLength(2);
});

it("opens the urgent consultation of the chosen card, and leaves WhatsApp's links to it", async () => {
  const body = { errorCode: 'CNX-1', errorMessage: 'Sem cobertura' };
  backend.answer({ method: 'GET', path: CONEXA, status: 422, body });
  await renderApp('TelessaudeConexa', { as: 'marina' });
  await screen.findByText('Problemas ao carregar');
  expect(toasts()).toEqual(['Sem cobertura']);

  // Opens the card choice and switches to another card, which starts a new request after the
  // refused one.
  await press(/Marina/i);
  await press(/Rui/i);
  await screen.findByText(/^Menores de idade/);
  await press('Abrir');
  await showsSite('paciente=01000000000678905');

  // A WhatsApp address must be refused by the web view and handed to the system's links, while an
  // ordinary address stays inside.
  const chat = 'https://api.whatsapp.com/send?phone=5527999990000';
  await act(async () => {
    expect(phone.emit('webPage.mayLoad', chat)).toBe(false);
    expect(phone.emit('webPage.mayLoad', 'https://receitas.example/')).toBe(true);
  });
  expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([chat]);
});

it('leads into it by a new address on another day', async () => {
  await renderApp('TelessaudeConexa', { as: 'marina' });
  await screen.findByText('Abrir');
  const body = { link: 'https://conexa.example/novo' };
  backend.answer({ method: 'GET', path: CONEXA, body });
  await away(DAY);
  // The button is busy while the new address is fetched; pressing it earlier could open the old
  // one.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Abrir' })).not.toBeBusy());
  await press('Abrir');
  await showsSite('novo');
});
