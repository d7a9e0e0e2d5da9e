import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import type { Beneficiario } from '@/core/member';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import type { SubMenuItem } from '../menu/menu';
import { useMenu } from '../menu/useMenu';

function isForMember({ name }: SubMenuItem, member: Beneficiario) {
  if (!name) return true;
  if (name === 'CONFIG_BENEFICIARIO') return Boolean(member.configuracoesBeneficiario?.length);
  return !member.visitante && member.usuario?.respFinanceiro !== true;
}

/** What the cooperative calls a service, by its route, where that differs from its usual name. */
function useOwnLabels({ singular }: Beneficiario): Record<string, Maybe<string>> {
  const showsCosts = usePermission(F.PAGE_SIMULAR_CUSTOS);
  const sendsInvoices = usePermission(F.FUNC_BOLETO_COMO_FATURA);
  return {
    ClubeCorvia: singular?.interfaceClubeVantagem,
    ...(showsCosts && { ExtratoCoparticipacao: 'Extrato de Custos' }),
    ...(sendsInvoices && { Boletos: 'Faturas' }),
  };
}

/** The services menu as this member sees it. */
export function useServicos() {
  const groups = useMenu();
  const member = useAppSelector(({ beneficiario }) => beneficiario);
  const ownLabels = useOwnLabels(member);
  return groups.map((group) => ({
    ...group,
    submenu: group.submenu
      .filter((item) => isForMember(item, member))
      .map((item) => ({ ...item, label: ownLabels[item.page] || item.label })),
  }));
}
