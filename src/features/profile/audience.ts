import { useAppSelector } from '@/core/store';

/** Visitors, and whoever only pays for a plan, have no care of their own to share or hear of. */
const useHasOwnCare = () =>
  useAppSelector(
    ({ beneficiario: { visitante, usuario } }) => !visitante && usuario?.respFinanceiro !== true,
  );

/** Which of the permissions this member is offered. */
export function usePermissaoAcesso() {
  const exibirPermissaoAcesso = useHasOwnCare();
  const exibirConfigBeneficiario = useAppSelector(({ beneficiario }) =>
    Boolean(beneficiario.configuracoesBeneficiario?.length),
  );
  return { exibirPermissaoAcesso, exibirConfigBeneficiario };
}

export function useConfiguracoesNotificacoes() {
  const exibirNotificacoes = useHasOwnCare();
  return { exibirNotificacoes };
}
