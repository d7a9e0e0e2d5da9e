import { attempt, failure, inOrder, type Outcome, presentAsker, quietly, tell } from '@/core/http';
import { dropCoveredPages, openFromAnywhere } from '@/core/navigation';
import { say } from '@/core/say';
import {
  type Beneficiario,
  type Contrato,
  holderIdentity,
  isContratoSelecionado,
  learnIfRefused,
  memberIdentity,
  removeCacheUser,
  saveCacheUser,
  saveToken,
  sendings,
  storeRecord,
  type TokenResponse,
} from '@/core/session';
import { authenticate, setAuthLoading, setContratos } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { multicontratos } from '../topics';
import { getContratosAdicionados, loginContrato } from './services';

const REMOVED = 'Este contrato foi removido da sua conta. Você está agora no principal.';

/** The overlay stays until the screens of the other contract are there. */
const OVERLAY_REST = 250;

/** Tokens, record and pages change in one go: nothing is asked, drawn or saved in between. */
function actFor(token: TokenResponse, record: Beneficiario, { id }: Contrato) {
  saveToken(token);
  dropCoveredPages();
  storeRecord(record);
  dispatch(authenticate({ isAuthenticated: true, accessToken: token.access_token, id }));
  void saveCacheUser(token, record);
  clock.after(OVERLAY_REST, () => dispatch(setAuthLoading(false)));
}

/** A step that follows an answer begins at once, as does what the answer changes. */
async function allIsSent() {
  while (sendings.isUnderWay()) {
    await sendings.settled();
    await clock.sleep(0);
  }
}

/** Puts a contract's login in place of the present one, unless the member has left meanwhile. */
async function updateState(...login: Parameters<typeof actFor>) {
  const holder = holderIdentity();
  dispatch(setAuthLoading(true));
  await allIsSent();
  if (holderIdentity() === holder) actFor(...login);
}

/**
 * Acts for another contract from now on. When that fails, everything stays as it is. Nothing more is
 * sent for one that `isRemoved`, and it is left once, by whoever is the first to find out.
 */
async function switchTo(contrato: Contrato, isRemoved = false): Promise<Outcome> {
  if (!contrato.id) return failure();
  const holder = holderIdentity();
  const former = memberIdentity();
  dispatch(setAuthLoading(true));
  const login = await attempt(() => loginContrato(contrato.id));
  if (holderIdentity() !== holder) return { ...failure(), dropped: true };
  if (isRemoved && memberIdentity() !== former) return { ...failure(), dropped: true };

  if (login.ok) {
    if (isRemoved) actFor(...login.data, contrato);
    else await updateState(...login.data, contrato);
    return login;
  }
  dispatch(setAuthLoading(false));
  return tell(login);
}

export const logarContrato = (contrato: Contrato) => learnIfRefused(switchTo(contrato), renewList);

/**
 * A member whose contract is not in the list is taken to the main one, and told so unless they have
 * removed it here themselves. True when that happened.
 */
async function followList(list: Contrato[], isOwnChange = false) {
  dispatch(setContratos(list));
  const main = list.find(({ principal }) => principal);
  if (!main || list.some(isContratoSelecionado) || !(await switchTo(main, true)).ok) return false;
  if (!isOwnChange) say('warning', REMOVED);
  return true;
}

interface LoadOptions {
  /** The member has just removed a contract on this phone. */
  isOwnChange?: boolean;
  /** The screen in view is the login's, not a contract's: it stays after a switch. */
  stays?: boolean;
  quiet?: boolean;
}

/** Whatever the member has opened was opened for the other contract. */
const goHome = () => openFromAnywhere('Home', undefined);

const beginList = inOrder();

/** What each login has let go of here: services may list it for some seconds more. */
const removed = new WeakMap<object, number[]>();

const removedHere = () => removed.get(holderIdentity()) ?? [];

/** Loads the contracts, and leaves one that is no longer among them. */
async function loadContratos({ isOwnChange, stays, quiet }: LoadOptions = {}) {
  const { isWanted } = presentAsker();
  const isNews = beginList();
  const gone = isOwnChange || multicontratos.mayLag() ? removedHere() : [];
  const answer = await getContratosAdicionados(quiet);
  // An older list lacks what was added since.
  if (!answer.ok || !isWanted() || !isNews()) return answer;
  const list = answer.data.filter(({ id }) => !gone.includes(id));
  // One that was added just now may be missing still: the last look decides.
  if (!isOwnChange && multicontratos.mayLag() && !list.some(isContratoSelecionado)) return answer;
  if ((await followList(list, isOwnChange)) && !stays) goHome();
  return answer;
}

/** After a change, also a refused one. What the home has asked for before counts no more. */
function renewList(quiet = true, added?: number) {
  removed.set(
    holderIdentity(),
    removedHere().filter((id) => id !== added),
  );
  return multicontratos.during(loadContratos({ stays: true, quiet }));
}

/**
 * The back end takes the tokens of the contract acted for no more: another phone may have removed it.
 * The login and its main contract are still there then.
 */
export async function leaveRemoved() {
  const main = getState().contratos.find(({ principal }) => principal);
  if (!main || isContratoSelecionado(main)) return;
  const list = await quietly(() => getContratosAdicionados(true));
  if (list.ok && (await quietly(() => followList(list.data)))) goHome();
}

/** Lets go of a removed contract at once: its tokens are dead, and the new list may never come. */
async function letGo(id: number) {
  // A list that is on its way has it still.
  beginList()();
  removed.set(holderIdentity(), [...removedHere(), id]);
  await removeCacheUser(id).catch(() => {});
  await followList(
    getState().contratos.filter((each) => each.id !== id),
    true,
  );
  await loadContratos({ isOwnChange: true, stays: true, quiet: true });
}

const forgetContrato = (id: number) => void multicontratos.during(letGo(id));

/** The contract acted for. It stays the same when its tokens are renewed. */
export const useIdContrato = () =>
  useAppSelector(({ auth, beneficiario: { usuario } }) => auth.id ?? usuario?.id);

/** The contracts of this login, and the way from one to the other. */
export function useMulticontrato() {
  const contratos = useAppSelector((state) => state.contratos);
  return { contratos, loadContratos, renewList, logarContrato, updateState, forgetContrato };
}
