import { apiClient, service } from '@/core/http';
import { getPosition } from '@/core/location';
import { getDeviceInfo } from '@/core/util/device';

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
