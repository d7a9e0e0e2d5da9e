import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** One of the plan's table. What else the back end sends with it goes back in a simulation. */
export type Procedimento = Received<{ evento?: string; descricao?: string; tabela?: string }>;

export const SIMULACOES = 'beneficiario/app/v1/simulacoes-coparticipacao';

/** Asked while the member types, so its failures are the search's to tell. */
const lookup = (template: string) =>
  service(template, (url, cartao: string, procedimento: string, signal?: AbortSignal) =>
    apiClient.list<Procedimento>(
      { url, vars: { cartao, procedimento } },
      { quiet: true, clientConfig: { signal } },
    ),
  );

export const getProcedimento = lookup(`${SIMULACOES}/{cartao}/evento/{procedimento}`);

export const getProcedimentoDescricao = lookup(
  `${SIMULACOES}/{cartao}/evento/descricao/{procedimento}`,
);
