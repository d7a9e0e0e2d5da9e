import { apiClient, changesUnderWay, saysOk, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** A card's sign-up for bills without paper. A removal leaves its date and adds its own. */
export type BoletoEletronico = Received<{
  tsSolicitacao?: string;
  tsExclusao?: string;
  app?: boolean;
  email?: string;
  celular?: string;
  cpfResponsavelFinanceiro?: string;
}>;

export interface Cadastro {
  cartao: string;
  /** Empty where the channel is not chosen, as `celular` is. */
  email: string;
  celular: string;
  app: boolean;
  excluir: boolean;
}

interface Resposta {
  ok?: boolean;
  mensagemProtocolo?: string;
  boletoEletronico?: BoletoEletronico;
}

const changes = changesUnderWay();

export const getBoletoEletronico = service(
  '/boleto/app/v1/boletoeletronico/beneficiario/{cartao}',
  (url, cartao: string, quiet: boolean = false) =>
    changes.after(() => apiClient.get<BoletoEletronico>({ url, vars: { cartao } }, { quiet })),
);

export const cadastrarBoletoEletronico = service(
  '/boleto/app/v1/boletoeletronico/cadastrar',
  (url, data: Cadastro) =>
    changes.add(
      apiClient.post<Resposta>(url, {
        data,
        expects: saysOk,
        ifEmpty: { ok: true },
        hideSupport: (code) => code === 'INT-1',
      }),
    ),
);
