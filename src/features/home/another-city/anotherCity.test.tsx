import {
  backend,
  choose,
  currentRoute,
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
import { AtendimentoMenu } from './AtendimentoMenu';

async function chooseCity(name: string) {
  await press(/^Onde quero ser atendido/);
  await type('Buscar', name);
  await press(new RegExp(`^${name} - `));
  await untilDialogGone();
}

async function chooseFirstPlace() {
  await waitFor(() =>
    expect(screen.getByRole('button', { name: /^Local de atendimento/ })).toBeEnabled(),
  );
  await choose(/^Local de atendimento/);
}

test('a member chooses city and cooperative, and opens one of its services', async () => {
  await renderApp('AtendimentoOutraCidade', { as: 'marina' });
  await chooseCity('Londrina');
  await chooseFirstPlace();
  await press('Próximo');
  await press('Portal Londrina');
  await waitFor(() =>
    expect(phone.calls('links.open')[0]?.args[0]).toBe('https://londrina.example/'),
  );
});

test('the cooperative of a former city never goes with the next one', async () => {
  await renderApp('AtendimentoOutraCidade', { as: 'marina' });
  await chooseCity('Londrina');
  await chooseFirstPlace();
  const release = holdAnswers(/singulares/);
  await chooseCity('Linhares');
  await press('Próximo');
  await isAt('AtendimentoOutraCidade');
  expect(screen.getByRole('button', { name: /^Local de atendimento/ })).toBeDisabled();
  await release();
  await chooseFirstPlace();
  await press('Próximo');
  expect(currentRoute().params).toMatchObject({ filtro: { cidade: { uf: 'ES' }, local: '0300' } });
});

test("a page of that cooperative is not taken for the member's own of the same id", async () => {
  const url = 'https://londrina.example/';
  const body = { servicosExternos: [{ id: 31, titulo: 'Portal Londrina', url, abrirApp: true }] };
  backend.answer({ method: 'GET', path: '/beneficiario/app/v1/intercambio/servicos/0200', body });
  const params = { screen: 'AtendimentoMenu', params: { filtro: { cidade, local: '0200' } } };
  await renderApp('AtendimentoOutraCidade', { as: 'marina', params });
  await press('Portal Londrina');
  await waitFor(() => expect(JSON.stringify(phone.calls('webPage.load'))).toContain(url));
});

const agenda = [{ nome: 'ben_agenda_medica_intercambio' }];
const cidade = { id: 1, ibge: 4113700, nome: 'Londrina', uf: 'PR' };

function showMenu(body: object | '') {
  backend.answer({ method: 'GET', path: '/beneficiario/app/v1/intercambio/servicos/0200', body });
  const params = { filtro: { cidade, local: '0200' } };
  return renderApp(<AtendimentoMenu />, { as: 'marina', params, routes: ['AgendaMedica'] });
}

test('the agenda opens for that cooperative, with the rights that the member has there', async () => {
  await showMenu({ cardapios: agenda, cardapiosPermitidos: agenda });
  await press('Agenda Médica');
  expect(currentRoute().params).toEqual({
    screen: 'AgendaMedica',
    params: {
      atendimentoOutraCidade: {
        cidade: { ...cidade, codigoSingular: '0200' },
        cardapiosPermitidos: agenda,
      },
    },
  });
});

test.each([
  '' as const,
  { cardapios: agenda, cardapiosPermitidos: [] },
  { cardapiosPermitidos: agenda },
  { servicosExternos: [{ titulo: 'De outra versão', page: 'Desconhecida' }] },
])('nothing is offered for %j', async (body) => {
  await showMenu(body);
  await screen.findByText('Nenhum serviço disponível neste local');
});
