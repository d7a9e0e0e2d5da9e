import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Beneficiario } from '@/core/member';
import { hasPermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import type { SubMenuItem } from '../menu/menu';
import { useMenu } from '../menu/useMenu';

function isForMember({ name }: SubMenuItem, member: Beneficiario) {
  if (!name) return true;
  if (name === 'CONFIG_BENEFICIARIO') return Boolean(member.configuracoesBeneficiario?.length);
  return !member.visitante && member.usuario?.respFinanceiro !== true;
}

/** What the cooperative calls a service, where that differs from its usual name. */
function ownLabel({ page }: SubMenuItem, { singular }: Beneficiario) {
  if (page === 'ClubeCorvia') return singular?.interfaceClubeVantagem;
  if (page === 'ExtratoCoparticipacao' && hasPermission(F.PAGE_SIMULAR_CUSTOS))
    return 'Extrato de Custos';
  if (page === 'Boletos' && hasPermission(F.FUNC_BOLETO_COMO_FATURA)) return 'Faturas';
  return undefined;
}

/** The services menu as this member sees it. */
export function useServicos() {
  const groups = useMenu();
  const member = useAppSelector(({ beneficiario }) => beneficiario);
  return groups.map((group) => ({
    ...group,
    submenu: group.submenu
      .filter((item) => isForMember(item, member))
      .map((item) => ({ ...item, label: ownLabel(item, member) || item.label })),
  }));
}
