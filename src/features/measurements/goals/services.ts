import { apiClient, service } from '@/core/http';
import { timeline } from '@/features/timeline';

const CONFIGURACOES = 'zelora/app/v3/configuracoes-cliente';

/** The member's settings of the care programme. */
export const getConfiguracoesClienteZelora = service(CONFIGURACOES, (url) =>
  apiClient.get<{ metaPassos?: number }>(url, { hideSupport: true, ifEmpty: {} }),
);

/** The goal of steps a day, as it was typed. */
export const updateMetaPassos = service(
  `${CONFIGURACOES}/meta-passos`,
  (url, metaPassos: string) =>
    apiClient.put(url, { data: { metaPassos }, expects: 'nothing', ifLost: 'again' }),
  { changes: timeline },
);
