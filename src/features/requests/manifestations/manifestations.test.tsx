import { HOUR } from '@/core/util/durations';
import {
  away,
  back,
  backend,
  choose,
  currentRoute,
  isAt,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { validarFiltros } from './FiltroManifestacoes';
import { ManifestacaoStack } from './ManifestacaoStack';

const PATH = '/manifestacao/app/v1/manifestacoes';

const openList = () => renderApp(<ManifestacaoStack />, { as: 'marina', routes: ['Suporte'] });
const lastLoad = () => backend.log.findLast(({ path }) => path.endsWith(PATH))?.query;

it('tells a failure from an empty list', async () => {
  backend.answer({ method: 'GET', path: PATH, status: 500 });
  backend.answer({ method: 'GET', path: PATH, body: [] });
  await openList();
  await press('Tentar novamente');
  await screen.findByText('Nenhuma informação encontrada');
  expect(currentRoute().name).toBe('Manifestacoes');
  expect(toasts()).toEqual([]);
});

it('groups by the minute', async () => {
  const times = ['20/12/2024 10:00', '20/12/2024 11:00', '20/12/2024 10:00'];
  const body = times.map((dataHoraContato, place) => ({ protocolo: `${place}`, dataHoraContato }));
  backend.answer({ method: 'GET', path: PATH, body });
  await openList();
  await screen.findByText('Protocolo: 2');
  const lines = screen.getAllByText(/^(Sex \. 20 dez 2024|Protocolo: .)$/);
  const expected = [/^Sex/, /0$/, /2$/, /^Sex/, /1$/];
  expect(lines).toHaveLength(expected.length);
  for (const [place, text] of expected.entries()) expect(lines[place]).toHaveTextContent(text);
});

it('shows those of the chosen card, who stays chosen, and their details', async () => {
  await openList();
  await press(/Protocolo: 4412/);
  await screen.findByText(/^Manifestação de:/);
  await screen.findByText('EM ANDAMENTO');
  expect(screen.queryByText('Concluído em:')).toBeNull();
  const dataHoraConclusao = '20/12/2024 10:00';
  backend.answer({ method: 'GET', path: PATH, body: [{ protocolo: '4412', dataHoraConclusao }] });
  await away(HOUR);
  await screen.findByText(dataHoraConclusao);
  await back();

  await press(/Marina/i);
  await press(/Rui Prado/i);
  await press(/^CONCLUÍDO EM/);
  await screen.findByText('Manifestação de: Rui Prado');
  await screen.findByText('Concluido');
  await screen.findByText('Elogio');
  await back();
  await screen.findByText('Rui Prado');
});

it('says how one stands now, though the list could not be renewed', async () => {
  await openList();
  await screen.findByText(/Protocolo: 4412/);
  backend.answer({ method: 'GET', path: PATH, status: 500 });
  await away(HOUR);
  await screen.findByText('Não foi possível atualizar estas informações');
  const dataHoraConclusao = '20/12/2024 10:00';
  backend.answer({ method: 'GET', path: PATH, body: [{ protocolo: '4412', dataHoraConclusao }] });
  await press(/Protocolo: 4412/);
  await screen.findByText(dataHoraConclusao);
});

it.each([
  [undefined, undefined, 'Verifique a Data de Início'],
  ['2025-01-01', undefined, 'Verifique a Data Final'],
  ['2025-01-02', '2025-01-01', 'A Data de Inicio não pode ser maior que a Final'],
  ['2025-01-01', '2025-07-01', 'O período de consulta não pode ser superior a 180 dias'],
  ['2025-01-01', '2025-06-30', undefined],
  ['2025-01-01', '2025-01-01', undefined],
] as const)('a search from %s to %s is told %s', (dataInicio, dataFim, text) => {
  expect(validarFiltros({ dataInicio, dataFim })).toBe(text);
});

it('searches a period, repeats the search and clears it', async () => {
  await openList();
  await press('Pesquisar Manifestações');
  await press('Pesquisar');
  expect(toasts()).toEqual(['Verifique a Data de Início']);
  await choose('Data início');
  await choose('Data fim');
  await type('Protocolo', '44.05');
  await press('Pesquisar');
  await isAt('Manifestacoes');
  await screen.findByText(/^Até: \d\d\/\d\d\/\d{4}$/);
  await waitFor(() =>
    expect(lastLoad()).toEqual({
      beneficiario: '01000000000123458',
      protocolo: '4405',
      dataInicio: expect.stringMatching(/^\d{8}$/),
      dataFim: expect.stringMatching(/^\d{8}$/),
    }),
  );

  await press('refazer');
  await type('Protocolo', '');
  await press('Pesquisar');
  await waitFor(() => expect(lastLoad()).toMatchObject({ protocolo: '' }));
  await press('limpar');
  await screen.findByText('Protocolo: 4412');
  expect(lastLoad()).toEqual({ beneficiario: '01000000000123458' });
});

takesNulls('manifestations and their details', {
  needs: ['cartoes', 'cartao', 'protocolo'],
  async go() {
    await openList();
    await see('Protocolo: 4412');
    await press(/4412/);
    await see('Motivo');
  },
});
