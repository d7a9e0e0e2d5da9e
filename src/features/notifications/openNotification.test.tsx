import { signOut } from '@/core/session';
import { getState } from '@/core/store';
import { Home } from '@/features/home/screens/Home';
import {
  act,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  waitFor,
} from '@/testing';

const tap = (data: object) => act(async () => void phone.emit('push.onOpened', data));
const asked = () => backend.log.map(({ method, path }) => `${method} ${path}`);
const READ = 'GET /notificacao-push/app/v1/notificacao-push/beneficiario/lida/301';
const CAMPAIGN = 'POST /singular/app/v1/campanhas-institucionais/70/leitura/1';

it('opens the screen of a tapped notification and counts one less', async () => {
  await renderApp(<Home />, { as: 'marina', routes: ['Noticias'] as never[] });
  await waitFor(() => expect(getState().badge.notificacoes).toBeGreaterThan(0));
  const unread = Number(getState().badge.notificacoes);

  await tap({ idNotificacao: '301', page: 'NoticiaPage', noticia: '40' });
  expect(currentRoute()).toMatchObject({
    name: 'Noticias',
    params: {
      screen: 'DetalhesNoticia',
      params: { noticia: '40', notification: { noticia: '40' } },
    },
  });
  await waitFor(() => expect(asked()).toContain(READ));
  await waitFor(() => expect(getState().badge.notificacoes).toBe(unread - 1));
});

const TO_NEWS = { tipo: '1', tela: 'NoticiaPage', funcionalidade: 'ben_cartao_virtual' };

it.each([
  ['its own screen', {}, 'Noticias', true],
  ['the campaigns without the right to it', { funcionalidade: 'outra' }, 'Campanhas', false],
  ['the campaigns without such a screen', { tela: 'DoFuturo' }, 'Campanhas', false],
  ['the campaigns when its kind is a number', { tipo: 1 }, 'Campanhas', false],
])('a campaign leads to %s', async (_, data, route, counts) => {
  await renderApp(<Home />, { as: 'marina', routes: ['Noticias', 'Campanhas'] as never[] });
  await tap({ id: '70', page: 'CampanhaPage', ...TO_NEWS, ...data });
  expect(currentRoute().name).toBe(route);
  // Its own number names no news item.
  if (counts) expect(currentRoute().params).toMatchObject({ params: { id: undefined } });
  if (counts) await waitFor(() => expect(asked()).toContain(CAMPAIGN));
  else expect(asked()).not.toContain(CAMPAIGN);
  expect(asked().join()).not.toContain('/lida/');
});

it('leaves unread what this app cannot show', async () => {
  await renderApp('Home', { as: 'marina' });
  await tap({ idNotificacao: '301', page: 'DoFuturo' });
  expect(currentRoute().name).toBe('Home');
  const button = { pageBotao: 'DoFuturo', tituloBotao: 'Ver' };
  await tap({ page: 'NotificacaoPage', texto: 'Leia', ...button });
  await screen.findByText('Leia');
  expect(screen.queryByText('Ver')).toBeNull();
  expect(asked()).not.toContain(READ);
});

it('opens the service that it names, also over another one', async () => {
  await renderApp('Home', { as: 'marina' });
  for (const [id, name] of [
    ['31', 'Portal Parceiro'],
    ['32', 'Site Externo'],
  ] as const) {
    await tap({ idNotificacao: '1', page: 'ServicoExterno', id });
    expect(await screen.findByText(name)).toBeVisible();
  }
});

it('keeps a notification read that is opened while they are counted', async () => {
  await renderApp('Home', { as: 'marina' });
  await waitFor(() => expect(getState().badge.notificacoes).toBe(3));
  const release = holdAnswers(/beneficiario\/count/);
  await open('Notificacoes');
  const arrive = holdAnswers(/lida/);
  await press('Mantenha seu cartão à mão');
  await release();
  expect(getState().badge.notificacoes).toBe(2);
  await arrive();
  await waitFor(() => expect(asked()).toContain(READ.replace('301', '303')));
  expect(getState().badge.notificacoes).toBe(2);
});

it('shows nothing of the notification that was open before', async () => {
  await renderApp('Home', { as: 'marina' });
  await screen.findByText('Olá Marina');
  const button = { pageBotao: 'NoticiasPage', tituloBotao: 'Ver notícias' };
  await tap({ page: 'NotificacaoPage', titulo: 'Vacina', texto: 'Leve o cartão', ...button });
  await screen.findByText('Leve o cartão');

  await tap({ page: 'NotificacaoPage', titulo: 'Exame', mensagem: 'Venha em jejum' });
  expect(screen.getByText('Venha em jejum')).toBeTruthy();
  expect(screen.queryByText(/Ver notícias/i)).toBeNull();
});

it('leads to the authorization that its record names', async () => {
  await renderApp('Home', { as: 'marina' });
  await tap({ page: 'AutorizacoesTabsPage', autorizacao: { autorizacao: 900003 } });
  await isAt('AutorizacaoDetail');
});

it('leads there also from the support page, once there is a signal again', async () => {
  await renderApp('Home', { as: 'marina' });
  await act(async () => phone.set({ online: false }));
  await tap({ page: 'AutorizacoesTabsPage', autorizacao: { autorizacao: 900003 } });
  await isAt('Suporte');
  backend.log = [];
  await act(async () => phone.set({ online: true }));
  await waitFor(() => expect(asked().join()).toContain('/recentes'));
  await back();
  await isAt('AutorizacaoDetail');
});

it('opens for nobody what was tapped before they signed in', async () => {
  await renderApp('Home', { as: 'marina' });
  await act(() => signOut());
  await tap({ idNotificacao: '301', page: 'NotificacaoPage', texto: 'Leve o pedido' });
  await act(() => signIn('joao'));
  await isAt('Home');
  expect(screen.queryByText('Leve o pedido')).toBeNull();
  expect(asked()).not.toContain(READ);
});
