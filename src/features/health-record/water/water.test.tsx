import { HOUR } from '@/core/util/durations';
import {
  away,
  backend,
  choose,
  currentRoute,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';

const INTAKE = '/zelora/app/v3/ingestao-agua';
const sent = () => backend.log.filter(({ method, path }) => method === 'POST' && path === INTAKE);

async function drink(horario: string, quantidade: string) {
  await press('Adicionar');
  await type('Horário', horario);
  await type('Quantidade de água ingerida', quantidade);
  await press('SALVAR');
}

beforeEach(() => {
  phone.clock.set(new Date(2026, 2, 5, 20));
  backend.reset();
});

it('adds up what was drunk on the chosen day', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await screen.findByText('550ml');
  expect(screen.getByText('de 2000 ml')).toBeVisible();
  await drink('2575', '200');
  expect(await screen.findByText('Hora inválida')).toBeVisible();
  await type('Horário', '2001');
  expect(screen.getByText('Hora inválida')).toBeVisible();
  await type('Horário', '1915');
  for (const other of ['0', '1,5', '1.5', ',5', '12000', '2 copos']) {
    await type('Quantidade de água ingerida', other);
    await press('SALVAR');
    await screen.findByText('Informe um número inteiro, de 1 a 9999 ml');
  }
  await type('Quantidade de água ingerida', '');
  await screen.findByText('Campo obrigatório');
  await type('Quantidade de água ingerida', '200');
  await press('SALVAR');

  await screen.findByText('750ml');
  expect([screen.getByText('19:15'), screen.getByText('200ml')]).toHaveLength(2);
  expect(sent().map(({ body }) => body)).toEqual([
    { data: new Date(2026, 2, 5, 19, 15).toISOString(), quantidade: 200 },
  ]);

  await choose('05/03/2026', '04');
  await screen.findByText('550ml');
  await drink('1915', '100');
  await screen.findByText('850ml');
});

it('notes a glass for the day on which the member comes back to an untouched form', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await press('Adicionar');
  await screen.findByText('05/03/2026');
  await away(12 * HOUR);
  await type('Horário', '0730');
  await type('Quantidade de água ingerida', '200');
  await press('SALVAR');
  await waitFor(() => expect(sent()).toHaveLength(1));
  expect(sent()).toMatchObject([{ body: { data: new Date(2026, 2, 6, 7, 30).toISOString() } }]);
});

it('shows a glass that was saved after midnight on its own day', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await press('Adicionar');
  await type('Horário', '1915');
  await type('Quantidade de água ingerida', '200');
  await away(12 * HOUR);
  await press('SALVAR');
  await screen.findByText('19:15');
  expect(screen.getByText('05/03/2026')).toBeVisible();
});

it('notes a glass once where the answer is lost, also one like another', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await drink('0800', '250');
  await screen.findByText('800ml');
  loseAnswer(/ingestao-agua$/);
  await drink('0800', '250');
  await screen.findByText('1050ml');
  expect(sent()).toHaveLength(2);
});

it('reads times without a zone as UTC, also where it looks for a glass whose answer was lost', async () => {
  type Glasses = { list?: { data: string }[] };
  backend.rewrite = (answer) => {
    const list = (answer as Glasses).list?.map((each) => ({
      ...each,
      data: each.data?.replace(/\.\d+Z$/, ''),
    }));
    return list ? { list } : answer;
  };
  await renderApp('BeberAgua', { as: 'marina' });
  await screen.findByText('19:40');
  loseAnswer(/ingestao-agua$/);
  await drink('1945', '1.000');
  await screen.findByText('1550ml');
  expect(screen.getByText('19:45')).toBeVisible();
  expect(sent()).toHaveLength(1);
});

it('says that loading failed, and has no goal where none was set', async () => {
  backend.answer({ method: 'GET', path: INTAKE, status: 500 });
  await renderApp('BeberAgua', { as: 'joao' });
  await press('Voltar');
  expect(screen.queryByText('0ml')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('0ml');
  expect(screen.queryByText(/^de /)).toBeNull();
});

it('shows what was drunk without the goal', async () => {
  backend.answer({ method: 'GET', path: `${INTAKE}/config`, status: 500 });
  await renderApp('BeberAgua', { as: 'marina' });
  await screen.findByText('550ml');
  expect(screen.queryByText(/^de /)).toBeNull();
  expect(currentRoute().name).toBe('BeberAgua');
});

it('keeps the form when a glass is refused', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await screen.findByText('550ml');
  backend.answer({ method: 'POST', path: INTAKE, status: 500 });
  await drink('0800', '250');
  await press('Voltar');
  await press('SALVAR');
  await waitFor(() => expect(screen.getByText('800ml')).toBeVisible());
});

it('tells whoever sets a reminder that nothing keeps it yet', async () => {
  await renderApp('BeberAgua', { as: 'marina' });
  await press('Configurar lembrete');
  await type('Meta diária', '2500');
  await choose('Lembrar a cada', '1 hora');
  await press('SALVAR');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Ainda não é possível/)]));
});

takesNulls('water', {
  needs: ['data'],
  async go() {
    await renderApp('BeberAgua', { as: 'marina' });
    await see(/^\d+ml$/);
    await drink('0800', '250');
    await see(/^\d+ml$/);
  },
});
