/*
 * Drives the health profile through the rendered app against a fake back end, from the list of
 * sections into their forms and back. A test may first set what the back end answers, then presses
 * and types as a member would, and checks the screen, the toasts or the last body that was sent.
 * Several tests hold, lose or fail an answer at a chosen moment, so the order of their steps is
 * what they test.
 */
import {
  back,
  backend,
  choose,
  holdAnswers,
  holdChanges,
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

const PERFIL = '/zelora/app/v3/atributos-perfil-saude';
const SAVED = 'Salvo com sucesso!';

const openSections = (as = 'marina') => renderApp('AtributosPerfilSaude', { as });
/**
 * The body of the latest POST, or undefined before there is one. After a second save it is still
 * the first body until the new request is logged, so that check has to wait.
 */
const sent = () => backend.log.findLast(({ method }) => method === 'POST')?.body;
const answer = (body: object) => backend.answer({ method: 'GET', path: PERFIL, body });

it('lists the sections in the order they come, each with how much is answered', async () => {
  // The order is unlike that of the type, to show that the answer's own order counts. The overall
  // porcentagem is no section and gets no title.
  answer({
    usoMedicinal: { porcentagem: 100 },
    porcentagem: 30,
    historicoExames: { porcentagem: 8 },
    alergias: [],
    habitosVida: {},
  });
  await openSections();
  await screen.findByText('Exames');
  const titles = screen.getAllByText(/^(Medicações em uso|Exames|Alergias|Condições .*)$/);
  expect(titles.map(({ props }) => props.children)).toEqual([
    'Medicações em uso',
    'Exames',
    'Alergias',
    'Condições e hábitos de vida',
  ]);
  // There are four titles but three states, as allergies carry no share. In order, 100 reads as
  // answered, 8 as answered in part, and an empty section as not answered.
  const states = screen.getAllByLabelText(/^(Não r|R)espondida/);
  expect(states.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Respondida',
    'Respondida em parte',
    'Não respondida',
  ]);
});

it('sends a section whole, as often as it is saved', async () => {
  // The code for diabetes is none that the form offers. It must still go back as it came, because
  // the back end forgets whatever a saved section leaves out.
  const answers = {
    cancer: 'doenca_cancer_voce',
    cancerTempoAlta: 'cancer_tempo_alta_mais_cinco_anos',
    diabetes: 'a_code_of_later_years',
    doencasRarasSindromes: ['Gaucher'],
    porcentagem: 17,
  };
  answer({ historicoDoencas: answers });
  await openSections();
  await press('Histórico de doenças');
  await screen.findByText('Tempo de alta do câncer');
  await choose('Câncer', 'Ninguém');
  expect(screen.queryByText('Tempo de alta do câncer')).toBeNull();
  // Nobody has pressed the plus beside it.
  await type('Doenças raras/síndromes', 'Fabry');
  await press('salvar');
  await waitFor(() => expect(toasts()).toContain(SAVED));
  const now = {
    ...answers,
    cancer: 'doenca_cancer_ninguem',
    doencasRarasSindromes: ['Gaucher', 'Fabry'],
  };
  // The time since the cancer is still expected, though choosing "Ninguém" has hidden its
  // question: hiding a question doesn't drop its answer.
  expect(sent()).toEqual(now);

  // "Fabry" was sent from the text field while it was still being typed. Adding it now must not
  // make it count twice, so once Gaucher is removed it stands alone.
  await press('Adicionar');
  await press('Remover Gaucher');
  await press('salvar');
  const porcentagem = expect.any(Number);
  await waitFor(() =>
    expect(sent()).toEqual({ ...now, doencasRarasSindromes: ['Fabry'], porcentagem }),
  );
});

// The last value is how often the question on pregnancy must be found.
it.each([
  ['women', 'marina', 1],
  ['men', 'caio', 0],
])('asks %s their own questions', async (_, name, count) => {
  // Waiting for a question that both are asked proves that the form is there. Without it, the
  // count of 0 for men would also hold on a page that is still empty.
  await openSections(name);
  await press('Condições e hábitos de vida');
  await screen.findByText('É fumante?');
  expect(screen.queryAllByText('É gestante?')).toHaveLength(count);
});

it('asks before answers are lost, and not once they are saved', async () => {
  await openSections();
  await press('Medicações em uso');
  await choose('Qual a quantidade de uso de medicamentos diária?', 'Mais de 10');
  // Going back with a changed answer brings up the question, and "Cancelar" stays in the form,
  // where saving is still possible. After the save, the same step back leaves at once.
  await back();
  await press('Cancelar');
  await press('salvar');
  await waitFor(() => expect(toasts()).toContain(SAVED));
  await back();
  await isAt('AtributosPerfilSaude');
});

it('never sends old answers over new ones: a section that is being loaded waits', async () => {
  await openSections();
  await press('Exames');
  await choose('Tipo sanguíneo', 'AB-');
  await press('salvar');
  await waitFor(() => expect(toasts()).toContain(SAVED));
  // The pattern ends with the path of the whole profile, so it holds the loading of all sections
  // and not the saving of one.
  const release = holdAnswers(/atributos-perfil-saude$/);
  await back();
  await press('Exames');
  // While the load is held, neither the new blood type nor the one from before the change may be
  // shown, as a form filled with the old one could be saved over the new.
  expect(screen.queryByText('AB-')).toBeNull();
  expect(screen.queryByText('O+')).toBeNull();
  await release();
  expect(await screen.findByText('AB-')).toBeVisible();
});

it('stays until it is known whether the answers were saved', async () => {
  await openSections();
  await press('Exames');
  await choose('Tipo sanguíneo', 'AB-');
  // Here it is the save that is held. Going back in the meantime must leave the member in the
  // form, since the outcome is still open.
  const release = holdChanges(/exames$/);
  await press('salvar');
  await back();
  await isAt('historicoExames');
  await release();
  await waitFor(() => expect(toasts()).toContain(SAVED));
  await back();
  await isAt('AtributosPerfilSaude');
});

it('can be read as this phone last saw it, and not be sent back, when it cannot be loaded', async () => {
  // The first visit loads the sections, so that the phone has something to show when the next
  // loads fail.
  await openSections();
  await screen.findByText('Exames');
  await back();
  backend.answer({ method: 'GET', path: PERFIL, status: 500, times: 2 });
  await open('AtributosPerfilSaude');
  await screen.findByText('Tentar novamente');
  await press('Exames');
  expect(await screen.findByText('O+')).toBeVisible();
  // Old answers may be read but not saved: a section is sent whole and would overwrite what has
  // changed since. The button returns once a load succeeds.
  expect(screen.queryByText('salvar')).toBeNull();
  await press('Tentar novamente');
  expect(await screen.findByText('salvar')).toBeVisible();
});

it('says that a section is saved when only the answer is lost', async () => {
  await openSections();
  await press('Exames');
  await choose('Tipo sanguíneo', 'AB-');
  loseAnswer(/exames$/);
  await press('salvar');
  // The whole list of toasts is compared, so a message of failure beside the one of success would
  // fail the test.
  await waitFor(() => expect(toasts()).toEqual([SAVED]));
});

takesNulls('the health profile', {
  needs: ['historicoDoencas', 'alergias'],
  async go() {
    await openSections();
    await press('Histórico de doenças');
    await see('salvar');
  },
});
