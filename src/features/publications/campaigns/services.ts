import { apiClient, seenIn, service } from '@/core/http';
import { positionWhileMemberStays } from '@/core/location';
import type { Received } from '@/core/maybe';
import { getDeviceInfo } from '@/core/util/device';
import type { Publication } from '../content/publication';
import { campanhas } from '../topics';

export type CampanhaInstitucional = Publication &
  Received<{
    nome?: string;
    /** 0: a page of its own; 1: leads to the screen `tela`. */
    tipo?: number;
    tela?: string;
    /** The code of the feature it is about. */
    funcionalidade?: string;
    destaque?: boolean;
    /** HTML. */
    texto?: string;
  }>;

/** Where a member came from to read a campaign. */
export const tiposLeitura = {
  aberturaApp: 0,
  notificacaoPush: 1,
  alertaApp: 2,
  carrosel: 3,
  outrasCampanhas: 4,
} as const;

export type TipoLeitura = (typeof tiposLeitura)[keyof typeof tiposLeitura];

export const unreadIn = (campanhas: CampanhaInstitucional[]) =>
  campanhas.filter(({ lida }) => lida === false).length;

const CAMPANHAS = '/singular/app/v1/campanhas-institucionais';

export const getCampanhas = service(`${CAMPANHAS}/beneficiario`, (url) =>
  apiClient.list<CampanhaInstitucional>(url),
);

export const getCampanhaInstitucional = service(
  `${CAMPANHAS}/beneficiario/{id}`,
  (url, id: number | string, tipo: number) =>
    apiClient.get<CampanhaInstitucional>({ url, vars: { id } }, { params: { tipo } }),
);

/** The campaign to offer when the home opens; mostly there is none. */
export const getAbertura = service(`${CAMPANHAS}/beneficiario/abertura`, async (url) =>
  apiClient.get<CampanhaInstitucional | undefined>(url, {
    params: { ...(await positionWhileMemberStays({ recent: true })), dispositivo: getDeviceInfo() },
    expects: 'nothing',
    quiet: true,
  }),
);

interface Leitura {
  id: number | string;
  tipo: TipoLeitura;
  idBanner?: number | string;
}

export const postLeituraCampanha = service(
  `${CAMPANHAS}/{id}/leitura/{tipo}`,
  async (url, { id, tipo, idBanner }: Leitura) => {
    const dispositivo = getDeviceInfo();
    const geolocalizacao = await positionWhileMemberStays({ recent: true });
    return apiClient.post(
      { url, vars: { id, tipo } },
      {
        data: { dispositivo, geolocalizacao },
        params: { idBanner },
        expects: 'nothing',
        ifLost: 'again',
        // Nobody is taken away from what they read because the record of it failed.
        hideSupport: true,
      },
    );
  },
  { changes: campanhas },
);

export const avaliarCampanha = service(
  `${CAMPANHAS}/avaliacao/{campanhaId}`,
  (url, nota: number, comentario: string, campanhaId: number) =>
    apiClient.post(
      { url, vars: { campanhaId } },
      {
        data: { nota, comentario },
        expects: 'nothing',
        ifLost: seenIn(
          () => getCampanhaInstitucional(campanhaId, 0),
          ({ avaliado }) => avaliado,
        ),
      },
    ),
);

export const compartilhamentoCampanha = service(
  `${CAMPANHAS}/compartilhamento/{campanhaId}`,
  (url, campanhaId: number) =>
    apiClient.post(
      { url, vars: { campanhaId } },
      { expects: 'nothing', ifLost: 'unknown', quiet: true },
    ),
);
