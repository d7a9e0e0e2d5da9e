import { apiClient, type Reporting, service } from '@/core/http';
import type { Especialidade } from '../records';

export type { Especialidade };

export const getTabelaEspecialidades = service(
  '/guia-medico/app/v1/guia-medico/tabela/especialidades/',
  (url, reporting?: Reporting) =>
    apiClient.get<Especialidade[]>(url, { ...reporting, expects: Array.isArray }),
);
