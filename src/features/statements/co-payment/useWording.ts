import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';

const CO_PAYMENT = {
  title: 'Extrato de Coparticipação',
  empty: 'Nenhum extrato de coparticipação encontrado.',
  total: 'Total da coparticipação',
  value: 'Valor da Coparticipação: ',
  detailHeading: 'Extrato de coparticipação de',
  detailValue: 'Valor da coparticipação: ',
};

const COSTS: typeof CO_PAYMENT = {
  title: 'Extrato de Custos',
  empty: 'Nenhum extrato de custos encontrado.',
  total: 'Total de custos',
  value: 'Valor do Custo: ',
  detailHeading: 'Extrato de custos de',
  detailValue: 'Valor: ',
};

/** Some plans charge the whole cost of a use instead of a share of it. */
export const useWording = () =>
  usePermission(FUNCIONALIDADES.PAGE_SIMULAR_CUSTOS) ? COSTS : CO_PAYMENT;
