import { apiClient, service } from '@/core/http';
import { getPosition } from '@/core/location';
import type { Received } from '@/core/maybe';
import { device } from '@/platform/device';

export const BoletoSituacao = { A_VENCER: '0', VENCIDO: '1', PAGO: '2' } as const;

export type Boleto = Received<{
  situacao?: string;
  /** "DD/MM/YYYY" */
  vencimento?: string;
  valor?: number | string;
  codigoBarra?: string;
  codigoPixQrcode?: string;
}>;

export const getBoletosPendentes = service(
  'beneficiario/app/v1/boletos/beneficiario/{cartao}',
  (url, cartao: string, silent: boolean = false) =>
    apiClient.get<Boleto[]>({ url, vars: { cartao } }, { hideSupport: true, hideToast: silent }),
);

/** Records that the member was told of these overdue bills, where and on which phone. */
export const confirmLeituraBoletoAtrasado = service(
  'beneficiario/app/v1/boletos/leitura-inadimplencia',
  async (url, documentos: number[]) => {
    const { lat, lng } = (await getPosition()) ?? {};
    const geolocalizacao = { lat, lng, dispositivo: device.modelName };
    return apiClient.post(url, {
      data: { documentos, geolocalizacao },
      expects: 'nothing',
      hideSupport: true,
    });
  },
);
