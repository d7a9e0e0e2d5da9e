import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { apiClient, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { ServicoExterno } from '@/core/member';
import type { Cardapio } from '@/features/directory';

/** A screen of the app, or a page outside it. */
export type Servico = { titulo: string; page: string } | (ServicoExterno & { page?: null });

export const isExternal = (servico: Servico): servico is ServicoExterno => !servico.page;

interface Oferta {
  servicosExternos?: Servico[];
  /** What the cooperative offers, and what the member may use of it. */
  cardapios?: Cardapio[];
  cardapiosPermitidos?: Cardapio[];
}

const VISITANTE = 'beneficiario/visitante/v1/intercambio';

export const getIbgesIntercambio = service(`${VISITANTE}/cidades`, (url) =>
  apiClient.get<{ cidades?: number[] }>(url, { ifEmpty: {} }),
);

export const getLocaisAtendimento = service(
  `${VISITANTE}/singulares/{codigoIbge}`,
  (url, codigoIbge: number) =>
    apiClient.get<{ singulares?: { codigo: string; nome?: string }[] }>(
      { url, vars: { codigoIbge } },
      { ifEmpty: {} },
    ),
);

const AGENDA: Servico = { titulo: 'Agenda Médica', page: 'AgendaMedica' };

const hasAgenda = (cardapios: Maybe<Cardapio[]>) =>
  cardapios?.some(({ nome }) => nome === FUNCIONALIDADES.PAGE_AGENDA_INTERCAMBIO);

/** The cooperative's services, and its agenda where that is both offered and permitted. */
export const getServicosExternosPorSingular = service(
  '/beneficiario/app/v1/intercambio/servicos/{codigo}',
  async (url, codigo: string) => {
    const outcome = await apiClient.get<Oferta>({ url, vars: { codigo } }, { ifEmpty: {} });
    if (!outcome.ok) return outcome;
    const { servicosExternos, cardapios, cardapiosPermitidos } = outcome.data;
    const agenda = hasAgenda(cardapios) && hasAgenda(cardapiosPermitidos) ? [AGENDA] : [];
    return success({
      servicosExternos: [...(servicosExternos ?? []), ...agenda],
      cardapiosPermitidos,
    });
  },
);
