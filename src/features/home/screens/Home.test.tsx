import { getState } from '@/core/store';
import { HOUR, MINUTE } from '@/core/util/durations';
import {
  advance,
  away,
  backend,
  currentRoute,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { Home } from './Home';

/** Screens that the home leads to. */
const routes = ['HomeSubmenu', 'HomeTelefones', 'Notificacoes', 'Chatbot'] as never[];

const COUNT = '/notificacao-push/app/v1/notificacao-push/beneficiario/count';
const SEAL = '/singular/app/v1/selo-consumidor/{codigo}';
const CONTRACTS = '/beneficiario/app/v1/contratos';
const SWITCH = '/seguranca/app/v1/registro/contrato/login';

it('shows the home of another contract and nothing of the first, a count neither', async () => {
  await renderApp(<Home />, { as: 'marina', routes });
  await screen.findByLabelText('Notificações, há novidades');

  backend.answer({ method: 'GET', path: COUNT, status: 500 });
  await press(/Olá Marina/);
  await press(/CORVIA FAMÍLIA/);
  await advance(1000);
  await screen.findByText(/Olá Rui/);
  expect(screen.queryByText(/Marina/)).toBeNull();
  expect(screen.getByLabelText('Notificações')).toBeTruthy();
  await waitFor(() => expect(getState().authLoading).toBe(false));
});

it('stays with the contract when the other one cannot be opened', async () => {
  await renderApp(<Home />, { as: 'marina', routes });
  backend.answer({ method: 'POST', path: SWITCH, status: 500, times: 2 });
  await press(/Olá Marina/);
  await press(/CORVIA FAMÍLIA/);
  await advance(1000);
  expect(screen.getByText(/Olá Marina/)).toBeTruthy();
  expect(getState().authLoading).toBe(false);
});

it('goes to the main contract when the present one is gone', async () => {
  const rui = { id: 777, nomePlano: 'CORVIA FAMÍLIA', contrato: '222', nomesVinculados: [] };
  const body = [{ ...rui, principal: true }];
  backend.answer({ method: 'GET', path: CONTRACTS, body, times: 2 });
  await renderApp(<Home />, { as: 'marina', routes });
  await screen.findByText(/Olá Rui/);
  expect(screen.queryByText('Outros contratos')).toBeNull();
});

it.each([
  ['was added elsewhere', { body: [{ id: 501, contrato: '111', principal: true }] }, HOUR],
  ['could not be learned of', { status: 500 }, MINUTE],
])('offers a contract that %s to who comes back', async (_, answer, absence) => {
  backend.answer({ method: 'GET', path: CONTRACTS, ...answer });
  await renderApp(<Home />, { as: 'marina', routes });
  await waitFor(() => expect(backend.log.map(({ path }) => path)).toContain(CONTRACTS));
  await advance(0);
  expect(getState().contratos.length).toBeLessThan(2);
  await away(absence);
  await waitFor(() => expect(getState().contratos).toHaveLength(2));
  await press(/Olá Marina/);
  await screen.findByText('Outros contratos');
});

it.each([
  ['cannot be had', 500],
  ['does not exist', 204],
])('asks for nothing twice, and rests when the seal %s', async (_, status) => {
  backend.answer({ method: 'GET', path: SEAL, status });
  await renderApp(<Home />, { as: 'marina', routes });
  // The seal ends the page, and is asked for last.
  await waitFor(() => expect(backend.log.map(({ path }) => path).join()).toContain('selo'));
  await advance(2000);
  expect(getState().toast).toEqual([]);
  expect(screen.queryByLabelText('Carregando')).toBeNull();
  expect(screen.queryByLabelText('Selo do consumidor')).toBeNull();
  const asked = backend.log.map(({ path }) => path);
  expect(new Set(asked).size).toBe(asked.length);
});

it('folds the assistant after a while and opens it for the own card', async () => {
  backend.change(501, {
    record: { singular: { configChatbot: { exibirSelecaoBeneficiario: false } } },
  });
  await renderApp(<Home />, { as: 'marina', routes });
  expect(screen.getByText(/Como posso ajudar/)).toBeTruthy();
  await advance(5000);
  expect(screen.queryByText(/Como posso ajudar/)).toBeNull();
  await press('Falar com a assistente');
  expect(currentRoute()).toMatchObject({
    name: 'Chatbot',
    params: { screen: 'Conversa', params: { cartao: { numero: '01000000000123458' } } },
  });
});

it('calls the emergency numbers, and says which one to dial, or that there is none', async () => {
  const telefonesSos = [
    { titulo: 'SOS 24h', telefone: '0800 1234567', tipo: 'SOS' },
    { titulo: 'Corvia Fone', telefone: '', tipo: 'FONE' },
  ];
  backend.change(501, { record: { singular: { telefonesSos } } });
  await renderApp('HomeTelefones', { as: 'marina' });
  await press('SOS 24h');
  expect(phone.calls('links.open').at(-1)?.args).toEqual(['tel:08001234567', 'text']);
  phone.fail('links.open', 'unavailable');
  await press('SOS 24h');
  expect(getState().toast.at(-1)?.message).toBe('Não foi possível ligar. Disque 0800 123 4567');
  await press('Corvia Fone');
  expect(getState().toast.at(-1)?.message).toBe('Número não encontrado.');
});
