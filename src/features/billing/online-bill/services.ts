import { phoneDigits } from '@/core/format';
import { apiClient, saysOk, seenIn, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { contaOnline } from '../topics';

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

export const isActive = ({ tsSolicitacao, tsExclusao }: BoletoEletronico) =>
  Boolean(tsSolicitacao) && !tsExclusao;

export const getBoletoEletronico = service(
  '/boleto/app/v1/boletoeletronico/beneficiario/{cartao}',
  (url, cartao: string, quiet: boolean = false) =>
    apiClient.get<BoletoEletronico>({ url, vars: { cartao } }, { ifEmpty: {}, quiet }),
);

const isTaken = (now: BoletoEletronico, { excluir, app, email, celular }: Cadastro) =>
  excluir
    ? !isActive(now)
    : isActive(now) &&
      Boolean(now.app) === app &&
      (now.email ?? '') === email &&
      phoneDigits(now.celular) === phoneDigits(celular);

export const cadastrarBoletoEletronico = service(
  '/boleto/app/v1/boletoeletronico/cadastrar',
  (url, data: Cadastro) =>
    apiClient.post<Resposta>(url, {
      data,
      expects: saysOk,
      ifLost: seenIn(
        () => getBoletoEletronico(data.cartao),
        (now) => isTaken(now, data) && { boletoEletronico: now },
      ),
      hideSupport: (code) => code === 'INT-1',
    }),
  { changes: contaOnline },
);
