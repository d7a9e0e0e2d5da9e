import {
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  type,
} from '@/testing';
import { ana, aurora } from '../testProviders';
import { GuiaMedicoHomeResultado } from './GuiaMedicoHomeResultado';

const SEARCHING = 'Buscando locais, aguarde...';
const location = { ibge: 3205309, position: { lat: -20.31, lng: -40.34 } };
const neighbour = { ...ana, id: 3, nomeFantasia: 'RUI SALES' };

const answer = (body: unknown, status = 200) =>
  backend.answer({
    method: 'POST',
    path: '/guia-medico/app/v1/guia-medico/bot/home',
    status,
    body,
  });

const show = (params: object = { search: 'cardio', location }) =>
  renderApp(<GuiaMedicoHomeResultado />, { params, routes: ['GuiaMedicoDetails' as never] });

test('a crowd opens up, and providers in one building are told from there', async () => {
  answer([ana, aurora, neighbour]);
  await show();
  await screen.findByLabelText('HOSPITAL AURORA');
  await press('2 locais');
  expect(screen.queryByLabelText('HOSPITAL AURORA')).toBeNull();
  expect(screen.queryByText('Rui Sales')).toBeNull();

  await press('2 locais');
  expect(screen.queryByText('Mostrar listagem')).toBeNull();
  await press('Rui Sales');
  expect(currentRoute()).toMatchObject({ params: { prestador: { id: 3 } } });
});

test('a marker tells of its own provider, also where providers have no id', async () => {
  answer([ana, aurora].map(({ id, ...nameless }) => nameless));
  await show();
  await press('HOSPITAL AURORA');
  await screen.findByText('Hospital Aurora');
  expect(screen.queryByText('Ana Lima')).toBeNull();
});

test('the back key closes the card of a marker, then the list, then the screen', async () => {
  answer([ana, aurora]);
  await show();
  await press('ANA LIMA');
  await screen.findByText('1.1 km');
  await press('Ligar: (27) 3333-4444');
  expect(phone.calls('links.open')[0]?.args[0]).toBe('tel:02733334444');
  await back();

  await press('Mostrar listagem');
  await screen.findByText('Rua Sem Mapa');
  expect(screen.getAllByText('Ir')).toHaveLength(1);
  await back();
  await screen.findByText('Mostrar listagem');
  await back();
  await isAt('Before');
});

test('a failure is told, and a submit searches the typed text until its answer', async () => {
  answer({ errorCode: 'GM-1', errorMessage: 'Fora do ar.' }, 400);
  await show({});
  await screen.findByText('Fora do ar.');
  await press('Ok');
  expect(screen.queryByText(SEARCHING)).toBeNull();

  answer([]);
  const release = holdAnswers(/bot\/home/);
  await type('Pesquisa aqui...', 'pediatra ');
  await press('Buscar');
  expect(screen.getByText(SEARCHING)).toBeOnTheScreen();
  await release();
  await screen.findByText('Nenhuma informação encontrada');
  expect(backend.log.at(-1)?.body).toEqual({ texto: 'pediatra' });
  expect(screen.queryByText(SEARCHING)).toBeNull();
});
