import { formataTextoParaComparacao as plain } from '@/core/format';
import { apiClient, seenIn, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** Somebody to whom the member has recommended the plan. */
export type Indicacao = Received<{
  indicado?: string;
  telefone?: string;
  email?: string;
}>;

interface NovaIndicacao {
  nome?: string;
  telefone?: string;
  email?: string;
}

const PATH = 'beneficiario/app/v1/indicacoes';

export const getIndicacoes = service(PATH, (url) => apiClient.list<Indicacao>(url));

/** Whoever is recommended twice stands there all the same. */
const isOf =
  ({ nome, telefone, email }: NovaIndicacao) =>
  (seen: Indicacao) =>
    plain(seen.indicado) === plain(nome) &&
    plain(seen.telefone) === plain(telefone) &&
    plain(seen.email) === plain(email);

export const enviarIndicacao = service(PATH, (url, data: NovaIndicacao) =>
  apiClient.post(url, {
    data,
    expects: 'nothing',
    ifLost: seenIn(getIndicacoes, (list) => list.some(isOf(data))),
  }),
);
