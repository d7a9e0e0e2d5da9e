/*
 * Runs the contacts stack against a simulated back end and checks what is shown, dialled and sent.
 * The tests open the list, go through the app by the helpers below as a member would, and then
 * look at the screen, the toasts or the last body sent. Several of them fail, hold back or lose an
 * answer, to pin down what the member sees between pressing a button and knowing the outcome.
 */
import {
  advance,
  back,
  backend,
  holdAnswers,
  holdChanges,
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
import { ContatosEmergenciaStack } from './ContatosEmergenciaStack';

const CONTATOS = '/zelora/app/v3/contatos-emergencia';

const openList = () =>
  renderApp(<ContatosEmergenciaStack />, { as: 'marina', routes: ['Suporte'] });
/**
 * The body of the latest PUT or POST. Reads that follow a save are skipped, as the renewed list
 * would otherwise be the last entry.
 */
const sent = () => backend.log.findLast(({ method }) => /PUT|POST/.test(method))?.body;

async function add(nome: string) {
  await press('Adicionar contato');
  await press('Manualmente');
  await type('Nome', nome);
  await type('Celular', '27977776666');
  await press('SALVAR');
}

/**
 * The first press opens the dialog with the phones, the second goes from there to the form.
 */
async function edit(nome: string) {
  await press(nome);
  await press(`Editar ${nome}`);
}

it('shows who is to be called, and dials the number as it is kept', async () => {
  await openList();
  // The initials are aria-hidden, so they are found only when hidden elements are included.
  expect(await screen.findByText('AM', { includeHiddenElements: true })).toBeTruthy();
  await press('Paulo Lima');
  for (const text of ['(27) 3333-5555', 'Telefone']) screen.getByText(text);
  await press('Ligar para (27) 98888-7777');
  expect(phone.calls('links.open')).toMatchObject([{ args: ['tel:27988887777', 'text'] }]);
});

it('stays with what was entered when it could not be saved, and adds the contact once', async () => {
  await openList();
  backend.answer({ method: 'POST', path: CONTATOS, status: 500 });
  await add('Rui Prado');
  // The failed save leads to "Suporte". After going back, SALVAR is pressed without typing again,
  // so the second attempt passes only if the form kept its values.
  await isAt('Suporte');
  await back();
  await press('SALVAR');
  await isAt('ContatosEmergenciaPerfil');
  expect(await screen.findAllByText('Rui Prado')).toHaveLength(1);
  expect(toasts()).toContain('Salvo com sucesso!');
  // The kinds left empty are sent too, as entries without a numero, because comNumeros writes one
  // entry for each kind in TIPOS_TELEFONE.
  expect(sent()).toEqual({
    nome: 'Rui Prado',
    foto: null,
    contatos: [
      { tipo: 'celular', numero: '27977776666' },
      { tipo: 'fixo' },
      { tipo: 'consultorio_outro' },
    ],
  });
});

it('changes what the form shows, and nothing else', async () => {
  // A kind that the form has no field for. It has to come back untouched and in its place.
  const shift = { tipo: 'plantao', numero: '08007770000' };
  // Of the same kind as the third phone below. The form shows and replaces the later of the two,
  // so this earlier one must survive the save.
  const first = { tipo: 'celular', numero: '27911112222' };
  const foto = 'https://example.com/paulo.png';
  backend.answer({
    method: 'GET',
    path: CONTATOS,
    body: {
      list: [
        {
          id: 'c2',
          nome: 'Paulo Lima',
          foto,
          contatos: [
            first,
            shift,
            { tipo: 'celular', numero: '(27) 9888-7777' },
            { tipo: 'consultorio_outro', numero: '0800 777 0000' },
          ],
        },
      ],
    },
  });
  await openList();
  await edit('Paulo Lima');
  expect(await screen.findByDisplayValue('(27) 9888-7777')).toBeVisible();
  expect(screen.getByDisplayValue('0800 777 0000')).toBeVisible();
  await type('Fixo', '2733334444');
  await press('SALVAR');
  await isAt('ContatosEmergenciaPerfil');
  // The contact had no fixo, so the new one is appended at the end, while the four others keep
  // their order and their way of writing.
  expect(sent()).toMatchObject({
    foto,
    contatos: [
      first,
      shift,
      { tipo: 'celular', numero: '(27) 9888-7777' },
      { tipo: 'consultorio_outro', numero: '0800 777 0000' },
      { tipo: 'fixo', numero: '2733334444' },
    ],
  });
});

it('never puts an old number back: a contact that is being renewed waits', async () => {
  await openList();
  await edit('Paulo Lima');
  await type('Celular', '27900001111');
  // Holds back the list that is read again after the save, so the form is reopened while just the
  // old number is at hand. The field has to be absent until the release, not filled with that old
  // number.
  const release = holdAnswers(/contatos-emergencia$/);
  await press('SALVAR');
  await isAt('ContatosEmergenciaPerfil');
  await edit('Paulo Lima');
  await isAt('ContatosEmergenciaForm');
  await advance(1000);
  expect(screen.queryByLabelText('Celular')).toBeNull();
  await release();
  expect(await screen.findByDisplayValue('(27) 9 0000-1111')).toBeVisible();
});

it('stays until it is known whether a contact was saved', async () => {
  await openList();
  await edit('Paulo Lima');
  await type('Celular', '27900001111');
  // Leaves the change itself unanswered. Going back must then keep the form open, and the release
  // lets it close by itself.
  const release = holdChanges(/contatos-emergencia/);
  await press('SALVAR');
  await back();
  expect(screen.getByDisplayValue('(27) 9 0000-1111')).toBeVisible();
  await release();
  await isAt('ContatosEmergenciaPerfil');
});

async function remove() {
  await edit('Ana Maria Souza');
  // Goes with the contact, without a question.
  await type('Nome', 'Ana');
  await press('REMOVER');
  await press('Sim');
}

async function rename() {
  await edit('Ana Maria Souza');
  await type('Nome', 'Ana Souza');
  await press('SALVAR');
}

// Each row gives a title, a change and the names expected afterwards. Together they cover the
// three answers to a loss in the services: looking for the new contact, sending again, and looking
// whether the id has gone.
it.each([
  ['adding', () => add('Rui Prado'), ['Ana Maria Souza', 'Paulo Lima', 'Rui Prado']],
  ['changing', rename, ['Ana Souza', 'Paulo Lima']],
  ['removing', remove, ['Paulo Lima']],
])('has done what it says when the answer to %s is lost', async (_, change, names) => {
  await openList();
  await screen.findByText('Paulo Lima');
  loseAnswer(/contatos-emergencia/);
  await change();
  await isAt('ContatosEmergenciaPerfil');
  await waitFor(() =>
    expect(screen.getAllByText(/^(Ana|Paulo|Rui) /).map((text) => text.props.children)).toEqual(
      names,
    ),
  );
  expect(toasts()).not.toContain(expect.stringContaining('Não'));
});

takesNulls('the contacts', {
  needs: ['list', 'nome'],
  // Walks from the list through the dialog to the form, so that all three are drawn.
  async go() {
    await openList();
    await see('Paulo Lima');
    await edit('Paulo Lima');
    await see('REMOVER');
  },
});
