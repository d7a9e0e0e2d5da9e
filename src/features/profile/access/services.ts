import { beneficiariosPermissoes } from '@/core/access';
import { apiClient, type Outcome, type Reporting, seenIn, service } from '@/core/http';
import type { Configuracao } from '@/core/member';
import { setValueBeneficiarioPermissao, type TermoPermissao } from '@/core/slices';
import { dispatch } from '@/core/store';
import { acessos } from '../topics';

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
    apiClient.post(url, {
      data: { configuracao, valor },
      expects: 200,
      ifLost: 'again',
      sets: configuracao,
      hideSupport: true,
    }),
);

const PERMISSAO = '/beneficiario/app/v1/cartoes/{cartao}/permissao';

/** The list tells whether a card has access now, or has none. */
const seenInList = (cartao: string, hasAccess: boolean) =>
  seenIn(
    () => beneficiariosPermissoes(),
    ({ permissoes }) =>
      permissoes?.some(
        ({ numero, permitido }) => numero === cartao && Boolean(permitido) === hasAccess,
      ),
  );

/** The store says who sees the card, and is saved: it follows the back end's yes, never the wish. */
async function noting(numero: string, permitido: boolean, change: Promise<Outcome>) {
  const outcome = await change;
  if (outcome.ok) dispatch(setValueBeneficiarioPermissao({ numero, permitido }));
  return outcome;
}

/** Lets that card of the family see the member's card and information, under the accepted term. */
export const concederPermissao = service(
  PERMISSAO,
  (url, cartao: string, idTermoConsentimento: number) => {
    const change = apiClient.put(
      { url, vars: { cartao } },
      {
        data: { idTermoConsentimento },
        expects: 'nothing',
        ifLost: seenInList(cartao, true),
        hideSupport: true,
      },
    );
    return noting(cartao, true, change);
  },
  { changes: acessos },
);

export const revogarPermissao = service(
  PERMISSAO,
  (url, cartao: string) => {
    const change = apiClient.delete(
      { url, vars: { cartao } },
      { expects: 'nothing', ifLost: seenInList(cartao, false), hideSupport: true },
    );
    return noting(cartao, false, change);
  },
  { changes: acessos },
);
