import type { RegistroTimeline } from '@/features/timeline';
import {
  back,
  backend,
  choose,
  isAt,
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

const TIMELINE = '/zelora/app/v3/timeline';

// Late in the evening, when it is tomorrow already where the back end counts.
beforeEach(() => phone.clock.set(new Date('2026-05-01T23:30:00-03:00')));

const openList = () => renderApp('HistoricoOcorrencias', { as: 'joao' });

const changes = () =>
  backend.log
    .filter(({ method, path }) => method !== 'GET' && path.includes(TIMELINE))
    .map(({ body }) => body as RegistroTimeline);

async function begin(kind: string) {
  await press('Adicionar');
  await press(kind);
  await isAt('FormularioOcorrencia');
}

/** Opens the latest of the kind that the list has turned to. */
async function reopen(kind: string) {
  await press(new RegExp(`^Editar ${kind}`));
  await isAt('FormularioOcorrencia');
}

async function save() {
  await press('salvar');
  await isAt('Ocorrencias');
}

const NIGHT = '2026-05-02T01:15:00.000Z';

it.each([
  {
    kind: 'Queda',
    async fillIn() {
      await choose('Dia');
      await type('Horário', '2215');
      await choose('Como houve a queda?', 'Escorrego');
      await choose('Onde foi a queda?', 'Em casa');
      await choose('O que foi feito?', 'Nada');
      await choose('O que aconteceu?', 'Ferimento');
      await choose('Onde foi o ferimento?', 'Especifique outro');
      await type('Descrição', 'Joelho');
    },
    edit: (text: string) => type('Descrição', text),
    record: {
      data: NIGHT,
      valor: 'escorrego',
      camposAtributo: {
        ...{ localQueda: 'em_casa', acaoTomada: 'nada', tipoLesao: 'ferimento' },
        ...{ localLesao: 'outro', descricaoLocalLesao: 'b' },
      },
    },
  },
  {
    kind: 'Crise Alérgica',
    async fillIn() {
      await choose('Dia');
      await type('Horário', '2215');
      await choose('Categoria', 'Alergia alimentar');
      await choose('Alergia', 'Outros');
      await type('Descrição', 'Kiwi');
    },
    edit: (text: string) => type('Descrição', text),
    record: {
      data: NIGHT,
      valor: 'outro',
      camposAtributo: { categoriaAlergia: 'alergia_alimentar', descricaoAlergia: 'b' },
    },
  },
  {
    kind: 'Internamento',
    async fillIn() {
      await choose('Dia');
      await type('Local', '007');
      await type('Motivo', 'Cirurgia');
      await press('Realizado');
    },
    edit: (text: string) => type('Motivo', text),
    record: {
      data: '2026-05-01T00:00:00',
      valor: '007',
      camposAtributo: { motivo: 'b', realizado: false },
    },
  },
])('keeps a $kind of the late evening as it is, edited twice', async ({ kind, ...road }) => {
  await openList();
  await begin(kind);
  await road.fillIn();
  await save();

  for (const text of ['a', 'b']) {
    await reopen(kind);
    expect(await screen.findByText('01/05/2026')).toBeOnTheScreen();
    await road.edit(text);
    await save();
  }
  const [made, , last] = changes();
  expect(made).not.toHaveProperty('id');
  expect(last).toEqual({ id: 9001, atributo: expect.any(String), ...road.record });
});

const button = () => screen.getByRole('button', { name: 'salvar' });

it('drops an allergy with its category, unless the same one is chosen again', async () => {
  await openList();
  await begin('Crise Alérgica');
  await choose('Dia');
  await type('Horário', '0000');
  await choose('Categoria', 'Alergia de contato');
  await choose('Alergia', 'Látex');
  await choose('Categoria');
  expect(screen.getByText('Látex')).toBeOnTheScreen();
  expect(button()).toBeEnabled();
  await choose('Categoria', 'Alergia medicamentos');
  expect(screen.queryByText('Látex')).toBeNull();
  expect(button()).toBeDisabled();
});

it('names an allergy that an older record has under another category', async () => {
  const crisis = {
    id: 1,
    atributo: 'crise_alergica',
    data: '2026-05-01T12:00:00',
    valor: 'alergia_medicamentosa_dipirona',
    camposAtributo: { categoriaAlergia: 'alergia_contato' },
  };
  backend.answer({ method: 'GET', path: TIMELINE, body: { list: [crisis], totalPages: 1 } });
  await openList();
  await reopen('Crise Alérgica');
  expect(await screen.findByText('Dipirona')).toBeOnTheScreen();
});

it('takes hours that exist, and no time to come but for what is planned', async () => {
  await openList();
  await begin('Observação');
  await choose('Dia');
  await type('Título', 'Dormi bem');
  for (const hour of ['', '930', '2575', '2331']) {
    await type('Horário', hour);
    expect(button()).toBeDisabled();
  }
  await type('Horário', '2330');
  expect(button()).toBeEnabled();
});

it('keeps every answer when the back end refuses, and says why', async () => {
  const refuse = (errorCode: string) =>
    backend.answer({
      method: 'POST',
      path: TIMELINE,
      status: 422,
      body: { errorCode, errorMessage: 'Confira a data.' },
    });
  await openList();
  await begin('Crise de Dor');
  await choose('Dia');
  await type('Horário', '1000');
  await choose('Local da dor', 'Dor de cabeça');
  refuse('ZELORA-159');
  await press('salvar');
  await waitFor(() => expect(toasts()).toContain('Confira a data.'));
  refuse('ZELORA-1');
  await press('salvar');
  await isAt('Suporte');
  await back();

  await save();
  expect(changes()).toHaveLength(3);
  expect(changes()[2]).toEqual(changes()[0]);
  expect(changes()[2]).toMatchObject({ valor: 'DOR_DE_CABECA', camposAtributo: { nivelDor: 1 } });
  expect(await screen.findByText(/5 pontos/)).toBeOnTheScreen();
});

it.each(['a new one', 'a changed one'])('saves %s once when the answer is lost', async (which) => {
  await openList();
  await begin('Exame');
  await choose('Dia');
  await type('Horário', '0800');
  await type('Título', 'Hemograma');
  if (which === 'a changed one') {
    await save();
    await reopen('Exame');
    await type('Título', 'Glicose');
  }
  loseAnswer(/timeline/);
  await save();
  expect(await screen.findAllByText('01/05/2026 às 08:00h')).toHaveLength(1);
});

it('shows what was saved, and gives up a month that does not hold it', async () => {
  await openList();
  for (const [month, title, shown] of [
    ['abril', 'Hemograma', null],
    ['maio', 'Glicose', 'Maio 2026'],
  ] as const) {
    await choose('Filtrar', month);
    await begin('Exame');
    await choose('Dia');
    await type('Horário', '0800');
    await type('Título', title);
    await save();
    expect(await screen.findByText(title)).toBeVisible();
    expect(screen.queryByText(/ 2026$/)?.props.children ?? null).toBe(shown);
  }
});

takesNulls('occurrences', {
  needs: ['atributo', 'list'],
  async go() {
    await renderApp('HistoricoOcorrencias', { as: 'marina' });
    await see('Queda');
    await reopen('Queda');
    await see('Como houve a queda?');
    await back();
  },
});
