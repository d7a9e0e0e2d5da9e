import { onRenewal } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { limparAvaliacoes } from '@/core/reviews';
import { getBeneficiario, onSignIn } from '@/core/session';
import { memberIdentity } from '@/core/session/tokens';
import { beneficiario } from '@/core/slices';
import { type AppDispatch, dispatch } from '@/core/store';
import { clearCartaoTokens } from '@/features/card/slice';
import { checkTags } from '@/features/home/push';
import {
  limparIgnore,
  limparNpsIgnore,
  limparStoragePermissaoAcesso,
  logoutOnesignal,
} from '@/features/home/signOut';
import { setTagsNotificacoes } from '@/features/home/slice';
import { limparIgnoreOrientacoes } from '@/forms/attachments/photoGuidance';
import { files } from '@/platform/files';
import { createStore, restore } from './store';

/** What a member leaves behind on the phone, cleaned away when they sign out. */
const CLEAN_UPS = [
  () => files.clear('profile-photo'),
  logoutOnesignal,
  limparAvaliacoes,
  limparNpsIgnore,
  limparIgnore,
  limparIgnoreOrientacoes,
  limparStoragePermissaoAcesso,
];

async function registerForPush(send: AppDispatch, record: Beneficiario) {
  const tags = await checkTags(record);
  if (tags) send(setTagsNotificacoes(tags));
}

/** Fresh tokens may bring other rights and data; whoever waited for them goes on meanwhile. */
async function reloadMember(accessToken: string) {
  const member = memberIdentity();
  const record = await getBeneficiario(accessToken);
  if (!record || memberIdentity() !== member) return;
  dispatch(beneficiario(record));
  await registerForPush(dispatch, record);
}

/** Joins the layers and brings the store back as the app was left. */
export function start() {
  onSignIn((send) => send(clearCartaoTokens()), registerForPush);
  onRenewal((accessToken) => void reloadMember(accessToken));
  const store = createStore(CLEAN_UPS);
  return { store, restored: restore(store) };
}

export type Started = ReturnType<typeof start>;
