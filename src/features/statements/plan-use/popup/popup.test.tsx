import { openFromAnywhere } from '@/core/navigation';
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  back,
  backend,
  fireEvent,
  isAt,
  loseAnswer,
  press,
  pressBeside,
  renderApp,
  screen,
  stopTime,
  toasts,
  type,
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

const TITLE = 'Avalie o atendimento';
const BLOOD = 'Hemograma com contagem de plaquetas';

async function openHome() {
  const { authorities = [] } = backend.world.member(MARINA.id) ?? {};
  backend.change(MARINA.id, { authorities: [...authorities, 'ben_notificacoes_plano_home'] });
  backend.answer({
    method: 'GET',
    path: '/singular/app/v1/campanhas-institucionais/beneficiario/abertura',
    status: 204,
  });
  await renderApp(undefined, { as: 'marina' });
  await screen.findByText(TITLE);
}

const hasGone = () =>
  waitFor(() => expect(screen.queryByText(TITLE, { includeHiddenElements: true })).toBeNull());

/** Only once the pop-up has gone is anything of it lost. */
async function pastSupport() {
  await hasGone();
  await backFromSupport();
  await screen.findByText(TITLE);
}

it('goes from card to card by their answers alone, and ends without a pause', async () => {
  await openHome();
  await back();
  await pressBeside();

  await startRating();
  await answerQuestions();
  await press('Enviar avaliação');
  await screen.findByText('Obrigado!');
  expect(screen.queryByText(BLOOD)).toBeNull();
  await badgeIs(1);
  await press('Ok');
  await screen.findByText(BLOOD);

  // Neither the place nor the thanks come anew after another screen.
  await act(async () => openFromAnywhere('Suporte', undefined));
  await pastSupport();
  await screen.findByLabelText('Atendimento 2 de 2');
  expect(screen.queryByText('Obrigado!', { includeHiddenElements: true })).toBeNull();

  await disown();
  await hasGone();
  await badgeIs(0);
  expect(sent(CONFIRM)).toMatchObject([
    { idEvento: 1, utilizado: true },
    { idEvento: 2, utilizado: false },
  ]);
  expect(await storage.get('IGNORE_MODAL_ben_notificacoes_plano_home')).toBeFalsy();
});

it('takes no taps for a question, a rating or a card that has just come, until the finger rests', async () => {
  const shields = () => screen.queryAllByTestId('shield');
  async function isShielded() {
    for (let taps = 0; taps < 3; taps++) {
      const [first] = await screen.findAllByTestId('shield');
      fireEvent(first as NonNullable<typeof first>, 'touchStart');
      await advance(150);
    }
    expect(shields()).not.toEqual([]);
    // What lies beside a dialog takes none for still longer.
    await advance(1000);
    expect(shields()).toEqual([]);
  }

  await openHome();
  await stopTime();
  await press('Avaliar atendimento');
  await isShielded();
  await press('Sim, eu reconheço');
  await advance(20);
  await screen.findByText('Pular');
  await isShielded();
  await press('Pular');
  await isShielded();
});

it("leaves no complaint of a skipped rating over the next card's buttons", async () => {
  await openHome();
  await startRating();
  await press('Enviar avaliação');
  expect(toasts()).toEqual(['Verifique os campos em destaque']);
  await press('Pular');
  await advance(400);
  expect(toasts()).toEqual([]);
});

const SEND = 'Enviar avaliação';
const send = async () => {
  backend.answer({ method: 'POST', path: RATING, body: { idEvento: 1, avaliado: true } });
  await press(SEND);
  await press('Ok');
};

