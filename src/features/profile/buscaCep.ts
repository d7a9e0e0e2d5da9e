import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type EnderecoCep = Received<{
  /** Empty where the postal code covers a whole city. */
  logradouro?: string;
  bairro?: string;
  localidade?: string;
  uf?: string;
  ibge?: string;
  /** The streets of such a city. */
  logradouros?: { logradouro: string; codigo?: string; bairro?: string }[];
}>;

/** The address of a postal code. It is asked while the member types: the form has its own words. */
export const buscaCep = service('/beneficiario/app/v1/cep/correios/{cep}', (url, cep: string) =>
  apiClient.get<EnderecoCep>({ url, vars: { cep } }, { quiet: true }),
);
