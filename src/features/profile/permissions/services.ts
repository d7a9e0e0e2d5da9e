import { apiClient, changesUnderWay, type Reporting, service } from '@/core/http';
import type { Configuracao } from '@/core/member';
import type { TermoPermissao } from '@/core/slices';

export type { TermoPermissao };

/** What a holder accepts to let their dependants in. Not every cooperative has one. */
export const carregarTermoPermissaoTitular = service(
  '/singular/app/v1/termo-consentimento/permissao-acesso-titular',
  (url, reporting: Reporting = {}) =>
    apiClient.get<TermoPermissao | undefined>(url, { ...reporting, expects: 'nothing' }),
);

export const setConfiguracoes = service(
  '/beneficiario/app/v1/configuracoes',
  (url, { configuracao, valor }: Configuracao) =>
    apiClient.post(url, { data: { configuracao, valor }, expects: 200, hideSupport: true }),
);

const PERMISSAO = '/beneficiario/app/v1/cartoes/{cartao}/permissao';

export const accessChanges = changesUnderWay();

/** Lets that card of the family see the member's card and information, under the accepted term. */
export const concederPermissao = service(
  PERMISSAO,
  (url, cartao: string, idTermoConsentimento: number) =>
    apiClient.put({ url, vars: { cartao } }, { data: { idTermoConsentimento }, hideSupport: true }),
);

export const revogarPermissao = service(PERMISSAO, (url, cartao: string) =>
  apiClient.delete({ url, vars: { cartao } }, { expects: 'nothing', hideSupport: true }),
);
