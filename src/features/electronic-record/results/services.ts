import { apiClient, FILE_TIMEOUT, failure, service } from '@/core/http';
import { queryOf } from '@/core/util/query';
import { laboratoryFile } from '../laboratoryFile';
import type { FiltroRegistrosRes, RegistroRes, ResResultadoItem } from './records';

/** Their documents come as Base64 in a record. */
const clientConfig = { timeout: FILE_TIMEOUT };

const REGISTROS = 'res/app/v1/registros';

type Campo = keyof FiltroRegistrosRes;

const PERIODO = ['atributo', 'eventos', 'atributos', 'dataInicio', 'dataFim'] as const;
const LISTA = ['pageSize', 'size', 'situacao', ...PERIODO] as const;

function withQuery(url: string, filtro: FiltroRegistrosRes, campos: readonly Campo[]) {
  const query = queryOf(Object.fromEntries(campos.map((campo) => [campo, filtro[campo]])));
  return query ? `${url}?${query}` : url;
}

/** The results of a period. */
export const getDadosExames = service(REGISTROS, (url, filtro: FiltroRegistrosRes) =>
  apiClient.page<RegistroRes>(withQuery(url, filtro, LISTA)),
);

/** The same as one document. */
export const getGeneratePdf = service(`${REGISTROS}/gerar-pdf`, (url, filtro: FiltroRegistrosRes) =>
  apiClient.get<{ pdf: string }>(withQuery(url, filtro, PERIODO), {
    clientConfig,
    expects: ({ pdf }) => pdf,
    hideToast: true,
  }),
);

export const getDadoExame = service(`${REGISTROS}/{id}`, (url, id: RegistroRes['id']) =>
  apiClient.get<{ items?: ResResultadoItem[] }>({ url, vars: { id } }),
);

/** A file of a result, at an address of the web or, without a host, of the back end. */
export const getDownloadUrl = service('{url}', async (_, url: string) => {
  const file = laboratoryFile(url);
  if (!file) return failure();
  return apiClient.get<{ base64: string }>(file.address, {
    clientConfig,
    expects: ({ base64 }) => base64,
    quiet: file.quiet,
    hideToast: true,
  });
});
