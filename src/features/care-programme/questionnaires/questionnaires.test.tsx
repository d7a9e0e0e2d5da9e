import { getState } from '@/core/store';
import {
  act,
  back,
  backend,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const ROOT = '/zelora/app/v3/questionarios';

const refuse = (method: string, path: string, times = 1) =>
  backend.answer({ method, path, status: 500, times });
const replies = () => backend.log.filter(({ path }) => path.endsWith('/responder'));

async function answerHeart() {
  await press('Saúde do coração');
  await press('responder');
  await press('Boa');
  await press('PRÓXIMA');
  await type('Em poucas palavras', 'Dormir melhor');
  await press('ENVIAR');
}

it('shows what the answers have led to, though their receipt is lost, and lists it as answered', async () => {
  loseAnswer(/responder$/);
  await renderApp('Questionarios', { as: 'marina' });
  await answerHeart();
  await screen.findByText('Ótimo resultado');
  expect(replies().map(({ body }) => body)).toEqual([
    {
      idQuestionario: 303,
      idAplicacaoConteudoPessoa: 9303,
      respostas: [
        { idPergunta: 31, resposta: 42 },
        { idPergunta: 32, resposta: 'Dormir melhor' },
      ],
    },
  ]);

  await press('ir para os questionários');
  await isAt('Questionarios');
  await waitFor(() => expect(screen.queryByText('Saúde do coração')).toBeNull());
  await press('Respondido');
  await screen.findByText('Saúde do coração');
});

it('keeps the last question with its answer when the back end does not take them', async () => {
  refuse('POST', `${ROOT}/responder`);
  await renderApp('Questionarios', { as: 'marina' });
  await answerHeart();
  await isAt('Suporte');
  await back();
  expect(screen.queryByText(/resultado/i)).toBeNull();
  expect(await screen.findByDisplayValue('Dormir melhor')).toBeVisible();
  const arrive = holdAnswers(/responder$/);
  await press('ENVIAR');
  await back();
  expect(toasts()).toEqual([expect.stringMatching(/^O envio ainda não terminou/)]);
  await arrive();
  await screen.findByText('Ótimo resultado');
  expect(getState().gamificationToast).toEqual({ points: 20, visible: true });
  // Not to the page that asks for the answers.
  await back();
  await isAt('Questionarios');
});

it('opens each questionnaire as far as it may still be answered', async () => {
  await renderApp('Questionarios', { as: 'marina' });
  await press('Respondido');
  await press('Alimentação');
  await isAt('FeedbackQuestionario');
  await screen.findByText('Dormir melhor');
  await back();
  await press('Sono e descanso');
  await isAt('DetalhesQuestionario');
  await back();

  await press('Finalizado');
  await press('Vacinas em dia');
  expect(toasts()).toEqual(['Esse questionário não está mais disponível']);
  await press('Saúde bucal');
  await isAt('FeedbackQuestionario');
});

it('reads the orientation that the answers have led to, also at a second try', async () => {
  refuse('GET', '/zelora/app/v3/orientacoes-saude/402');
  await renderApp('Questionarios', { as: 'marina' });
  await press('Respondido');
  await press('Sono e descanso');
  await press('responder');
  await press('PRÓXIMA');
  await press('ENVIAR');
  await press('ver minha orientação');
  await isAt('Suporte');
  await back();
  await screen.findByText('Não foi possível encontrar esta orientação.');
  await press('Tentar novamente');
  await screen.findByText(/^Sente-se com as costas apoiadas/);
});

it('opens the questionnaire that a notification names, once the list has it', async () => {
  // What is due is only being sent as the list opens.
  backend.answer({ method: 'GET', path: ROOT, body: { list: [], totalPages: 0 } });
  await renderApp(undefined, { as: 'marina' });
  const data = { page: 'QUESTIONARIOS_PAGE', id: '8303', idNotificacao: '1' };
  await act(async () => void phone.emit('push.onOpened', data));
  await isAt('DetalhesQuestionario');
  await screen.findByText('Saúde do coração');
  await back();
  await isAt('Questionarios');
});

it('tells a failed list from an empty one', async () => {
  refuse('GET', ROOT, 2);
  refuse('GET', `${ROOT}/perfil-saude`, 3);
  await renderApp('Questionarios', { as: 'joao' });
  await isAt('Suporte');
  await back();
  await screen.findByText(/o questionário do seu perfil de saúde/);
  expect(screen.queryByText('Nenhum questionário encontrado')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Nenhum questionário encontrado');
});
