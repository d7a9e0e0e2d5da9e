import type { Received } from '@/core/maybe';

export type Emblema = Received<{
  id: number;
  nome?: string;
  nivel?: 'SIMPLES' | 'MEDIA' | 'RARA';
  /** The member has won it. */
  obtido?: boolean;
  dataObtencao?: string | number;
  /** Paths in the care programme's picture library, as all of them here. */
  pathImagem?: string;
  /** Stands for it until it is won. */
  pathImagemBloqueado?: string;
}>;

export type ProgressoGamificacao = Received<{
  apelido?: string;
  /** When the member joined the game. */
  dataInicio?: string;
  gameAvatar?: { pathImagem?: string };
  /** Vitality points. */
  pontuacaoAtual?: number;
  /** The most measurements that were made in a row. */
  pontuacaoRecord?: number;
  /** A code of `LIGAS`, unless the back end has got a new one. */
  liga?: string;
  posicaoLiga?: number;
  /** When the member last recorded a measurement. */
  dataUltimaAfericao?: string;
  /** All there are, won or not. */
  emblemas?: Emblema[];
}>;

export type Jogador = Received<{
  apelido?: string;
  pathImagemAvatar?: string;
  pontuacao?: number;
}>;

export type RankingTemporada = Received<{
  /** The players of the member's league, the first place first. */
  list?: Jogador[];
}>;

export type Premio = Received<{ nome?: string; pathImagem?: string }>;

export type PremiosTemporada = Received<{
  dataFimTemporada?: string;
  /** The member's league in that season. */
  liga?: string;
  /** For the first three places, in their order. */
  top3Premios?: Premio[];
}>;

export type AvatarGamificacao = Received<{ id: number; pathImagem?: string }>;
