import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { refreshToken } from '@/core/http/refresh';
import type { Routes } from '@/core/navigation';
import {
  act,
  advance,
  backend,
  currentRoute,
  fireEvent,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { Picture } from '@/ui/Picture';
import type { Banner } from '../../../../backend/record';
import { ButtonAppVibo, ButtonEstacaoCorvia, CarouselBanners } from '../widgets/lower';

const MARINA = 501;
const routes = ['Noticias', 'Campanhas', 'ServicoExterno', 'LiberacaoGuia'] as (keyof Routes)[];

const events = () => phone.calls('analytics.event').map(({ args }) => args);
const lastLink = () => phone.calls('links.open').at(-1)?.args[0];

function openCarousel(banners: Partial<Banner>[], authorities: string[] = []) {
  const published = banners.map((banner) => ({ id: 9, titulo: 'Vacina', ...banner }));
  backend.change(MARINA, { authorities, record: { banners: published } });
  return renderApp(<CarouselBanners />, { as: 'marina', routes });
}

describe('the carousel', () => {
  const news = { screen: 'DetalhesNoticia', params: { id: 5, tipo: 'NoticiaPage', idBanner: 9 } };

  it.each<[Partial<Banner>, string, object | undefined]>([
    [{ tipo: 'NOTICIA', idExterno: 5, funcionalidade: 'CampanhasPage' }, 'Noticias', news],
    [{ tipo: 'CAMPANHA', foto: 'campanha.png' }, 'Campanhas', { screen: 'DetalhesCampanha' }],
    [{ tipo: 'LINK_EXTERNO', idExterno: 31 }, 'ServicoExterno', { servico: { id: 31 } }],
    [{ tipo: 'LINK_EXTERNO', idExterno: 404 }, 'ServicoExterno', { params: { id: 404 } }],
    [{ tipo: 'OUTRO', funcionalidade: 'NoticiasPage' }, 'Noticias', { screen: 'Noticias' }],
    [{ tipo: 'BANNER_PADRAO' }, 'Screen', undefined],
  ])('leads from %j to %s', async (banner, name, params) => {
    await openCarousel([banner]);
    await press('Vacina');
    expect(events()).toEqual([['banner_home', { id: 9, titulo: 'Vacina', ...banner }]]);
    expect(currentRoute()).toMatchObject({ name, params });
  });

  it('begins with guide release, turns by itself and leaves out what leads nowhere', async () => {
    const bills = { titulo: 'Faturas', funcionalidade: 'BoletosPage' };
    await openCarousel([bills, {}], [F.PAGE_SOLICITACOES]);
    expect(screen.queryByText('Faturas', { includeHiddenElements: true })).toBeNull();
    await advance(3000);
    expect(screen.getByText('Vacina')).toBeTruthy();
    await advance(3000);
    await press('Liberação de Guias');
    expect(events()).toEqual([['banner_home_liberacaoGuias', undefined]]);
    expect(currentRoute().name).toBe('LiberacaoGuia');
  });

  it('shows the words of a banner whose picture does not come, until a new token may bring it', async () => {
    await openCarousel([{ foto: 'campanha.png' }]);
    expect(screen.queryByText('Vacina')).toBeNull();
    fireEvent(screen.UNSAFE_getByType(Picture), 'error');
    expect(screen.getByText('Vacina')).toBeTruthy();
    await act(async () => void refreshToken());
    await waitFor(() => expect(screen.queryByText('Vacina')).toBeNull());
  });

  it('adds no banner of guide release to a published one', async () => {
    await openCarousel([{ funcionalidade: 'ConsultaSolicitacoesPage' }], [F.PAGE_SOLICITACOES]);
    expect(screen.queryByText('Liberação de Guias', { includeHiddenElements: true })).toBeNull();
    await press('Vacina');
    expect(currentRoute().params).toMatchObject({ screen: 'LiberacaoGuiaLista' });
  });
});

it('opens the online consultations outside the app', async () => {
  await renderApp(<ButtonEstacaoCorvia />, { as: 'marina' });
  await press('Estação Corvia');
  expect(events().map(([name]) => name)).toEqual(['banner_home_estacaoCorvia', 'sistema_externo']);
  expect(lastLink()).toMatch(/estacao/);
});

describe('the sibling app', () => {
  it('is offered only to those who have the right', async () => {
    await renderApp(<ButtonAppVibo />, { as: 'marina' });
    expect(screen.queryByText('Controle sua saúde')).toBeNull();
  });

  it('is presented until the store has opened, and opens once the member is back with it', async () => {
    phone.answer('links.canOpen', true);
    await renderApp(<ButtonAppVibo />, { as: 'avisos' });
    await press('Baixe o app Vibo aqui');
    phone.fail('links.open', 'unavailable', undefined, 1);
    await press('Baixar o app');
    await press('Baixar o app');
    expect(lastLink()).toMatch(/^market:.*vibo/);
    await waitFor(() => expect(screen.queryByText('App Vibo')).toBeNull());

    await act(async () => phone.emit('appEvents.onState', 'active'));
    await press('Abrir o app');
    expect(lastLink()).toBe('appvibo://');
    expect(events().slice(1)).toEqual([
      ['AppVibo_OpenInStore', { platform: 'android' }],
      ['AppVibo_OpenApp', { platform: 'android' }],
    ]);
  });
});
