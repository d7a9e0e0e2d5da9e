import { apiClient, service } from '@/core/http';
import type { Especialidade } from '../records';

export type { Especialidade };

export const getTabelaEspecialidades = service(
  '/guia-medico/app/v1/guia-medico/tabela/especialidades/',
  (url) => apiClient.get<Especialidade[]>(url, { expects: Array.isArray }),
);