it.each([
  ['was skipped', () => press('Pular')],
  ['was sent', send],
  [
    'was sent after a failure',
    async () => {
      backend.answer({ method: 'POST', path: RATING, status: 500 });
      await press(SEND);
      await pastSupport();
      await screen.findByDisplayValue('Demorou');
      await send();
    },
  ],
  [
    'was skipped after a failure',
    async () => {
      backend.answer({ method: 'POST', path: RATING, status: 500 });
      await press(SEND);
      await pastSupport();
      await press('Pular');
    },
  ],
])('leaves nothing of a rating that %s in the form of the next', async (_, goOn) => {
  const uses = [1, 2].map((idEvento) => ({
    ...{ idEvento, desc: `Consulta ${idEvento}`, situacao: 1, avaliar: true },
    ...{ autorizacao: 10 + idEvento, numero: MARINA.card },
  }));
  backend.answer({ method: 'GET', path: `${HISTORY}/home`, body: uses });
  backend.answer({ method: 'GET', path: HISTORY, body: uses, times: 9 });
  // Both are asked for the same.
  backend.answer({ method: 'GET', path: QUESTIONS, body: [] });
  await openHome();
  await press('Avaliar atendimento');
  await type('Deixe seu comentário', 'Demorou');
  await goOn();
  // The first card slides away before it goes.
  await waitFor(() => expect(screen.queryByText('Pular')).toBeNull());
  await press('Avaliar atendimento');
  expect(await screen.findByLabelText('Deixe seu comentário')).toHaveDisplayValue('');
});

it('leaves out the uses that this member could not answer', async () => {
  mayNotRate();
  const body = [
    { idEvento: 1, desc: 'Só avaliar', situacao: 1, avaliar: true },
    { idEvento: 2, desc: 'Já negado', situacao: 2, confirmar: true },
    { idEvento: 3, desc: 'Em aberto', situacao: 0, confirmar: true },
  ];
  backend.answer({ method: 'GET', path: `${HISTORY}/home`, body });
  await openHome();
  await screen.findByText('Em aberto');
  expect(screen.queryByLabelText(/^Atendimento \d/)).toBeNull();
});

it.each([
  ['disowning', disown],
  ['recognition', startRating],
])('keeps the card after a failed %s', async (_, answer) => {
  await openHome();
  backend.answer({ method: 'POST', path: CONFIRM, status: 500 });
  await answer();
  await pastSupport();
  await screen.findByText('Consulta em consultório');
  await disown();
  await screen.findByText(BLOOD);
});

it('goes on after an answer that arrived unconfirmed', async () => {
  await openHome();
  loseAnswer(/confirmar/);
  await disown();
  await screen.findByText(BLOOD);
  expect(sent(CONFIRM)).toHaveLength(1);
});

it('shows what was answered elsewhere meanwhile, and a way on from there', async () => {
  await openHome();
  await act(async () => openFromAnywhere('NotificacaoUsoPlano', undefined));
  await hasGone();
  await press(/^Consulta em consultório/);
  await disown();
  await screen.findByText('Não Reconhecido');
  for (const screenName of ['DetalhesNotificacaoUsoPlano', 'NotificacaoUsoPlano']) {
    await isAt(screenName);
    await press('Voltar');
  }
  await screen.findByText(TITLE);
  await press('Continuar');
  await screen.findByText(BLOOD);
});

it('waits for the member after questions that failed, and lets them skip', async () => {
  backend.answer({ method: 'GET', path: QUESTIONS, status: 500 });
  await openHome();
  await startRating();
  await pastSupport();
  await screen.findByText(/^Não foi possível carregar as perguntas/);
  expect(screen.queryByText('Enviar avaliação')).toBeNull();
  expect(sent(QUESTIONS)).toHaveLength(1);

  await press('Tentar novamente');
  await screen.findByText('1. Nota geral');
  await press('Pular');
  await screen.findByText(BLOOD);
  expect(sent(RATING)).toEqual([]);
});

it('keeps the answers of a rating that failed, and thanks for one that arrived unconfirmed', async () => {
  await openHome();
  await startRating();
  await answerQuestions();
  await type('Deixe seu comentário', 'Demorou');
  backend.answer({ method: 'POST', path: RATING, status: 500 });
  await press('Enviar avaliação');
  await pastSupport();
  await screen.findByDisplayValue('Demorou');
  expect(screen.getByLabelText('9 estrelas')).toBeChecked();

  loseAnswer(/evento\/1$/);
  await press('Enviar avaliação');
  await screen.findByText('Obrigado!');
  const body = { respostas: ANSWERS, comentario: 'Demorou', beneficiario: MARINA.card };
  expect(sent(RATING)).toEqual([body, body]);
});
