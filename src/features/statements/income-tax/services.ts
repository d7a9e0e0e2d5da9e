import { apiClient, asPdf, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type Reembolso = Received<{
  prestador?: string;
  cnpjCpf?: string;
  valorReembolso?: number;
}>;

/** What one member of the contract paid and got back in the year. */
export type ValoresIR = Received<{
  numero: string;
  nome: string;
  valorPago?: number;
  /** The part of the fees that was refunded, and so can't be deducted. */
  devolucao?: number;
  reembolso?: Reembolso[];
}>;

export type Demonstrativo = Received<{
  mensagem?: string;
  corviaDesc?: string;
  cnpj?: string;
  beneficiarios?: ValoresIR[];
}>;

/** The cooperative has no statement of that year, and says why. */
export const NO_STATEMENT = 'INT-1';

export const getDemonstrativoIR = service(
  '/beneficiario/app/v1/beneficiarios/impostorenda/{periodo}',
  (url, periodo: number) =>
    apiClient.get<{ IR?: Demonstrativo }>(
      { url, vars: { periodo } },
      { hideSupport: (code) => code === NO_STATEMENT, ifEmpty: {} },
    ),
);

export const sendEmail = service(
  '/beneficiario/app/v1/beneficiarios/impostorenda/email',
  (url, email: string, competencia: string) =>
    apiClient.post(url, { data: { email, competencia }, expects: 'nothing', ifLost: 'again' }),
);

export const realizarDownloadIR = service(
  '/beneficiario/app/v1/beneficiarios/{numeroCartao}/impostorenda/{ano}/pdf',
  (url, numeroCartao: string, ano: string) =>
    apiClient.get<ArrayBuffer>({ url, vars: { numeroCartao, ano } }, asPdf),
);
