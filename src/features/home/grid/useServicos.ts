import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import type { Beneficiario } from '@/core/member';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { useConfiguracoesNotificacoes, usePermissaoAcesso } from '@/features/profile';
import type { SubMenuItem } from '../menu/menu';
import { useMenu } from '../menu/useMenu';

/** Whether an item is for this member, where its features alone don't say. */
function useIsForMember() {
  const { exibirPermissaoAcesso, exibirConfigBeneficiario } = usePermissaoAcesso();
  const { exibirNotificacoes } = useConfiguracoesNotificacoes();
  const shown = {
    PERMISSAO_ACESSO_INFOS: exibirPermissaoAcesso,
    CONFIG_BENEFICIARIO: exibirConfigBeneficiario,
    CONFIG_NOTIFICACOES: exibirNotificacoes,
  };
  return ({ name }: SubMenuItem) => !name || shown[name];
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
  const isForMember = useIsForMember();
  return groups.map((group) => ({
    ...group,
    submenu: group.submenu
      .filter(isForMember)
      .map((item) => ({ ...item, label: ownLabels[item.page] || item.label })),
  }));
}
