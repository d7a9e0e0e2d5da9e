/*
 * Answers for a member's game: progress, rankings, seasons, the avatar and two emblems. What
 * belongs to the member comes from own(gameOf), and the PUT and POST handlers change that object
 * in place, which the reading handlers rely on. The position in the progress answer and the list
 * of the current season both come from ranking, so they follow the same order.
 */
import { refusal } from '../answers';
import { asMember, type MemberCall, type Resource } from '../router';
import { AVATARS, gameOf, PLAYERS, PRIZES } from '../seeds/game';
import { MARINA_ID } from '../seeds/people';

const GAME = '/zelora/app/v1/gamificacao';

/** The best first, with the member among them. */
function ranking({ own }: MemberCall) {
  const { apelido, gameAvatar, pontuacaoAtual: pontuacao } = own(gameOf);
  const member = { apelido, pathImagemAvatar: gameAvatar?.pathImagem, pontuacao };
  // The spread makes a new array, so sorting leaves the shared PLAYERS in its own order. The sort
  // is stable: a member level on points with a player stands behind that player.
  const list = [...PLAYERS, member].sort((a, b) => b.pontuacao - a.pontuacao);
  // The search is by identity, so it needs the very object that went into the list. With two
  // players ahead, index 2 gives position 3.
  return { list, posicaoLiga: list.indexOf(member) + 1 };
}

/** Marina's league had no season before this one. */
const hasLastSeason = ({ member }: MemberCall) => member.id !== MARINA_ID;

function win({ own, world }: MemberCall, name: string) {
  const emblem = own(gameOf).emblemas.find(({ nome }) => nome === name);
  // An unknown name changes nothing, and an emblem already won keeps its first date.
  if (emblem && !emblem.obtido)
    Object.assign(emblem, { obtido: true, dataObtencao: world.now().toISOString() });
}

export const gamification: Resource[] = [
  asMember(`GET ${GAME}/progresso`, (call) => {
    // The end of the season is taken out here, so this answer does not carry it; the route of the
    // current season does.
    const { dataFimTemporada, ...progress } = call.own(gameOf);
    return { ...progress, posicaoLiga: ranking(call).posicaoLiga };
  }),

  asMember(`GET ${GAME}/temporada/atual/ranking`, (call) => ({ list: ranking(call).list })),

  asMember(`GET ${GAME}/temporada/ultima/ranking`, (call) =>
    hasLastSeason(call) ? { list: PLAYERS } : undefined,
  ),

  asMember(`GET ${GAME}/temporada/atual`, ({ own }) => {
    const { dataFimTemporada, liga } = own(gameOf);
    return { dataFimTemporada, liga, top3Premios: PRIZES };
  }),

  asMember(`GET ${GAME}/temporada/ultima`, (call) =>
    hasLastSeason(call) ? { liga: 'DIAMANTE', top3Premios: PRIZES } : undefined,
  ),

  asMember(`GET ${GAME}/avatar`, () => ({ list: AVATARS })),

  asMember(`PUT ${GAME}/avatar/atualizar`, ({ own, fields }) => {
    const { idGameAvatar } = fields<{ idGameAvatar: number }>();
    const avatar = AVATARS.find(({ id }) => id === idGameAvatar);
    if (!avatar) throw refusal('ZEL-404', 'Personagem não encontrado.', 404);
    own(gameOf).gameAvatar = { pathImagem: avatar.pathImagem };
  }),

  asMember(`POST ${GAME}/emblema/explorativo`, (call) => win(call, 'Explorador')),

  asMember(`POST ${GAME}/emblema/embaixador-zelora`, (call) => win(call, 'Embaixador')),
];
