import type { ComponentProps } from 'react';
import { clock } from '@/platform/clock';
import {
  backend,
  isAt,
  loseAnswer,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { Ranking } from './ranking/Ranking';

const GAME = '/zelora/app/v1/gamificacao';

const PROGRESS = {
  apelido: 'Mari',
  dataInicio: '2025-01-10T12:00:00Z',
  pontuacaoAtual: 12000,
  pontuacaoRecord: 5,
  liga: 'AMETISTA',
  posicaoLiga: 12,
  emblemas: [
    { id: 1, nome: 'Explorador', nivel: 'SIMPLES', obtido: false },
    {
      id: 2,
      nome: 'Constante',
      nivel: 'MEDIA',
      obtido: true,
      dataObtencao: Date.UTC(2025, 1, 1, 12),
    },
    { id: 3, nome: 'Dedicada', nivel: 'RARA', obtido: true, dataObtencao: '2025-03-01T12:00:00Z' },
  ],
};

const answerProgress = (body: object) =>
  backend.answer({ method: 'GET', path: `${GAME}/progresso`, body });

async function openGame() {
  await renderApp('Gamificacao', { as: 'marina' });
  await press('Fechar tutorial');
}

const won = () => screen.getAllByText(/^Conquistou o emblema/).map(({ props }) => props.children);

it('shows how the member is doing, and what they have won, the latest first', async () => {
  answerProgress(PROGRESS);
  await openGame();
  for (const text of ['Mari', 'Ma', 'Entrada em:\n10/01/2025', '12000', '5', '#12']) {
    expect(await screen.findByText(text)).toBeVisible();
  }
  expect(screen.getByLabelText('Ametista')).toBeVisible();
  expect(screen.getAllByRole('header', { name: /^Emblemas / })).toHaveLength(3);
  expect(screen.getByLabelText('Explorador, ainda não conquistado')).toBeVisible();
  expect(screen.getByLabelText('Dedicada, conquistado')).toBeVisible();

  await press('Histórico');
  await screen.findByText('Últimas conquistas');
  expect(won()).toEqual(['Conquistou o emblema "Dedicada"', 'Conquistou o emblema "Constante"']);
});

it('explains the rules', async () => {
  answerProgress(PROGRESS);
  await openGame();
  await press('Ajuda');
  await screen.findByText('Sobre as Ligas');
  await press('Fechar');
  await waitFor(() => expect(screen.queryByText('Sobre as Ligas')).toBeNull());
});

describe('the choice of a face', () => {
  const sent = () => backend.log.filter(({ method }) => method === 'PUT').map(({ body }) => body);

  async function choose(name: string) {
    await press(name);
    await screen.findByText('Seleção de emoji');
  }

  it('is sent once confirmed, and a refused one can be sent again', async () => {
    const body = { errorCode: 'ZEL-1', errorMessage: 'Personagem não disponível.' };
    backend.answer({ method: 'PUT', path: `${GAME}/avatar/atualizar`, status: 422, body });
    await openGame();
    await press('Escolher personagem');
    await choose('Personagem 2');
    await press('Cancelar');
    await choose('Personagem 3');
    await press('Confirmar');
    await waitFor(() => expect(toasts()).toEqual(['Personagem não disponível.']));
    await press('Confirmar');
    await isAt('Gamificacao');
    expect(sent()).toEqual([{ idGameAvatar: 3 }, { idGameAvatar: 3 }]);
  });

  it('holds where its answer was lost', async () => {
    await openGame();
    await press('Escolher personagem');
    loseAnswer(/avatar\/atualizar$/);
    await choose('Personagem 3');
    await press('Confirmar');
    await isAt('Gamificacao');
    expect(toasts()).toEqual([]);
  });
});

const HOUR = 3_600_000;

describe('a season', () => {
  const season = (props: ComponentProps<typeof Ranking>) =>
    renderApp(<Ranking {...props} />, { as: 'marina' });
  const endsIn = (hours: number) => new Date(clock.now() + hours * HOUR).toISOString();

  it.each([
    ['3 DIAS RESTANTES', 3 * 24 + 5, 'Temporada'],
    ['1 DIA RESTANTE', 47, 'Temporada'],
    ['1 DIA RESTANTE', 5, 'Temporada'],
    ['FINALIZADA', -1, 'Prêmios da Temporada'],
  ])('says %s when it ends in %i hours', async (badge, hours, title) => {
    const awards = { dataFimTemporada: endsIn(hours), top3Premios: [] };
    await season({ currentSeasonRanking: {}, currentSeasonAwards: awards });
    expect(await screen.findByText(badge)).toBeVisible();
    expect(screen.getByText(title)).toBeVisible();
  });

  it('numbers who stands behind the podium, and says where there is no ranking', async () => {
    const players = ['Leo', 'Bia', 'Ana', 'Mari', null].map((apelido) => ({ apelido }));
    await season({ currentSeasonRanking: { list: players } });
    for (const text of ['Leo', 'Bia', 'Ana', 'Mari', '4', '5', 'FINALIZADA'])
      expect(await screen.findByText(text)).toBeVisible();
    expect(screen.getByLabelText('1º lugar, Leo, Pontos: 0')).toBeVisible();
    await press('Temporada anterior');
    expect(await screen.findByText('Ranking Indisponível')).toBeVisible();
  });
});

takesNulls('the game', {
  needs: ['emblemas', 'list', 'nivel', 'obtido'],
  async go() {
    await openGame();
    await see('Prateleira de emblemas');
    await press('Histórico');
    await see('Últimas conquistas');
    await press('Ranking');
    await see('Temporada atual');
    await press('Meu progresso');
    await press('Escolher personagem');
    await see('Qual faceta melhor te define?');
  },
});
