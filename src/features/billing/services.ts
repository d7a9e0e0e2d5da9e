import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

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
