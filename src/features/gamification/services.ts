import { apiClient, request, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import type {
  AvatarGamificacao,
  PremiosTemporada,
  ProgressoGamificacao,
  RankingTemporada,
} from './records';
import { progresso } from './topics';

const GAME = '/zelora/app/v1/gamificacao';

/** `ignorarEmblemas` goes out twice, in the address and as a parameter: the back end expects both. */
export const getProgresso = service(`${GAME}/progresso?ignorarEmblemas=false`, (url) =>
  apiClient.get<ProgressoGamificacao>(url, {
    params: { ignorarEmblemas: false },
    hideSupport: true,
  }),
);

/** Between two seasons there may be none: that is no failure to tell of. */
const ofSeason = <T>(path: string) =>
  service(`${GAME}/temporada/${path}`, (url) => request<Received<T>>('GET', url, { quiet: true }));

export const getRankingTemporadaAtual = ofSeason<RankingTemporada>('atual/ranking');
export const getRankingTemporadaAnterior = ofSeason<RankingTemporada>('ultima/ranking');
export const getPremiosTemporadaAtual = ofSeason<PremiosTemporada>('atual');
export const getPremiosTemporadaAnterior = ofSeason<PremiosTemporada>('ultima');

export const getAvatares = service(`${GAME}/avatar`, (url) =>
  apiClient.page<AvatarGamificacao>(url),
);

export const atualizarAvatar = service(
  `${GAME}/avatar/atualizar`,
  (url, idGameAvatar: number) =>
    apiClient.put(url, {
      data: { idGameAvatar },
      expects: 'nothing',
      hideSupport: true,
      ifLost: 'again',
    }),
  { changes: progresso },
);

/** The emblem of those who went through the whole guided tour. It is asked for once. */
export const postEmblemaExplorativo = service(
  `${GAME}/emblema/explorativo`,
  (url) => apiClient.post(url, { expects: 'nothing', ifLost: 'unknown', quiet: true }),
  { changes: progresso },
);
