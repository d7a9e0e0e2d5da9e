import { attempt, tell } from '@/core/http';
import { dropCoveredPages, openFromAnywhere } from '@/core/navigation';
import {
  type Beneficiario,
  type Contrato,
  holderIdentity,
  isContratoSelecionado,
  saveCacheUser,
  saveToken,
  type TokenResponse,
} from '@/core/session';
import { authenticate, beneficiario, setAuthLoading, setContratos } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { getContratosAdicionados, loginContrato } from './services';

/** The overlay stays until the screens of the other contract are there. */
const OVERLAY_REST = 250;

/** Puts a contract's login in place of the present one, unless the member has left meanwhile. */
async function updateState(token: TokenResponse, record: Beneficiario, { id }: Contrato) {
  const holder = holderIdentity();
  dispatch(setAuthLoading(true));
  // An app that dies before the tree is saved finds the record of its tokens there.
  await saveCacheUser(token, record);
  if (holderIdentity() !== holder) return;

  // Tokens, record and pages change in one go: nothing is asked or drawn in between.
  const saving = saveToken(token);
  dropCoveredPages();
  dispatch(beneficiario(record));
  dispatch(authenticate({ isAuthenticated: true, accessToken: token.access_token, id }));
  await saving;
  clock.after(OVERLAY_REST, () => dispatch(setAuthLoading(false)));
}

/** Acts for another contract from now on. False when that failed: everything stays as it is. */
async function logarContrato(contrato: Contrato) {
  const holder = holderIdentity();
  dispatch(setAuthLoading(true));
  const login = await attempt(() => loginContrato(contrato.id));
  if (holderIdentity() !== holder) return false;

  if (login.ok) {
    await updateState(...login.data, contrato);
  } else {
    tell(login);
    dispatch(setAuthLoading(false));
  }
  return login.ok;
}

/** Loads the contracts; a member whose own is no longer among them is taken to the main one. */
async function loadContratos() {
  const answer = await getContratosAdicionados();
  if (!answer.ok) return undefined;
  const list = answer.data;
  dispatch(setContratos(list));
  const main = list.find(({ principal }) => principal);
  // Whatever the member has opened meanwhile was opened for the other contract.
  if (main && !list.some(isContratoSelecionado) && (await logarContrato(main)))
    openFromAnywhere('Home', undefined);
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
