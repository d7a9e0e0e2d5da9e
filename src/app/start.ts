import { onRenewal } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { getBeneficiario, memberExpected, onSignIn } from '@/core/session';
import { memberIdentity } from '@/core/session/tokens';
import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { home } from '@/features/home/feature';
import { limparIgnoreOrientacoes } from '@/forms/attachments/photoGuidance';
import { cookies } from '@/platform/cookies';
import { files } from '@/platform/files';
import { handedOver } from './features';
import { createStore, restore } from './store';

/** What a member leaves on the phone, whichever feature they used. */
const COMMON_CLEAN_UPS = [
  limparIgnoreOrientacoes,
  cookies.clear,
  () => files.clear('documents'),
  () => files.clear('temporary'),
  () => files.clear('app'),
];

function beforeSignIn() {
  for (const prepare of handedOver('beforeSignIn')) prepare();
}

const afterSignIn = (record: Beneficiario) =>
  Promise.all(handedOver('afterSignIn').map((follow) => follow(record)));

/** Fresh tokens may bring other rights and data; whoever waited for them goes on meanwhile. */
async function reloadMember(accessToken: string): Promise<void> {
  const member = memberIdentity();
  const before = getState().beneficiario;
  const record = await getBeneficiario(accessToken);
  if (!record.ok || memberIdentity() !== member) return;
  // What they waited to send may have changed the record: this answer would take that back.
  if (getState().beneficiario !== before) return reloadMember(accessToken);
  dispatch(beneficiario(record.data));
  await afterSignIn(record.data);
}

/** Joins the layers and brings the store back as the app was left. */
export function start() {
  onSignIn(beforeSignIn, afterSignIn);
  onRenewal((accessToken) => void reloadMember(accessToken));
  const cleanUps = [...handedOver('cleanUps'), ...COMMON_CLEAN_UPS];
  const store = createStore(cleanUps);
  void memberExpected
    .test()
    .then((isExpected) => (isExpected ? home.pages.Home.preload() : undefined));
  return { store, restored: restore(store, cleanUps) };
}

export type Started = ReturnType<typeof start>;
