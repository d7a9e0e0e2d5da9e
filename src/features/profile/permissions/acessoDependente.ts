import type { Beneficiario } from '@/core/member';
import { setConfiguracao, toast } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { setConfiguracoes } from './services';

const configuracao = 'ACESSO_DEPENDENTE';
const GRANTED = 'Suas permissões foram concedidas! Caso precise você pode alterar no perfil.';

/** The setting by which a holder lets their dependants in. */
export const acessoDependenteOf = ({ configuracoesBeneficiario }: Beneficiario) =>
  configuracoesBeneficiario?.find((each) => each.configuracao === configuracao);

async function setPermissaoAcessoDependentes(valor: boolean) {
  const saved = await setConfiguracoes({ configuracao, valor });
  if (!saved.ok) return saved;
  dispatch(setConfiguracao({ configuracao, valor: String(valor) }));
  if (valor) dispatch(toast({ type: 'success', message: GRANTED }));
  return saved;
}

export function usePermissoesConfiguracao() {
  const permissaoAcessoDependente = useAppSelector(({ beneficiario }) =>
    acessoDependenteOf(beneficiario),
  );
  return { permissaoAcessoDependente, setPermissaoAcessoDependentes };
}
