import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Routes } from '@/core/navigation';
import {
  advance,
  back,
  backend,
  currentRoute,
  holdChanges,
  isAt,
  open,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { MinhaSaude } from './MinhaSaude';
import { WidgetPerfilSaudeQuestionario } from './WidgetPerfilSaudeQuestionario';

const MARINA = 501;
const ALERTS = '/zelora/app/v3/home/alertas';
const BADGES = '/zelora/app/v3/notificacoes/badges';

const routes = [
  'Questionarios',
  'Orientacoes',
  'ProgramasSaude',
  'ChatMonitoramento',
] as (keyof Routes)[];
const show = () => renderApp(<MinhaSaude />, { as: 'marina', routes });
const alerts = (body: object, times = 1) =>
  backend.answer({ method: 'GET', path: ALERTS, body, times });

const heart = { id: 1, idAplicacaoPessoa: 2, nome: 'Saúde do coração' };

it('offers what the member may use, with what is new there', async () => {
  const authorities = [
    F.ZL_PAGE_QUESTIONARIOS,
    F.ZL_PAGE_ORIENTACOES_SAUDE,
    F.ZL_PAGE_CHAT_SINGULAR,
  ];
  backend.change(MARINA, { authorities });
  backend.answer({
    method: 'GET',
    path: BADGES,
    body: { questionarios: 3, orientacoes: 0, chat: 12 },
  });
  await show();
  await screen.findByLabelText('Questionários, 3');
  expect(screen.getByText('9+')).toBeVisible();
  expect(screen.queryByText('Linha de Cuidado')).toBeNull();
  await press('Orientação');
  await isAt('Orientacoes');
  expect(backend.log.filter(({ path }) => path === ALERTS)).toEqual([]);
});

it('shows the questionnaires that wait, and asks again on the way back', async () => {
  // What failed or brought no news is asked for again as well.
  alerts({});
  backend.answer({ method: 'GET', path: BADGES, status: 500 });
  alerts({ questionarios: { outrosQuestionariosPendentes: [heart] } });
  alerts({});
  alerts({ questionarios: { outrosQuestionariosPendentes: [] } });
  await show();
  await press('Orientação');
  await back();
  await screen.findByLabelText(/^Questionários, /);
  await press('Questionários pendentes');
  await press('Saúde do coração');
  expect(currentRoute().params).toEqual({ screen: 'DetalhesQuestionario', params: heart });
  // The first answer brings no news, the second says that none waits.
  await back();
  await screen.findByText('Questionários pendentes');
  await press('Orientação');
  await back();
  await waitFor(() => expect(screen.queryByText('Questionários pendentes')).toBeNull());
  expect(toasts()).toEqual([]);
});

it('counts an orientation as read though the back end hears of it late', async () => {
  await renderApp(undefined, { as: 'marina' });
  await screen.findByLabelText('Orientação, 2');
  const release = holdChanges(/lido$/);
  await press('Orientação, 2');
  await press(/^Caminhe mais/);
  await back();
  await back();
  await release();
  await screen.findByLabelText('Orientação, 1');
});

it('leads to the one invitation, and to the choice among several terms', async () => {
  const invitation = { id: 1, idProgramaSaude: 21, situacaoConvite: 'ENVIADO' };
  const term = { idProgramaSaude: 22, situacaoConvite: 'ACEITO', situacaoTermo: 'ENVIADO' };
  const convites = [invitation, { ...term, id: 2 }, { ...term, id: 3 }];
  alerts({ convites }, 3);
  await show();
  await screen.findByText('01');
  await screen.findByText('02');
  const shown = () => (currentRoute().params as { params: object }).params;
  await press('convites pendentes');
  expect(shown()).toEqual({ action: { type: 'CONVITE', value: invitation } });
  await back();
  await press('termo de aceite pendente');
  expect(shown()).toEqual({ action: { type: 'TERMO', value: 'MODAL' } });
});

it('invites to the health profile until it is answered', async () => {
  await renderApp(<WidgetPerfilSaudeQuestionario />, { as: 'marina', routes });
  const path = '/zelora/app/v3/questionarios/perfil-saude';
  backend.answer({ method: 'GET', path, status: 204 });
  await press('Meu perfil de saúde');
  expect(currentRoute().params).toMatchObject({ params: { tipoQuestionario: 'PERFIL_SAUDE' } });
  await back();
  await waitFor(() => expect(screen.queryByText('Meu perfil de saúde')).toBeNull());
});

it('goes on from the end of a questionnaire, whatever still waits on the home', async () => {
  await renderApp(undefined, { as: 'joao' });
  await screen.findByText('Vizar ezave');
  await open('Orientacoes');
  await open('Home', { enterQuestionario: 1 });
  await advance(500);
  await isAt('Questionarios');
  await back();
  await advance(1000);
  await isAt('Home');
});
