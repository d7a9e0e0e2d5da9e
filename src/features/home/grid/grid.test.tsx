/*
 * Runs the services grid and its search in a rendered app, with a simulated phone and backend. The
 * tests press and type as a member would, then check the text on the screen, the current route or
 * the calls that reached the phone. Answers of the phone are set before the press that asks for
 * them.
 */
import {
  act,
  advance,
  backend,
  currentRoute,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  type,
  waitFor,
} from '@/testing';
import { Submenu } from '../screens/Submenu';

const MARINA = 501;

/**
 * First arguments of the recorded calls: the addresses handed to other apps here, the pages loaded
 * inside the app below.
 */
const opened = () => phone.calls('links.open').map(({ args }) => args[0]);
const loaded = () => phone.calls('webPage.load').map(({ args }) => args[0]);

it('shows one group without its title, and searches in all of them', async () => {
  const item = { name: 'AJUDA', label: 'Precisa de ajuda?' };
  await renderApp('HomeSubmenu', { as: 'marina', params: { item } });
  await screen.findByText('Suporte do app');
  expect(screen.queryByText('Portal Parceiro')).toBeNull();

  // 'de' is too short to count as a second word. If it did count, it would match the title
  // 'Precisa de ajuda?' and bring 'Suporte do app' back with its whole group.
  await type('Pesquisar', 'PARCEIRO de');
  expect(screen.getByRole('header', { name: 'Financeiro' })).toBeTruthy();
  expect(screen.getByText('Portal Parceiro')).toBeTruthy();
  expect(screen.queryByText('Suporte do app')).toBeNull();

  await type('Pesquisar', 'xis');
  expect(screen.getByText('Nenhum item encontrado')).toBeTruthy();
  await type('Pesquisar', '');
  expect(screen.getByText('Suporte do app')).toBeTruthy();
});

it('finds a service by the name that the cooperative gives it', async () => {
  const authorities = ['ben_segunda_via_boleto', 'ben_boletos_exibir_como_faturas'];
  backend.change(MARINA, { authorities });
  const routes = ['Boletos'] as never[];
  // The tag 'fatura' doesn't contain 'faturas', so only the label that `useOwnLabels` puts in
  // place of 'Boletos' can match. The route keeps its usual name.
  await renderApp(<Submenu />, { as: 'marina', params: { value: 'faturas' }, routes });
  await press('Faturas');
  await isAt('Boletos');
});

it('opens the grid with what was said at the home', async () => {
  await renderApp(undefined, { as: 'marina' });
  await press('Buscar por voz');
  await screen.findByText('Fechar');
  await act(async () => phone.emit('speech.onResult', ['suporte']));
  // The panel closes before the text is handed on, so time has to pass before the route changes.
  await advance(1000);
  await isAt('HomeSubmenu');
  expect(await screen.findByDisplayValue('suporte')).toBeTruthy();
});

it('opens nothing for a microphone that was refused, and explains one that is blocked', async () => {
  await renderApp('HomeSubmenu', { as: 'marina' });
  phone.answer('permissions.request', 'denied');
  await press('Buscar por voz');
  // Waiting first makes sure that the panel stays away and isn't merely late.
  await advance(1000);
  expect(screen.queryByText('Fechar')).toBeNull();

  // Only 'denied' stops the panel; 'blocked' opens it, and the explanation appears there.
  phone.set({ permissions: { microphone: 'blocked' } });
  phone.answer('permissions.request', 'blocked');
  await press('Buscar por voz');
  expect(await screen.findByText(/verifique a permissão de microfone/)).toBeTruthy();
});

it('opens a service outside the app with the member’s data, and counts that', async () => {
  await renderApp('HomeSubmenu', { as: 'marina' });
  await press('Site Externo');
  // The address is filled with the member's data before it leaves the app, and the grid stays the
  // current route.
  await waitFor(() => expect(opened()).toEqual([expect.stringMatching(/\?n=Marina%20/i)]));
  expect(JSON.stringify(phone.calls())).toContain('"sistema_externo",{"titulo":"Site Externo"}');
  expect(currentRoute().name).toBe('HomeSubmenu');
});

it('shows a partner’s page in the app, loads it anew, and leaves calls and messages to their apps', async () => {
  await renderApp('HomeSubmenu', { as: 'marina' });
  await press('Portal Parceiro');
  const page = { address: 'https://parceiro.example/x?c=01000000000123458' };
  await waitFor(() => expect(loaded()).toEqual([page]));
  await press('Atualizar');
  // A reload shows as a second, equal entry.
  await waitFor(() => expect(loaded()).toEqual([page, page]));

  const message = 'https://api.whatsapp.com/send?phone=5527999990001';
  const followed = ['https://parceiro.example/y', message, 'tel:0800'];
  await act(async () => {
    // `mayLoad` answers for each link whether the page may follow it. Only the partner's own link
    // passes; the other two go out through `links.open`.
    expect(followed.filter((link) => phone.emit('webPage.mayLoad', link))).toEqual([followed[0]]);
  });
  expect(opened()).toEqual([message, 'tel:0800']);
});

it('says so when a banner names a service that the member does not have', async () => {
  await renderApp('ServicoExterno', { as: 'marina', params: { params: { id: 99 } } });
  expect(await screen.findByText('Serviço não encontrado')).toBeTruthy();
});

it('opens the devices once the phone tells where it is, for Android finds none without', async () => {
  phone.set({ locationServices: false });
  await renderApp('HomeSubmenu', { as: 'marina' });
  await press('Dispositivos');
  // Dismisses what the phone's missing location brought up; the route hasn't changed.
  await press('OK');
  expect(currentRoute().name).toBe('HomeSubmenu');
  phone.set({ locationServices: true });
  await press('Dispositivos');
  await isAt('Dispositivos');
});
