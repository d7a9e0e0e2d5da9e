import { apiClient, saysOk, service } from '@/core/http';
import { positionWhileMemberStays } from '@/core/location';
import type { Received } from '@/core/maybe';
import { device } from '@/platform/device';

export const BoletoSituacao = { A_VENCER: '0', VENCIDO: '1', PAGO: '2' } as const;

/** How a card's bills are paid. */
export const FormaPagamento = {
  BOLETO: 'BOLETO',
  DEBITO_CONTA: 'DEBITO_CONTA',
  DESCONTO_FOLHA: 'DESCONTO_FOLHA',
} as const;

export type ContratoBoleto = Received<{ numero?: string; nomeTitular?: string; produto?: string }>;

export type Boleto = Received<{
  doc?: number;
  situacao?: string;
  situacaoDesc?: string;
  /** "DD/MM/YYYY" */
  vencimento?: string;
  /** "MM/YYYY" */
  competencia?: string;
  valor?: number | string;
  /** The bill's own document. */
  link?: string;
  codigoBarra?: string;
  codigoPixQrcode?: string;
  debitoAutomatico?: boolean;
  descontoEmFolha?: boolean;
  contrato?: ContratoBoleto;
  /** The day of payment. It and what follows come with paid bills only. */
  pagamento?: string;
  valorPago?: number | string;
  dadosDebitoAutomatico?: { nomeInstituicao?: string; agencia?: string; conta?: string };
}>;

export type FaturaDetalhada = Received<{ beneficiarios?: FaturaBeneficiario[]; link?: string }>;

/** One member's share of a bill. */
export type FaturaBeneficiario = Received<{
  cartao?: string;
  nome?: string;
  dependencia?: string;
  valorTotal?: number | string;
  detalhes?: FaturaDetalhe[];
}>;

export type FaturaDetalhe = Received<{
  descricao?: string;
  complemento?: string;
  valor?: number;
  /** "YYYYMM": the month in which the plan was used. */
  competenciaUtilizacao?: string;
}>;

export const getBoletosPendentes = service(
  'beneficiario/app/v1/boletos/beneficiario/{cartao}',
  (url, cartao: string, silent: boolean = false) =>
    apiClient.list<Boleto>({ url, vars: { cartao } }, { hideSupport: true, hideToast: silent }),
);

export const getBoletosPagos = service(
  '/beneficiario/app/v1/boletos/beneficiario/{cartao}/pagos',
  (url, cartao: string) => apiClient.list<Boleto>({ url, vars: { cartao } }, { hideSupport: true }),
);

export const getFaturaDetalhada = service(
  'beneficiario/app/v1/boletos/detalhamento/boleto/{cartao}/{documento}',
  (url, cartao: string, documento: number) =>
    apiClient.get<FaturaDetalhada>({ url, vars: { cartao, documento } }, { hideSupport: true }),
);

export const enviarBoletoEmail = service(
  '/boleto/app/v1/boletos/mail',
  (url, data: { numero: string; to: string[]; doc: string }) =>
    apiClient.post<{ ok?: boolean }>(url, {
      data,
      expects: saysOk,
      ifLost: 'again',
      hideSupport: true,
    }),
);

/** Records that the member was told of these overdue bills, where and on which phone. */
export const confirmLeituraBoletoAtrasado = service(
  'beneficiario/app/v1/boletos/leitura-inadimplencia',
  async (url, documentos: number[]) => {
    const { lat, lng } = (await positionWhileMemberStays({ recent: true })) ?? {};
    const geolocalizacao = { lat, lng, dispositivo: device.modelName };
    return apiClient.post(url, {
      data: { documentos, geolocalizacao },
      expects: 'nothing',
      ifLost: 'again',
      // The dialog tells of a failure that it still waits for.
      quiet: true,
    });
  },
);
