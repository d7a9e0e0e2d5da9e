import { daysFrom, minutesFrom } from '../dates';
import type { Member } from '../member';
import { MARINA_ID } from './people';

const hoursFrom = (now: Date, hours: number) => minutesFrom(now, hours * 60).toISOString();

interface Emblem {
  id: number;
  nome: string;
  nivel: 'SIMPLES' | 'MEDIA' | 'RARA';
  obtido: boolean;
  dataObtencao?: string;
  pathImagem: string;
  pathImagemBloqueado: string;
}

/** Each with its picture, and how many days ago Marina won it. */
const EMBLEMS: [Emblem['nivel'], nome: string, picture: string, daysAgo?: number][] = [
  ['SIMPLES', 'Explorador', 'explorador'],
  ['SIMPLES', 'Embaixador', 'embaixador'],
  ['SIMPLES', 'Primeira aferição', 'coracao', 48],
  ['SIMPLES', 'Hidratação', 'gota'],
  ['SIMPLES', 'Boa noite', 'noite'],
  ['MEDIA', 'Constante', 'constante', 20],
  ['MEDIA', 'Passo a passo', 'passos'],
  ['RARA', 'Dedicada', 'raio', 3],
];

const avatar = (id: number) => `jogo/rosto/${id}`;

export const PLAYERS = [
  { apelido: 'Leo', pathImagemAvatar: avatar(2), pontuacao: 40 },
  { apelido: 'Bia', pathImagemAvatar: avatar(3), pontuacao: 35 },
  { apelido: 'Ana', pathImagemAvatar: avatar(4), pontuacao: 30 },
  { apelido: 'Rui', pathImagemAvatar: undefined, pontuacao: 9 },
];

export const PRIZES = [
  { nome: 'Relógio', pathImagem: 'jogo/premio/relogio' },
  { nome: 'Fone', pathImagem: 'jogo/premio/fone' },
  { nome: 'Livro', pathImagem: 'jogo/premio/livro' },
];

export const AVATARS = Array.from({ length: 12 }, (_, index) => ({
  id: index + 1,
  pathImagem: avatar(index + 1),
}));

/** Marina has played for two months, and measured nothing since yesterday. All others begin. */
export function gameOf({ id: member, record }: Member, now: Date) {
  const plays = member === MARINA_ID;
  const emblemas = EMBLEMS.map(
    ([nivel, nome, picture, daysAgo], index): Emblem => ({
      id: index + 1,
      nome,
      nivel,
      obtido: false,
      ...(plays &&
        daysAgo && { obtido: true, dataObtencao: daysFrom(now, -daysAgo).toISOString() }),
      pathImagem: `jogo/emblema/${picture}`,
      pathImagemBloqueado: 'jogo/emblema/bloqueado',
    }),
  );
  return {
    apelido: plays ? 'Mari' : record.usuario.nome?.split(' ')[0],
    dataInicio: daysFrom(now, plays ? -60 : 0).toISOString(),
    gameAvatar: plays ? { pathImagem: avatar(1) } : undefined,
    pontuacaoAtual: plays ? 12 : 0,
    /** Measurements in a row, in her best weeks. */
    pontuacaoRecord: plays ? 41 : 0,
    liga: plays ? 'AMETISTA' : 'ESMERALDA',
    dataUltimaAfericao: plays ? hoursFrom(now, -30) : undefined,
    emblemas,
    /** Of the season. */
    dataFimTemporada: hoursFrom(now, 3 * 24 + 5),
  };
}
