import { dispatch, getState } from '@/core/store';
import {
  act,
  advance,
  backend,
  currentRoute,
  holdAnswers,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { addEventoGuia } from '../slice';
import { ana, aurora } from '../testProviders';
import { GuiaMedicoBuscaResultado } from './GuiaMedicoBuscaResultado';
import { fetchFavoritos } from './useFavoritos';

const SEARCH = '/guia-medico/app/v1/guia-medico/pesquisa';
const FAVOURITES = '/guia-medico/app/v2/favoritos/listar';
const ANA = 'Ana Lima (CRM 12345/ES)';
const cidade = { ibge: 3205309, nome: 'Vitória', uf: 'ES' };

const show = (params: object) =>
  renderApp(<GuiaMedicoBuscaResultado />, {
    as: 'marina',
    params,
    routes: ['GuiaMedicoDetails' as never],
  });
const answer = (path: string, body: unknown, times = 1) =>
  backend.answer({ method: 'GET', path, status: 200, body, times });
const searches = () => backend.log.filter(({ path }) => path === SEARCH).map(({ query }) => query);
const stars = () => getState().guiaMedico.favoritosIds;

describe('a search', () => {
  it('tells name, address and distance, and calls, routes and opens', async () => {
    answer(SEARCH, [{ ...ana, enderecos: [{ ...ana.enderecos?.[0], complemento: 'SALA A' }] }]);
    await show({ filtro: { cidade } });
    await screen.findByText('Centro - Rua Quinze, 100- Sala A - 2,88 km');
    await press('Ligar: (27) 3333-4444');
    await press(/^Abrir no mapa/);
    const opened = phone.calls('links.open').map(({ args }) => args[0]);
    expect(opened).toEqual(['tel:02733334444', expect.stringContaining(':-20.32,-40.34?q=')]);
    // Whoever hears the page comes to the list before the map's last pin.
    const pin = 'ANA LIMA SERVICOS MEDICOS';
    expect(screen.queryByLabelText(pin)).toBeNull();
    screen.getByLabelText(pin, { includeHiddenElements: true });
    await press(ANA);
    expect(currentRoute()).toMatchObject({ params: { prestador: { id: 1 } } });
  });

  it('begins anew without a removed chip, and shows nothing of the former search', async () => {
    answer(SEARCH, [ana]);
    answer(SEARCH, [aurora]);
    const release = holdAnswers(/bairro=/);
    await show({ filtro: { cidade, bairro: 'Maruípe', especialidade: { id: 0, codigo: 0 } } });
    await waitFor(() => expect(searches()).toHaveLength(1));
    expect(screen.getAllByLabelText(/^Remover filtro/)).toHaveLength(1);
    await press('Remover filtro Maruípe');
    await screen.findByText('Hospital Aurora');
    await release();
    expect(screen.queryByText(ANA)).toBeNull();
    expect(searches().map(({ bairro, limite }) => [bairro, limite])).toEqual([
      ['Maruipe', '0,30'],
      [undefined, '0,30'],
    ]);
  });

  it('without a position goes by name only, until there is one', async () => {
    phone.set({ locationServices: false });
    await show({ filtro: { cidade, nome: 'aurora' } });
    await press('Atualizar localização');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/sua localização/)]));
    expect(searches()).toEqual([]);

    await press('ordem alfabética');
    await screen.findByText('Hospital Aurora');
    expect(searches()[0]).not.toHaveProperty('latitude');

    await press('proximidade');
    expect(screen.queryByTestId('position')).toBeNull();
    phone.set({ locationServices: true });
    await press('Atualizar localização');
    await screen.findAllByText(/km$/);
    await screen.findByTestId('position');
  });

  it('for urgent care widens to the cities around, but not by proximity', async () => {
    const authorities = [...BASE_AUTHORITIES, 'ben_guia_medico_buscar_cidade_proximidade'];
    backend.change(501, { authorities });
    answer(SEARCH, [], 3);
    await show({ filtro: { cidade, urgenciaEmergencia: true, tipoOrdenacao: 'nome' } });
    await screen.findByText('Nenhuma informação encontrada');
    await press('Buscar cidades próximas');
    await screen.findByText('Nenhum prestador foi encontrado até 50 km da cidade selecionada');
    await press('proximidade');
    await screen.findByText('Nenhuma informação encontrada');
    expect(searches().map((each) => each.buscarCidadesProximas)).toEqual([
      undefined,
      'true',
      undefined,
    ]);
    expect(screen.queryByText('Buscar cidades próximas')).toBeNull();
  });
});

