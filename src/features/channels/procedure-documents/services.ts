import { plainCode } from '@/core/format';
import { apiClient, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';

/** A procedure with the documents that it needs, or a message in its place. */
export type EventoGuiaFacil = Received<{
  codigo?: string;
  descricao?: string;
  estrutura?: string;
  motivosRacionalizacao?: string;
  mensagemErro?: string;
}>;

export interface GrupoEventoGuiaFacil {
  estrutura: string;
  list: EventoGuiaFacil[];
}

const estruturaOf = ({ estrutura }: EventoGuiaFacil) => estrutura ?? '';

/** Groups stand where the first of them came, and keep the order of the answer. */
const grouped = (eventos: EventoGuiaFacil[]): GrupoEventoGuiaFacil[] =>
  groupsOf(eventos, estruturaOf).map((list) => ({ estrutura: estruturaOf(list[0]), list }));

export const getEventosGuiaFacil = service(
  '/autorizacao/app/v1/guia-facil/documentos/pesquisar',
  async (url, search: string, codigoSingular?: Maybe<number | string>) => {
    const eventos = search.split(',').map(plainCode).join(',');
    const outcome = await apiClient.list<EventoGuiaFacil>(url, {
      params: { eventos, codigoSingular },
      hideSupport: true,
      orRecord: true,
    });
    return outcome.ok ? success(grouped(outcome.data)) : outcome;
  },
);
