import { getState } from '@/core/store';
import {
  advance,
  back,
  backend,
  holdAnswers,
  isAt,
  open,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';

const GAME = '/zelora/app/v1/gamificacao';

const SCORE = /^Esses são seus pontos de vitalidade atuais/;
const RECORD = /^E esse é o seu recorde/;
const LEAGUE = /^Essa é sua liga, atualmente você está na liga AMETISTA\./;
const AFTER_THESE = [
  /^Existem 3 ligas/,
  /^Esses são os emblemas/,
  /^Você pode acompanhar tudo isso/,
  /^Na tela de histórico/,
];
const RANKING = /^Na tela de Ranking/;

const isOver = () =>
  waitFor(() => expect(screen.queryByText('Fechar tutorial')).not.toBeOnTheScreen());

const emblems = () => backend.log.filter(({ path }) => path.endsWith('emblema/explorativo'));

it('leads through the game once, with one emblem at its end', async () => {
  await renderApp('Gamificacao', { as: 'marina' });
  await screen.findByText(SCORE);
  expect(screen.queryByText('Voltar')).toBeNull();

  // The second half of a double tap is not meant for the next step.
  await press('Próximo');
  await press('Próximo');
  await screen.findByText(RECORD);
  await press('Voltar');
  await screen.findByText(SCORE);
  await press('Próximo');
  for (const text of [RECORD, LEAGUE, ...AFTER_THESE]) {
    await screen.findByText(text);
    await press('Próximo');
  }
  await screen.findByText(RANKING);

  backend.answer({ method: 'POST', path: `${GAME}/emblema/explorativo`, status: 500 });
  await press('Finalizar');
  expect(screen.queryByText(RANKING)).toBeNull();
  await waitFor(() => expect(emblems()).toHaveLength(1));

  await back();
  await open('Gamificacao');
  await screen.findByText('Prateleira de emblemas');
  await advance(1000);
  expect(screen.queryByText('Fechar tutorial')).toBeNull();
  expect(emblems()).toHaveLength(1);
});

it('goes on where it was closed, for whoever leaves by the button of the screen', async () => {
  await renderApp('Gamificacao', { as: 'marina' });
  await screen.findByText(SCORE);
  await press('Próximo');
  await screen.findByText(RECORD);
  await press('Fechar tutorial');
  await isOver();

  await back();
  await open('Gamificacao');
  await screen.findByText('Prateleira de emblemas');
  await advance(1000);
  expect(screen.queryByText(RECORD)).toBeNull();

  await press('Voltar');
  await isAt('Home');
  await advance(1000);
  await open('Gamificacao');
  await screen.findByText(RECORD);
});

it('begins once the progress is there', async () => {
  const arrive = holdAnswers(/progresso/);
  await renderApp('Gamificacao', { as: 'marina' });
  await screen.findByText('Prateleira de emblemas');
  await advance(1000);
  expect(screen.queryByText(SCORE)).toBeNull();
  await arrive();
  await screen.findByText(SCORE);
});

it('does not begin where the progress failed to come', async () => {
  backend.answer({ method: 'GET', path: `${GAME}/progresso`, status: 500, times: 2 });
  await renderApp('Gamificacao', { as: 'marina' });
  await waitFor(() => expect(getState().gamificacao.isTourCanceled).toBe(true));
  await advance(1000);
  await press('Tentar novamente');
  await press('Tentar novamente');
  await screen.findByText('Mari');
  await advance(1000);
  expect(screen.queryByText('Próximo')).toBeNull();
});
