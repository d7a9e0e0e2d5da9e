import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import type { GamificacaoPontos } from '@/features/points';

const URL = '/zelora/app/v3/orientacoes-saude';
export const PAGE_SIZE = 10;

export type OrientacaoSaude = Received<{
  id: number;
  /** Names it where it is marked as read. */
  idAplicacaoConteudoPessoa?: number;
  /** Names it in notifications. */
  idAplicacaoConteudo?: number;
  titulo?: string;
  nome?: string;
  texto?: string;
  fonte?: string;
  /** Address of the source. */
  url?: string;
  /** In the care programme's library. */
  pathArquivoImagem?: string;
  lido?: boolean;
  /** The cooperative that published it. */
  nomeSingular?: string;
  dtVigenciaInicio?: string;
}>;

export const getOrientacoes = service(URL, (url, page: number) =>
  apiClient.page<OrientacaoSaude>(url, { params: { page, pageSize: PAGE_SIZE } }),
);

export const getOrientacao = service(`${URL}/{id}`, (url, id: number) =>
  apiClient.get<OrientacaoSaude>({ url, vars: { id } }),
);

/** Has the back end send what is due to the member. */
export const postGerarAplicacoesOrientacoes = service(`${URL}/gerar-aplicacoes`, (url) =>
  apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);

/** What isn't marked stays unread in the list, and is marked at its next opening. */
export const setOrientacaoAsRead = service(`${URL}/{id}/lido`, (url, id: number) =>
  apiClient.post<{ gamificacao?: GamificacaoPontos }>(
    { url, vars: { id } },
    { ifEmpty: {}, ifLost: 'again', quiet: true },
  ),
);
