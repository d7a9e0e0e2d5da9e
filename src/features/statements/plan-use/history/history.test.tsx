import {
  act,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import {
  ANSWERS,
  answerQuestions,
  backFromSupport,
  badgeIs,
  CONFIRM,
  disown,
  HISTORY,
  MARINA,
  mayNotRate,
  QUESTIONS,
  RATING,
  sent,
  startRating,
} from '../testSteps';

const VISIT = 'Consulta em consultório';
const ACTIONS = /Avaliar atendimento|Reconhecer o uso|Não reconheço esse|Continuar/;

const openList = (options?: { home: boolean }) =>
  renderApp('NotificacaoUsoPlano', { as: 'marina', ...options });

async function open(use: string, options?: { home: boolean }) {
  await openList(options);
  await press(use);
  await isAt('DetalhesNotificacaoUsoPlano');
}

const listShows = async (use: string, tag: string) =>
  expect(await screen.findByRole('button', { name: use })).toHaveTextContent(new RegExp(tag));

describe('the list', () => {
  it('groups by day in the order that came, and counts for the menu', async () => {
    const body = ['03/03/2025', '05/03/2025', '03/03/2025'].map((data, index) => ({
      idEvento: index,
      data,
      desc: `Uso ${index}`,
      nome: 'RUI PRADO',
    }));
    backend.answer({ method: 'GET', path: HISTORY, body });
    await openList();

    const rows = await screen.findAllByText(/^Uso \d|2025$/);
    expect(rows.map(({ props }) => props.children)).toEqual([
      'Seg . 03 Mar 2025',
      'Uso 0',
      'Uso 2',
      'Qua . 05 Mar 2025',
      'Uso 1',
    ]);
    expect(screen.getAllByText('Para: Rui Prado')).toHaveLength(3);
    await badgeIs(2);
  });

  it('says that there is nothing only when the back end said so', async () => {
    backend.answer({ method: 'GET', path: HISTORY, status: 500 });
    await openList();
    await backFromSupport();
    await screen.findByText('Problemas ao carregar');
    expect(screen.queryByText('Não possui notificações')).toBeNull();

    backend.answer({ method: 'GET', path: HISTORY, body: [] });
    await press('Tentar novamente');
    await screen.findByText('Não possui notificações');
  });

  it('is loaded once, and anew for a push that comes while it is open', async () => {
    await renderApp(undefined, { as: 'marina' });
    await screen.findByText(/Olá/);
    const tap = (idNotificacao: string) =>
      act(
        async () =>
          void phone.emit('push.onOpened', { page: 'NotificacoesPlanoPage', idNotificacao }),
      );
    await tap('301');
    await press(VISIT);
    await press('Voltar');
    await isAt('NotificacaoUsoPlano');
    expect(sent(HISTORY)).toHaveLength(1);

    backend.answer({ method: 'GET', path: HISTORY, body: [{ idEvento: 7, desc: 'Novo uso' }] });
    await tap('302');
    await screen.findByText('Novo uso');
  });
});

describe('the detail', () => {
  it('disowns a use after asking, and the list and the menu hear of it', async () => {
    await open(VISIT, { home: true });
    await screen.findByText('Paulo Lima (Rua A 10)');
    await screen.findByText('22 - 10101012');
    await press('Não reconheço esse atendimento');
    await press('Cancelar');
    await waitFor(() => expect(screen.queryByText('Eu não reconheço')).toBeNull());
    expect(sent(CONFIRM)).toEqual([]);

    await disown();
    await screen.findByText('Não Reconhecido');
    expect(sent(CONFIRM)).toEqual([
      { autorizacao: 11, idEvento: 1, utilizado: false, beneficiario: MARINA.card },
    ]);
    expect(screen.queryByText(ACTIONS)).toBeNull();
    await badgeIs(1);
    await press('Voltar');
    await listShows(VISIT, 'Não Reconhecido');
  });

  it('waits, when opened again, for the answer that is on its way', async () => {
    await open(VISIT);
    const release = holdAnswers(/confirmar/);
    await disown();
    await press('Voltar');
    await press(VISIT);
    await isAt('DetalhesNotificacaoUsoPlano');
    expect(screen.queryByText(ACTIONS)).toBeNull();
    await release();
    await screen.findByText('Não Reconhecido');
    expect(screen.queryByText(ACTIONS)).toBeNull();
  });

  it('only recognises without the right to rate, one answer at a time', async () => {
    mayNotRate();
    await open(VISIT);
    await screen.findByText('Você reconhece essa utilização?');
    const release = holdAnswers(/confirmar/);
    await press('Reconhecer o uso');
    await press('Sim, eu reconheço');
    await screen.findByRole('button', { name: 'Reconhecer o uso', busy: true });
    expect(screen.getByLabelText('Não reconheço esse atendimento')).toBeDisabled();

    await release();
    await screen.findByText('Reconhecido');
    await isAt('DetalhesNotificacaoUsoPlano');
    expect(screen.queryByText(ACTIONS)).toBeNull();
  });

  it('stays as it was after a failure, and shows an answer that arrived unconfirmed', async () => {
    await open(VISIT, { home: true });
    backend.answer({ method: 'POST', path: CONFIRM, status: 500 });
    await startRating();
    await backFromSupport();
    await isAt('DetalhesNotificacaoUsoPlano');
    await screen.findByText('Pendente');

    loseAnswer(/confirmar/);
    await disown();
    await screen.findByText('Não Reconhecido');
    await badgeIs(1);
    expect([currentRoute().name, toasts()]).toEqual(['DetalhesNotificacaoUsoPlano', []]);
  });
});

describe('the rating', () => {
  it('follows the recognition, wants every answer, and leads back to a rated use', async () => {
    await open(VISIT, { home: true });
    await startRating();
    await press('Finalizar avaliação');
    expect(await screen.findAllByText('Campo obrigatório')).toHaveLength(2);
    expect(toasts()).toEqual(['Verifique os campos em destaque']);

    await answerQuestions();
    await press('Finalizar avaliação');
    await screen.findByText('Obrigado!');
    expect(sent(RATING)).toStrictEqual([{ respostas: ANSWERS, beneficiario: MARINA.card }]);
    await isAt('Avaliar');
    await press('Ok');
    await isAt('DetalhesNotificacaoUsoPlano');
    await screen.findByText('Avaliado');
    expect(screen.queryByText(ACTIONS)).toBeNull();
    await badgeIs(1);
    await press('Voltar');
    await listShows(VISIT, 'Avaliado');
  });

  it('is not offered without its questions, and opens at once for a recognised use', async () => {
    backend.answer({ method: 'GET', path: QUESTIONS, status: 500 });
    await open(VISIT);
    await startRating();
    await backFromSupport();
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Finalizar avaliação')).toBeNull();

    await press('Voltar');
    await press('Avaliar atendimento');
    await screen.findByText('1. Nota geral');
    expect(sent(CONFIRM)).toHaveLength(1);
  });

  it('reaches the detail of a member who did not wait for its answer', async () => {
    await open(VISIT);
    await startRating();
    await answerQuestions();
    const release = holdAnswers(/evento\/1$/);
    await press('Finalizar avaliação');
    await press('Voltar');
    await isAt('DetalhesNotificacaoUsoPlano');
    await release();
    await screen.findByText('Avaliado');
  });
});
