import type { RegistroTimeline } from '@/features/timeline';
import {
  back,
  backend,
  choose,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  waitFor,
} from '@/testing';

const TIMELINE = '/zelora/app/v3/timeline';

beforeEach(() => phone.clock.set(new Date('2026-03-31T15:00:00-03:00')));

const show = (as = 'marina') => renderApp('HistoricoOcorrencias', { as });
const answer = (...list: Partial<RegistroTimeline>[]) =>
  backend.answer({ method: 'GET', path: TIMELINE, body: { list, totalPages: 1 } });
const fail = (times = 1) => backend.answer({ method: 'GET', path: TIMELINE, status: 500, times });
const asked = () => backend.log.filter(({ path }) => path === TIMELINE).map(({ query }) => query);

const PANELS = ['Perguntas', 'Descrição'];

it.each<[what: string, record: Partial<RegistroTimeline>, texts: string[]]>([
  [
    'a fall',
    {
      atributo: 'queda',
      data: '2026-03-31T02:30:00',
      valor: 'tropeco',
      camposAtributo: {
        ...{ localQueda: 'em_casa', acaoTomada: 'nada', tipoLesao: 'fratura', localLesao: 'femur' },
      },
    },
    [
      ...['Ontem', 'Tropeço', '30/03/2026 às 23:30h'],
      ...['Perguntas', 'Fratura', 'Em casa', 'Nada', 'Onde foi a fratura?', 'Fêmur'],
    ],
  ],
  [
    'a wound in a place of its own',
    {
      atributo: 'queda',
      camposAtributo: {
        tipoLesao: 'ferimento',
        localLesao: 'outro',
        descricaoLocalLesao: 'Joelho',
      },
    },
    ['Perguntas', 'Onde foi o ferimento?', 'Joelho'],
  ],
  [
    'a stay in hospital, by its day alone',
    { atributo: 'internamento', data: '2026-03-31T00:00:00', valor: '007' },
    ['Hoje', '31/03/2026', '007', 'Realizado: Não'],
  ],
  [
    'an allergy that is no listed one',
    {
      atributo: 'crise_alergica',
      valor: 'outro',
      camposAtributo: { categoriaAlergia: 'alergia_alimentar' },
    },
    ['Outros', 'Categoria: Alimentar'],
  ],
  [
    'a listed allergy',
    { atributo: 'crise_alergica', valor: 'alergia_contato_latex' },
    ['Látex', 'Categoria: Contato'],
  ],
  [
    'a pain',
    { atributo: 'crise_dor', valor: 'DOR_COSTAS', camposAtributo: { nivelDor: 8 } },
    ['Intensa', 'Local: Dores nas costas'],
  ],
  [
    'a malaise',
    { atributo: 'mal_estar', valor: 'FEBRE', camposAtributo: { acoesTomadas: 'Descansei' } },
    ['Febre', 'Descrição', 'Descansei'],
  ],
])('tells of %s', async (_, record, texts) => {
  answer({ id: 1, ...record });
  await show();
  for (const text of texts) {
    expect(await screen.findByText(text)).toBeVisible();
    if (PANELS.includes(text)) await press(text);
  }
});

it('is cut to a month, whatever day it is today, and keeps only whole lists for the next visit', async () => {
  answer({ id: 1, atributo: 'exame', valor: 'Hemograma' });
  await show();
  await screen.findByText('Hemograma');
  answer({ id: 2, atributo: 'exame', data: '2026-02-01T00:00:00', valor: 'Glicose' });
  await choose('Filtrar', 'fevereiro');
  expect(await screen.findByText('Glicose')).toBeVisible();
  expect(asked().at(-1)).toMatchObject({ dataInicio: '2026-02-01', dataFim: '2026-02-28' });

  fail(2);
  await press('Fevereiro 2026');
  expect(await screen.findByText('Tentar novamente')).toBeVisible();
  expect(screen.getByText('Hemograma')).toBeVisible();
  expect(screen.queryByText('Glicose')).toBeNull();
});

it('says that the history could not be loaded, not that there is none', async () => {
  fail();
  await show('joao');
  await screen.findByText('Tentar novamente');
  expect(screen.queryByText('Nenhuma ocorrência encontrada')).toBeNull();
  await press('Tentar novamente');
  expect(await screen.findByText('Nenhuma ocorrência encontrada')).toBeVisible();
});

it('shows a deleted record under no other kind, not even from before', async () => {
  await show();
  await press('Exame');
  await screen.findByText('Hemograma');
  await press(/^Excluir Exame/);
  await press('excluir');
  await waitFor(() => expect(screen.queryByText('Hemograma')).toBeNull());
  fail(2);
  await press('Todos');
  await screen.findByText('Tropeço');
  expect(screen.queryByText('Hemograma')).toBeNull();
});

it('takes a deleted record, and no other, from what the phone last saw', async () => {
  await show();
  await screen.findByText('Tropeço');
  await back();
  const release = holdAnswers(/timeline$/);
  await open('HistoricoOcorrencias');
  const body = { errorCode: 'ZELORA-1', errorMessage: 'Tente mais tarde.' };
  backend.answer({ method: 'DELETE', path: `${TIMELINE}/{id}`, status: 422, body });
  await press(/^Excluir Queda, \d/);
  await press('excluir');
  await isAt('Suporte');
  await back();
  await press(/^Excluir Queda/);
  await press('excluir');
  await waitFor(() => expect(screen.queryByText('Tropeço')).toBeNull());
  expect(screen.getByText('Látex')).toBeVisible();
  await release();
});

it('takes a deleted record also from a list that came while it was deleted', async () => {
  await show();
  await screen.findByText('Tropeço');
  await back();
  const arrive = holdAnswers(/timeline$/);
  const agree = holdAnswers(/timeline\/\d+$/);
  await open('HistoricoOcorrencias');
  await press(/^Excluir Queda/);
  await press('excluir');
  await arrive();
  holdAnswers(/timeline$/);
  await agree();
  await waitFor(() => expect(screen.queryByText('Tropeço')).toBeNull());
});

it('never brings old answers back: a record opened before the list is renewed waits for it', async () => {
  await show();
  await screen.findByText('Tropeço');
  await back();
  const release = holdAnswers(/timeline/);
  await open('HistoricoOcorrencias');
  await press(/^Editar Queda/);
  expect(screen.queryByText('salvar')).toBeNull();
  await release();
  expect(await screen.findByText('salvar')).toBeVisible();
  expect(screen.getByText('Tropeço')).toBeVisible();
});

takesNulls('the cards of occurrences', {
  needs: ['atributo', 'list'],
  async go() {
    await show();
    await see('Internamento');
  },
});
