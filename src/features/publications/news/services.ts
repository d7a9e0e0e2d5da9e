import { apiClient, keepAsker, seenIn, service } from '@/core/http';
import { positionWhileMemberStays } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';
import { getDeviceInfo } from '@/core/util/device';
import type { Publication } from '../content/publication';
import { noticias } from '../topics';

export type Noticia = Publication &
  Received<{
    titulo?: string;
    /** In lists, as it is shown. */
    data?: string;
    /** HTML; not in lists. */
    mensagem?: string;
  }>;

const NOTICIAS = '/noticia/app/v1/noticias';

export const getNoticias = service(
  `${NOTICIAS}/{singular}/Beneficiario`,
  (url, singular: Maybe<string>) => apiClient.list<Noticia>({ url, vars: { singular } }),
);

export const getNoticiasVisitante = service(
  '/noticia/visitante/v1/noticias/app/Beneficiario',
  (url) => apiClient.list<Noticia>(url),
);

/** Asking for it counts as reading it. */
export const getNoticia = service(
  `${NOTICIAS}/{id}`,
  async (url, id: number | string, idBanner?: number | string) => {
    const ask = keepAsker();
    const params = {
      ...(await positionWhileMemberStays({ recent: true })),
      dispositivo: getDeviceInfo(),
      idBanner,
    };
    return ask(() => apiClient.get<Noticia>({ url, vars: { id } }, { params }));
  },
  { changes: noticias },
);

export const setAllComoLida = service(
  `${NOTICIAS}/Beneficiario/ler-todas`,
  (url) => apiClient.post(url, { expects: 'nothing', ifLost: 'again' }),
  { changes: noticias },
);

export const getCountNaoLidas = service(
  `${NOTICIAS}/{singular}/Beneficiario/count`,
  (url, singular: string) =>
    apiClient.get<{ quantidade?: number }>({ url, vars: { singular } }, { quiet: true }),
);

export const avaliarNoticia = service(
  '/singular/app/v1/noticias/avaliacao/{noticiaId}',
  (url, nota: number, comentario: string, noticiaId: number) =>
    apiClient.post(
      { url, vars: { noticiaId } },
      {
        data: { nota, comentario },
        expects: 'nothing',
        ifLost: seenIn(
          () => getNoticia(noticiaId),
          ({ avaliado }) => avaliado,
        ),
      },
    ),
);

export const compartilhamentoNoticia = service(
  '/singular/app/v1/noticias/compartilhamento/{noticiaId}',
  (url, noticiaId: number) =>
    apiClient.post(
      { url, vars: { noticiaId } },
      { expects: 'nothing', ifLost: 'unknown', quiet: true },
    ),
);
