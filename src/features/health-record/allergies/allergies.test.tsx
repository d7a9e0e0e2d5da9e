import {
  act,
  back,
  backend,
  choose,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';

import { AtributosPerfilSaudeStack } from '../profile/AtributosPerfilSaudeStack';

const PERFIL = '/zelora/app/v3/atributos-perfil-saude';
const NONE = 'Nenhuma alergia cadastrada';

async function openList() {
  await renderApp(<AtributosPerfilSaudeStack />, { as: 'marina', routes: ['Suporte'] });
  await open('alergias');
}
const sent = () => backend.log.findLast(({ method }) => /POST|PUT/.test(method))?.body;

async function add() {
  await press('CADASTRAR');
  await choose('Categoria', 'Alergia a insetos');
  await choose('Alergia', 'Formiga');
  await press('Não');
  await press('salvar');
}

async function addUnnamed() {
  await press('CADASTRAR');
  await choose('Categoria', 'Alergia a insetos');
  await choose('Alergia', 'Outros');
  await type('Qual?', ' ');
  await press('Não');
  await press('salvar');
}

async function change() {
  await press('Editar Penicilina');
  await choose('Alergia', 'Dipirona');
  await press('salvar');
}

async function remove() {
  await press('Excluir Penicilina');
  await press('EXCLUIR');
}

it('never keeps an allergy of the category that was chosen before', async () => {
  await openList();
  await press('Editar Penicilina');
  await choose('Categoria', 'Alergia de contato');
  await press('salvar');
  expect(await screen.findByText('Campo obrigatório')).toBeVisible();
  await choose('Alergia', 'Outros');
  await type('Qual?', 'Formol');
  await press('salvar');
  expect(await screen.findByText('Outros - Formol')).toBeVisible();
  expect(sent()).toEqual({
    id: 'a1',
    atributo: 'alergia_contato',
    valor: 'outro',
    desc: 'Outros',
    descricaoOutro: 'Formol',
    reacaoAlergica: 'sim',
    condutaReacao: 'Levar ao pronto-socorro',
  });
});

it('begins a new allergy also for who has just pressed to change another one', async () => {
  await openList();
  const add = await screen.findByRole('button', { name: 'CADASTRAR' });
  await press('Editar Penicilina');
  await act(async () => fireEvent.press(add));
  await screen.findByText('salvar');
  expect(screen.queryByText('Penicilina')).toBeNull();
});

it('groups by category, and calls each allergy by its own name wherever it stands', async () => {
  const at = (id: string, atributo: string | null, valor: string) => ({ id, atributo, valor });
  backend.answer({
    method: 'GET',
    path: PERFIL,
    times: 2,
    body: {
      alergias: [
        at('1', 'alergia_contato', 'alergia_contato_latex'),
        at('2', 'alergia_alimentar', 'alergia_alimentar_leite'),
        at('3', 'alergia_contato', 'alergia_medicamentosa_dipirona'),
        at('4', 'alergia_contato', 'alergia_contato_tinta_de_cabelo'),
        at('5', 'alergia_de_anos_depois', 'alergia_de_anos_depois_gatos'),
        at('6', null, 'alergia_contato_niquel'),
      ],
    },
  });
  await openList();
  await screen.findByText('Leite');
  const texts = screen.getAllByText(
    /^(Alergia .*|Outras .*|Látex|Leite|Dipirona|Tinta .*|Gatos|Níquel)$/,
  );
  expect(texts.map(({ props }) => props.children)).toEqual([
    'Alergia de contato',
    'Látex',
    'Dipirona',
    'Tinta de cabelo',
    'Alergia alimentar',
    'Leite',
    'Outras alergias',
    'Gatos',
    'Níquel',
  ]);
});

it('says that loading failed, not that there is no allergy', async () => {
  backend.answer({ method: 'GET', path: PERFIL, status: 500, times: 2 });
  await openList();
  await screen.findByText('Problemas ao carregar');
  expect(screen.queryByText(NONE)).toBeNull();
  await press('Tentar novamente');
  expect(await screen.findByText('Penicilina')).toBeVisible();
});

it('does not say that there is none because there was none before', async () => {
  backend.answer({ method: 'GET', path: PERFIL, times: 2, body: { alergias: [] } });
  await openList();
  await screen.findByText(NONE);
  const release = holdAnswers(/atributos-perfil-saude$/);
  await back();
  await open('alergias');
  expect(screen.queryByText(NONE)).toBeNull();
  await release();
  expect(await screen.findByText('Penicilina')).toBeVisible();
});

it('opens an allergy as it is now, also while the list is being renewed', async () => {
  await openList();
  await screen.findByText('Penicilina');
  const release = holdAnswers(/atributos-perfil-saude$/);
  await change();
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await press('Editar Penicilina');
  expect(screen.queryByText('Categoria')).toBeNull();
  await release();
  expect(await screen.findByText('Dipirona')).toBeVisible();
});

it('tells what to do in a crisis also when it cannot be loaded, and when an allergy has gone', async () => {
  await openList();
  await screen.findByText('Penicilina');
  backend.answer({ method: 'GET', path: PERFIL, status: 500, times: 3 });
  await back();
  await open('alergias');
  await screen.findByText('Tentar novamente');
  await press('Editar Penicilina');
  expect(await screen.findByText('Levar ao pronto-socorro')).toBeVisible();
  expect(screen.queryByText('salvar')).toBeNull();
  backend.answer({ method: 'GET', path: PERFIL, body: { alergias: [] } });
  await press('Tentar novamente');
  expect(await screen.findByText('Esta alergia não está mais na sua lista')).toBeVisible();
});

it('keeps an allergy that could not be deleted, and says so when none is left', async () => {
  await openList();
  backend.answer({ method: 'DELETE', path: '/zelora/app/v3/alergias/a1', status: 500 });
  await remove();
  await isAt('Suporte');
  await back();
  await press('EXCLUIR');
  await waitFor(() => expect(screen.queryByText('Penicilina')).toBeNull());
  await press('Excluir Outros - Marimbondo');
  await press('EXCLUIR');
  expect(await screen.findByText(NONE)).toBeVisible();
});

it.each([
  ['adding', add, ['Penicilina', 'Outros - Marimbondo', 'Formiga']],
  ['adding one named by a blank', addUnnamed, ['Penicilina', 'Outros - Marimbondo', 'Outros']],
  ['changing', change, ['Dipirona', 'Outros - Marimbondo']],
  ['deleting', remove, ['Outros - Marimbondo']],
])('has done what it says when the answer to %s is lost', async (_, go, names) => {
  await openList();
  await screen.findByText('Penicilina');
  loseAnswer(/alergias/);
  await go();
  await waitFor(() => {
    const rows = screen.getAllByLabelText(/^Editar /);
    expect(rows.map(({ props }) => props.accessibilityLabel.slice(7))).toEqual(names);
  });
  expect(toasts()).toEqual(['Salvo com sucesso!']);
});

takesNulls('the allergies', {
  needs: ['alergias', 'atributo', 'valor'],
  async go() {
    await openList();
    await press('Editar Penicilina');
    await see('salvar');
  },
});
