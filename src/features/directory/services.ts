import { PAGE_SIZE } from '@/core/config';
import { apiClient, prepared, type Reporting, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import { asId, withId } from '@/core/util/ids';
import { queryOf } from '@/core/util/query';
import type { Especialidade, FiltroPesquisaPrestador, Prestador } from './records';
import { favoritos } from './topics';

const V1 = '/guia-medico/app/v1';
const V2 = '/guia-medico/app/v2';

const pairs = (record: object) => prepared(queryOf(record));

/** The first row of a page, counted from 0, and the count of rows. */
const limiteOf = (page: number) => prepared(`${page * PAGE_SIZE},${PAGE_SIZE}`);

export const getPesquisaPrestadores = service(
  `${V1}/guia-medico/pesquisa?limite={limite}&{params}`,
  (url, filtro: FiltroPesquisaPrestador, page: number) => {
    const vars = { limite: limiteOf(page), params: pairs(filtro) };
    return apiClient.list<Prestador>({ url, vars });
  },
);

export const getTabelaEspecialidades = service(
  `${V1}/guia-medico/tabela/especialidades/`,
  async (url, reporting?: Reporting) => {
    const table = await apiClient.list<Especialidade>(url, reporting);
    return table.ok ? success(table.data.map(withId)) : table;
  },
);

/** The ids of the specialties that are offered in a city. */
export const getEspecialidades = service(
  `${V1}/guia-medico/especialidades?{params}`,
  async (
    url,
    query: { codigoIbge: number; tipoPrestador: number[]; pesquisarTodosPlanos?: boolean },
    reporting?: Reporting,
  ) => {
    const ids = await apiClient.list<number>(
      { url, vars: { params: pairs(query) } },
      { ...reporting, orRecord: true },
    );
    return ids.ok ? success(ids.data.map(asId)) : ids;
  },
);

export const getPrestadoresGuiaLiberada = service(
  `${V2}/guia-medico/beneficiario/{cartao}/evento/{evento}?limite={limite}`,
  (url, cartao: string, evento: string, page: number) =>
    apiClient.get<{ prestadores?: Prestador[] }>(
      { url, vars: { cartao, evento, limite: limiteOf(page) } },
      { ifEmpty: {} },
    ),
);

/** Whom the member went to in the last `dias`. */
export type Recentes = Received<{ prestadores?: Prestador[]; dias?: number }>;

export const getPrestadoresRecentes = service(
  `${V2}/guia-medico/recentes/{cartao}`,
  (url, cartao: string) => apiClient.get<Recentes>({ url, vars: { cartao } }, { ifEmpty: {} }),
);

export const getFavoritosList = service(`${V2}/favoritos/listar`, (url, reporting?: Reporting) =>
  apiClient.list<Prestador>(url, reporting),
);

export const postToogleFavorito = service(
  `${V1}/favoritos/{acao}`,
  (url, acao: 'salvar' | 'excluir', codigoPrestador: Prestador['id']) =>
    apiClient.post(
      { url, vars: { acao } },
      {
        data: { codigoPrestador },
        ifLost: 'again',
        sets: `favorito ${codigoPrestador}`,
        expects: 'nothing',
      },
    ),
  { changes: favoritos },
);

/** Searches a free text. The screen has its own words for a failure. */
export const getPrestadoresHome = service(
  `${V1}/guia-medico/bot/home`,
  (url, texto: string, municipio?: number) =>
    apiClient.list<Prestador>(url, {
      method: 'POST',
      data: { texto, municipio },
      hideSupport: true,
      hideToast: true,
    }),
);

export const getMotivosErroPrestador = service(`${V1}/erros/motivos`, (url) =>
  apiClient.list<{ id: number; descricao?: string }>(url),
);

interface ErroPrestador extends Pick<Prestador, 'codigoPrestador' | 'codigoSingular'> {
  nomePrestador: Prestador['nome'];
  idMotivo: number;
  observacao?: string;
}

export const enviarErroPrestador = service(`${V1}/erros`, (url, data: ErroPrestador) =>
  apiClient.post<{ mensagemProtocolo?: string }>(url, {
    data,
    ifLost: 'unknown',
    ifUnknown: 'Não sabemos se o seu aviso chegou. Você pode enviá-lo novamente.',
    ifEmpty: {},
    ifText: {},
  }),
);
