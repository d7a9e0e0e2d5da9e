import { apiClient, service } from '@/core/http';
import { device } from '@/platform/device';
import { position } from '@/platform/position';

interface Count {
  quantidade?: number;
}

/** Notifications that the member hasn't read. */
export const getQuantidadeNotificacoesNaoLidas = service(
  '/notificacao-push/app/v1/notificacao-push/beneficiario/count',
  (url) => apiClient.get<Count>(url, { hideSupport: true }),
);

/** Rejects while the phone doesn't know where it is: a reading has a place. */
export const setNotificacaoLida = service(
  'notificacao-push/app/v1/notificacao-push/beneficiario/lida/{id}',
  async (url, id: string) => {
    const { latitude, longitude } = await position.current();
    const phone = `${device.maker} ${device.modelId} / ${device.os} ${device.osVersion}`;
    return apiClient.get<unknown>(
      { url, vars: { id } },
      {
        params: { latLng: `${latitude},${longitude}`, device: btoa(phone) },
        hideToast: true,
        hideSupport: true,
      },
    );
  },
);

/** Notices about the use of the plan that wait for the member's answer. */
export const getContador = service('/beneficiario/app/v1/notificacao/avaliacao/count', (url) =>
  apiClient.get<Count>(url, { hideSupport: true, hideToast: true }),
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
