import { apiClient, service } from '@/core/http';
import { getPosition } from '@/core/location';
import { getDeviceInfo } from '@/core/util/device';
import { device } from '@/platform/device';

interface Count {
  quantidade?: number;
}

/** Notifications that the member hasn't read. */
export const getQuantidadeNotificacoesNaoLidas = service(
  '/notificacao-push/app/v1/notificacao-push/beneficiario/count',
  (url) => apiClient.get<Count>(url, { hideSupport: true }),
);

/** A reading has a place, when the phone knows where it is. */
export const setNotificacaoLida = service(
  'notificacao-push/app/v1/notificacao-push/beneficiario/lida/{id}',
  async (url, id: string) => {
    const place = await getPosition();
    const phone = `${device.maker} ${device.modelId} / ${device.os} ${device.osVersion}`;
    return apiClient.get<unknown>(
      { url, vars: { id } },
      {
        params: { latLng: place && `${place.lat},${place.lng}`, device: btoa(phone) },
        expects: 'nothing',
        quiet: true,
      },
    );
  },
);

/** Where a member came from to read a campaign. */
export const tiposLeitura = { aberturaApp: 0, notificacaoPush: 1 } as const;

interface Leitura {
  id: string;
  tipo: number;
  idBanner?: string;
}

export const postLeituraCampanha = service(
  '/singular/app/v1/campanhas-institucionais/{id}/leitura/{tipo}',
  async (url, { id, tipo, idBanner }: Leitura) => {
    const dispositivo = getDeviceInfo();
    const geolocalizacao = await getPosition();
    return apiClient.post(
      { url, vars: { id, tipo } },
      { data: { dispositivo, geolocalizacao }, params: { idBanner }, expects: 'nothing' },
    );
  },
);

/** Notices about the use of the plan that wait for the member's answer. */
export const getContador = service('/beneficiario/app/v1/notificacao/avaliacao/count', (url) =>
  apiClient.get<Count>(url, { quiet: true }),
);

export interface SeloConsumidorConfig {
  /** A PNG picture in Base64. */
  seloConsumidor?: string;
  url?: string;
}

export const getSeloConsumidorConfig = service(
  'singular/app/v1/selo-consumidor/{singular}',
  (url, singular: string) =>
    apiClient.get<SeloConsumidorConfig>({ url, vars: { singular } }, { hideSupport: true }),
);
