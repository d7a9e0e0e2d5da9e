import { start } from '@/app/start';
import { openFromAnywhere } from '@/core/navigation';
import { getState } from '@/core/store';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  signIn as signInAs,
  waitFor,
} from '@/testing';

const NEW_LOOK = 'O aplicativo está de cara nova!';
const HOME = 'Quando precisar usar o seu plano de saúde,';
const NEWS = 'Fique por dentro das Notícias';
const USUAL = [NEW_LOOK, HOME, 'Novo modo de buscar pelos serviços,', 'Nova área do Perfil.'];

const withTips = (dicas: string[] | undefined) =>
  backend.change(501, { record: { singular: { dicas } } });
const signIn = () => renderApp(undefined, { as: 'marina', tour: true });
const tapNotification = () => phone.emit('push.onOpened', { page: 'AlterarSenha' });

async function goThrough(titles: string[]) {
  for (const name of titles) {
    await screen.findByRole('header', { name });
    await press('Próximo');
  }
}

it.each([
  ['no tips', undefined, USUAL],
  ['tips in an order of their own', ['noticias', 'outra', 'home'], [NEWS, NEW_LOOK, HOME]],
  ['one tip', ['noticias'], [NEWS]],
  ['only tips that have no page', ['outra'], []],
])('leads to the home for good after the pages of %s', async (_, dicas, titles) => {
  withTips(dicas);
  await signIn();
  await goThrough(titles);
  await waitFor(() => expect(getState()).toMatchObject({ homeTour: false, tour: false }));
  expect(currentRoute().name).toBe('Home');
});

it('can be skipped, and shows the usual pages when it is opened again', async () => {
  await signIn();
  await screen.findByText('Pular');
  phone.clock.pause();
  await press('Pular');
  await isAt('Home');
  expect(getState().homeTour).toBe(false);
  // The second half of a double tap would open the assistant.
  expect(screen.getByTestId('shield')).toBeVisible();
  await advance(500);
  expect(screen.queryByTestId('shield')).toBeNull();

  await act(async () => openFromAnywhere('Tour', undefined));
  await goThrough(USUAL);
  await isAt('Home');
});

it('is only put off by the back key', async () => {
  await signIn();
  await screen.findByText('Pular');
  await back();
  await advance(1000);
  expect(currentRoute().name).toBe('Home');
  expect(getState().homeTour).toBe(true);
});

it('waits for the page of the notification that started the app', async () => {
  const stopSaving = await start().restored;
  await signInAs('marina');
  await stopSaving();
  tapNotification();
  await renderApp(undefined, { tour: true });
  await isAt('AlterarSenha');
  await advance(1000);
  expect(currentRoute().name).toBe('AlterarSenha');

  await back();
  await isAt('Tour');
});

it('lies under the page of a notification that comes later', async () => {
  await signIn();
  await goThrough([NEW_LOOK]);
  await act(async () => tapNotification());
  await advance(1000);
  expect(currentRoute().name).toBe('AlterarSenha');

  await back();
  expect(screen.getByRole('header', { name: HOME })).toBeTruthy();
});
