import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { type BuscaContatos, paramsOf } from '../contacts';

export type Manifestacao = Received<{
  protocolo?: string;
  tipoDemanda?: string;
  /** As "20/12/2024 10:00". */
  dataHoraContato?: string;
  /** Missing while it is in progress. */
  dataHoraConclusao?: string;
  nome?: string;
}>;

/** The list itself says when it can't be loaded. */
export const getManifestacoes = service(
  'manifestacao/app/v1/manifestacoes',
  (url, beneficiario: string, filtro: BuscaContatos = {}) =>
    apiClient.list<Manifestacao>(url, {
      params: { beneficiario, ...paramsOf(filtro) },
      hideSupport: true,
      hideToast: true,
    }),
);
