import {
  act,
  advance,
  backend,
  choose,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  type,
  untilDialogGone,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';

const G = '/guia-medico/app/v1/guia-medico';
const MARINA = 501;
const CURITIBA = { latitude: -25.43, longitude: -49.27 };

const asked = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));

async function chooseCity(name: string) {
  await press(/^Cidade de atendimento/);
  await type('Pesquise a cidade', name);
  await press(`${name} - ES`);
  await untilDialogGone();
}

const choosePediatria = () => choose(/^Especialidade/, 'Pediatria');

async function searched() {
  await press('BUSCAR');
  await waitFor(() => expect(asked('/pesquisa')).toHaveLength(1));
  return asked('/pesquisa')[0]?.query;
}

test('a visitor sees nothing of a member, and finds urgent care by the city alone', async () => {
  await renderApp('GuiaMedico');
  await press(/Guia Nacional Corvia$/);
  expect(phone.calls('links.open')[0]?.args[0]).toBe('https://site.example/guia-nacional');
  expect(screen.queryByText(/Favoritos|Recentes|sua guia|plano|ANS/)).toBeNull();

  await press('Urgências e emergências');
  await screen.findByText('Vitória - ES');
  expect(screen.queryByText(/Bairro|Serviço/)).toBeNull();
  expect(Object.entries((await searched()) ?? {})).toEqual([
    ['limite', '0,30'],
    ['municipio', '3205309'],
    ['tipoPrestador', '2,4,10,11,12'],
    ['urgenciaEmergencia', '1'],
    ['tipoOrdenacao', 'proximidade'],
    ['latitude', '-20.3155'],
    ['longitude', '-40.3128'],
  ]);
  await screen.findAllByText(/km$/);
  expect(screen.queryByLabelText(/favoritos/)).toBeNull();
});

test('a member searches within the plan, or in all where the cooperative allows it', async () => {
  const authorities = [...BASE_AUTHORITIES, 'guia_medico_pesquisa_todos_planos'];
  backend.change(MARINA, { authorities });
  await renderApp('GuiaMedico', { as: 'marina' });
  await press('Consultar apenas prestadores que atendem meu plano (NA07)');
  await press('Médicos');
  await screen.findByText('Vitória - ES');
  await type(/^Nome/, 'João & Cia ');
  const query = await searched();
  expect(query).toMatchObject({ nomePrestador: 'Joao & Cia' });
  expect(query).not.toHaveProperty('plano');
  expect(asked('medico/especialidades')[0]?.query).toHaveProperty('pesquisarTodosPlanos', 'true');
});

test('a search by name does not wait for the specialties of the city', async () => {
  const release = holdAnswers(/medico\/especialidades/);
  await renderApp('GuiaMedico');
  await press('Hospitais');
  await type(/^Nome/, 'aurora');
  await chooseCity('Vila Velha');
  expect(await searched()).toMatchObject({ municipio: '3205200', nomePrestador: 'aurora' });
  await release();
});

test('a city that the member picked stays, however late the phone and the table answer', async () => {
  phone.set({ position: CURITIBA });
  phone.hang('position.current');
  const release = holdAnswers(/tabela/);
  await renderApp('GuiaMedico', { as: 'marina' });
  await press('Médicos');
  await screen.findByText('Buscando sua cidade...');
  await chooseCity('Vila Velha');
  await act(async () => phone.release('position.current'));
  await release();
  await choosePediatria();
  expect(await searched()).toMatchObject({
    municipio: '3205200',
    especialidade: '20',
    plano: 'NA07',
  });
});

test('a table that failed is asked again; another city forgets the specialty, and may have none', async () => {
  backend.answer({ method: 'GET', path: `${G}/tabela/especialidades`, status: 502 });
  await renderApp('GuiaMedico');
  await press('Médicos');
  await screen.findByText('Vitória - ES');
  await choosePediatria();
  await chooseCity('Viana');
  await waitFor(() => expect(asked('medico/especialidades')).toHaveLength(2));
  await advance(250);
  await screen.findByText('Nenhum tipo de serviço foi encontrado para a cidade selecionada.');
  await press('Ok');
  await press('BUSCAR');
  await screen.findByText('Especifique uma especialidade');
  await isAt('GuiaMedicoBuscaForm');
});

test("a city outside the plan's area is filled in for urgencies only", async () => {
  phone.set({ position: CURITIBA });
  const { cartoes } = backend.world.member(MARINA)?.record ?? {};
  backend.change(MARINA, {
    record: { cartoes: cartoes?.map((each) => ({ ...each, rede: 'ES01' })) },
  });
  await renderApp('GuiaMedico', { as: 'marina' });
  await press('Urgências e emergências');
  await screen.findByText('Curitiba - PR');
  await press('Voltar');
  await press('Clínicas');
  await waitFor(() => expect(phone.calls('geocoder.placesAt')).toHaveLength(2));
  await press('BUSCAR');
  await screen.findByText('Campo obrigatório');
});
