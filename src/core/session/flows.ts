import { useEffect } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import type { Usuario } from '@/core/member';
import { hasPermission } from '@/core/permissions';
import { useSingular, useUsuario } from '@/core/slices';
import { useAppSelector } from '@/core/store';

/** States of an account that its owner has to unlock. */
const BLOQUEIOS = {
  Inatividade: 'INATIVIDADE_NO_APP',
  NaoTrocouSenha: 'NAO_TROCOU_SENHA',
  BloqueadoManualmente: 'BLOQUEADO_MANUALMENTE',
  BloqueadoLoginInvalido: 'BLOQUEADO_LOGIN_INVALIDO',
};

export function useLoggedIn() {
  const isAuthenticated = useAppSelector((state) => state.auth.isAuthenticated === true);
  const usuario = useUsuario();
  return isAuthenticated && usuario != null;
}

export function useFluxoDesbloqueio() {
  const situacao = useUsuario()?.situacao;
  return situacao != null && Object.values(BLOQUEIOS).includes(situacao);
}

/** What stands between the member and the app when the cooperative wants to see a document. */
export function useFluxoCadastroDocumento() {
  const usuario = useUsuario();
  const isDemanded = useSingular()?.verificacaoReconhecimentoFacial;
  const isMissing = ['PENDENTE', 'VENCIDO'].includes(usuario?.situacaoCadastroDocumento ?? '');
  if (!isDemanded || !isMissing) return undefined;
  return usuario?.bloqueadoPorTentativasPositivacao ? 'BLOQUEIO_ACESSO' : 'CADASTRO_DOCUMENTO';
}

/** What the member still has to confirm after registering. */
export function useFluxoConfirmacao() {
  const accessToken = useAppSelector((state) => state.auth.accessToken);
  const isLoggedIn = useLoggedIn();
  const usuario = useUsuario();
  const singular = useSingular();
  if (!isLoggedIn || !singular || usuario?.situacao !== 'PENDENTE') return undefined;
  if (!hasPermission(FUNCIONALIDADES.FUNC_REGISTRO_CONFIRMACAO_EMAIL, true, accessToken))
    return undefined;
  return singular.verificacaoEmailOperadora || singular.verificacaoPorSMS
    ? 'VALIDAR_DADOS_OPERADORA'
    : 'CONFIRMAR_EMAIL';
}

/** Runs at the start and at a sign-in, and whenever the back end tells something new of the member. */
export function useLogin(onSignIn: (usuario: Usuario) => void, onSignOut?: () => void) {
  const isLoggedIn = useLoggedIn();
  const usuario = useUsuario();
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the record, not the handlers
  useEffect(() => {
    if (isLoggedIn && usuario) onSignIn(usuario);
    else onSignOut?.();
  }, [isLoggedIn, usuario]);
}
