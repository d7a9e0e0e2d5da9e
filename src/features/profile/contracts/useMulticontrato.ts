import { outcomeOf } from '@/core/http';
import {
  type Beneficiario,
  type Contrato,
  isContratoSelecionado,
  saveToken,
  type TokenResponse,
} from '@/core/session';
import { authenticate, beneficiario, setAuthLoading, setContratos } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { getContratosAdicionados, loginContrato } from './services';

/** The overlay stays until the screens of the other contract are there. */
const OVERLAY_REST = 250;

/** Puts a contract's login in place of the present one. */
async function updateState(
  token: TokenResponse | undefined,
  record: Beneficiario | undefined,
  contrato: Contrato | undefined,
) {
  if (!token || !record || !contrato) return;
  dispatch(setAuthLoading(true));
  await saveToken(token);
  dispatch(beneficiario(record));
  dispatch(
    authenticate({ isAuthenticated: true, accessToken: token.access_token, id: contrato.id }),
  );
  clock.after(OVERLAY_REST, () => dispatch(setAuthLoading(false)));
}

/** Acts for another contract from now on. When that fails, everything stays as it is. */
async function logarContrato(contrato: Contrato) {
  if (!contrato.id) return;
  dispatch(setAuthLoading(true));
  try {
    const { token, beneficiario: record } = await loginContrato(contrato.id);
    if (token?.access_token && token.refresh_token && record)
      await updateState(token, record, contrato);
    else dispatch(setAuthLoading(false));
  } catch {
    dispatch(setAuthLoading(false));
  }
}

/** Loads the contracts; a member whose own is no longer among them is taken to the main one. */
async function loadContratos() {
  const answer = await outcomeOf(getContratosAdicionados);
  if (!answer.ok || !Array.isArray(answer.data)) return undefined;
  const list = answer.data;
  const main = list.find(({ principal }) => principal);
  if (main && !list.some(isContratoSelecionado)) await logarContrato(main);
  dispatch(setContratos(list));
  return list;
}

/** The contract acted for. It stays the same when its tokens are renewed. */
export const useIdContrato = () =>
  useAppSelector(({ auth, beneficiario: { usuario } }) => auth.id ?? usuario?.id);

/** The contracts of this login, and the way from one to the other. */
export function useMulticontrato() {
  const contratos = useAppSelector((state) => state.contratos);
  return { contratos, loadContratos, logarContrato, updateState };
}
