import { getState } from '@/core/store';
import { Home } from '@/features/home/screens/Home';
import { act, backend, currentRoute, phone, renderApp, screen, waitFor } from '@/testing';

const tap = (data: object) => act(() => void phone.emit('push.onOpened', data));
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

it.each([
  ['its own screen', 'ben_cartao_virtual', 'Noticias', true],
  ['the campaigns without the right to it', 'ben_outra_coisa', 'Campanhas', false],
])('a campaign leads to %s', async (_, funcionalidade, route, counts) => {
  await renderApp(<Home />, { as: 'marina', routes: ['Noticias', 'Campanhas'] as never[] });
  await tap({ id: '70', page: 'CampanhaPage', tipo: '1', tela: 'NoticiasPage', funcionalidade });
  expect(currentRoute().name).toBe(route);
  if (counts) await waitFor(() => expect(asked()).toContain(CAMPAIGN));
  else expect(asked()).not.toContain(CAMPAIGN);
  expect(asked().join()).not.toContain('/lida/');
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
