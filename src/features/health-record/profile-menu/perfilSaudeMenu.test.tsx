import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import {
  back,
  backend,
  currentRoute,
  isAt,
  open,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  waitFor,
} from '@/testing';

const MARINA = 501;
const TIMELINE = '/zelora/app/v3/timeline';
const QUESTIONNAIRE = '/zelora/app/v3/questionarios/perfil-saude';

const show = (params?: object) => renderApp('PerfilSaudeMenu', { as: 'marina', params });
const measures = (...values: (number | undefined)[]) => {
  for (const valor of values) {
    const list = valor === undefined ? [] : [{ id: 1, atributo: 'peso', valor }];
    backend.answer({ method: 'GET', path: TIMELINE, body: { list } });
  }
};

it('reckons the body-mass index, and forgets it with the last weight', async () => {
  measures(175, 80, 90, undefined);
  await show();
  expect(await screen.findByText('26.12')).toBeVisible();
  await press('Composição corporal');
  expect(screen.getByText('-')).toBeVisible();

  await back();
  measures(175, undefined, 90, undefined);
  await open('PerfilSaudeMenu');
  expect(await screen.findByText('Sem IMC definido')).toBeVisible();
});

it('changes no measure unless all have come', async () => {
  measures(175, 80, 90, 100);
  await show();
  await screen.findByText('26.12');
  await back();
  measures(175, 60);
  backend.answer({ method: 'GET', path: TIMELINE, status: 500 });
  await open('PerfilSaudeMenu');
  await screen.findByText('Tentar novamente');
  expect(screen.getByText('26.12')).toBeVisible();
});

it('leads on to the questionnaire from a notification, once', async () => {
  await show({ notification: { id: 7 } });
  await isAt('DetalhesQuestionario');
  await back();
  await press('Questionário de perfil de saúde');
  expect(currentRoute().params).toMatchObject({ tipoQuestionario: 'PERFIL_SAUDE' });
});

it('offers the questionnaire again where it could not be loaded', async () => {
  backend.answer({ method: 'GET', path: QUESTIONNAIRE, status: 500 });
  await show();
  await screen.findByText(/carregar o questionário de perfil de saúde/);
  await press('Tentar novamente');
  expect(await screen.findByText('Questionário de perfil de saúde')).toBeVisible();
});

it('asks only for what the member has a right to', async () => {
  backend.change(MARINA, { authorities: [F.ZL_PAGE_PERFIL_SAUDE] });
  await show({ notification: { id: 7 } });
  await screen.findByText('Exames');
  expect(screen.queryByText('Composição corporal')).toBeNull();
  await waitFor(() => expect(backend.log.at(-1)?.path).toMatch(/atributos-perfil-saude$/));
  const paths = backend.log.map(({ path }) => path);
  expect(paths).not.toContain(QUESTIONNAIRE);
  expect(paths).not.toContain(TIMELINE);
});

takesNulls('the page of the health profile', {
  needs: ['list', 'questionarioPerfilSaude'],
  async go() {
    await show();
    await see('Composição corporal');
    await see('Exames');
  },
});
