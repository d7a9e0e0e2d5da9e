import { failure } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { say } from '@/core/say';
import { followRecord } from '@/core/session';
import { setConfiguracao } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { setConfiguracoes } from './services';

const ACESSO_DEPENDENTE = 'ACESSO_DEPENDENTE';
const GRANTED = 'Suas permissões foram concedidas! Caso precise você pode alterar no perfil.';

/** The setting by which a holder lets their dependants in. */
export const acessoDependenteOf = ({ configuracoesBeneficiario }: Beneficiario) =>
  configuracoesBeneficiario?.find((each) => each.configuracao === ACESSO_DEPENDENTE);

/** The member's record changes only once the back end has taken the setting. */
export async function saveConfiguracao(configuracao: string, valor: boolean) {
  const saved = await setConfiguracoes({ configuracao, valor });
  if (saved.ok) {
    dispatch(setConfiguracao({ configuracao, valor: String(valor) }));
    void followRecord(
      ({ configuracoesBeneficiario }) =>
        !configuracoesBeneficiario?.some(
          (each) => each.configuracao === configuracao && String(each.valor) !== String(valor),
        ),
    );
  }
  return saved;
}

async function setPermissaoAcessoDependentes(valor: boolean) {
  if (!acessoDependenteOf(getState().beneficiario)) return failure();
  const saved = await saveConfiguracao(ACESSO_DEPENDENTE, valor);
  if (saved.ok && valor) say('success', GRANTED);
  return saved;
}

export function usePermissoesConfiguracao() {
  const member = useAppSelector(({ beneficiario }) => beneficiario);
  return {
    configuracoes: member.configuracoesBeneficiario,
    permissaoAcessoDependente: acessoDependenteOf(member),
    setPermissaoAcessoDependentes,
  };
}
