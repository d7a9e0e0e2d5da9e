import type { RegistroTimeline } from '@/features/timeline';
import {
  backend,
  choose,
  isAt,
  loseAnswer,
  open,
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
  await press(new RegExp(`^${kind}$`));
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
    expect(screen.getByText('01/05/2026')).toBeOnTheScreen();
    await road.edit(text);
    await save();
  }
  const [made, , last] = changes();
  expect(made).not.toHaveProperty('id');
  expect(last).toEqual({ id: 9001, atributo: expect.any(String), ...road.record });
});
