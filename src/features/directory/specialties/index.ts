import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type Especialidade = Received<{ id: number; codigo?: number | string; descricao?: string }>;

export const getTabelaEspecialidades = service(
  '/guia-medico/app/v1/guia-medico/tabela/especialidades/',
  (url) => apiClient.get<Especialidade[]>(url, { expects: Array.isArray }),
);