describe('the stars', () => {
  it('stay as pressed when the favourites come late, from an old copy, or fail', async () => {
    answer(FAVOURITES, [aurora]);
    answer(FAVOURITES, [aurora]);
    answer(SEARCH, [ana]);
    const release = holdAnswers(/listar/);
    await show({ filtro: { cidade } });
    await press(/^Adicionar aos favoritos/);
    await release();
    await waitFor(() => expect(stars()).toEqual([1, 2]));

    backend.answer({ method: 'GET', path: FAVOURITES, status: 502 });
    await act(async () => void (await fetchFavoritos({ quiet: true })));
    expect(stars()).toEqual([1, 2]);
  });

  it('take their row out of the favourites, which are searched by legal and by trade name', async () => {
    const maternity = { ...aurora, nomeFantasia: 'MATERNIDADE' };
    answer(FAVOURITES, [ana, maternity]);
    answer(FAVOURITES, [maternity]);
    await show({ tipo: 'favoritos' });
    await screen.findByText(ANA);
    await type('Pesquisa por nome', 'matern');
    await press('Buscar');
    expect(screen.queryByText(ANA)).toBeNull();
    for (const text of ['Dra. Ana Lima', 'serviçosMÉD']) {
      await type('Pesquisa por nome', text);
      await press('Buscar');
      expect(screen.queryByText('Maternidade')).toBeNull();
    }

    await press(/^Remover dos favoritos/);
    await screen.findByText('Maternidade');
    // The second half of a double tap.
    await press(/^Remover dos favoritos/);
    expect(stars()).toEqual([2]);
    await advance(400);
    await press(/^Remover dos favoritos/);
    await screen.findByText('Você ainda não adicionou nenhum prestador aos favoritos.');
  });
});

test.each([
  [{ body: { dias: 90 } }, 'últimos 90 dias'],
  [{ status: 204 }, 'últimos dias'],
])('no recent providers are told with the period that is known: %j', async (answered, period) => {
  const path = '/guia-medico/app/v2/guia-medico/recentes/{cartao}';
  backend.answer({ method: 'GET', path, ...answered });
  await show({ tipo: 'recentes' });
  await screen.findByText(`Você não utilizou o plano nos ${period}`);
});

test('another guide is typed or taken from the last five', async () => {
  const former = ['11111111', '22222222', '33333333', '44444444', '55555555'];
  await show({ tipo: 'guia', filtro: { evento: '00000000' } });
  await screen.findByText('Nenhuma informação encontrada');
  await act(async () => {
    for (const evento of [...former, '22222222']) dispatch(addEventoGuia(evento));
  });

  await press('alterar');
  for (const wrong of ['1234567', '876543219']) {
    await type('Código* de evento', wrong);
    await press('PRÓXIMO');
    await screen.findByText('Informe número da guia (8 caracteres)');
  }
  await type('Código* de evento', ' 1234-5678');
  await press('PRÓXIMO');
  await screen.findByText('Centro De Diagnóstico Por Imagem Vale Verde');

  await press('alterar');
  await press('33333333');
  await screen.findByText('Código pesquisado: 33333333');
  expect(getState().guiaMedico.eventos).toEqual(['12345678', ...former.slice(1).reverse()]);
});
