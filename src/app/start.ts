import { onRenewal } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { getBeneficiario, onSignIn } from '@/core/session';
import { memberIdentity } from '@/core/session/tokens';
import { beneficiario } from '@/core/slices';
import { dispatch } from '@/core/store';
import { limparIgnoreOrientacoes } from '@/forms/attachments/photoGuidance';
import { handedOver } from './features';
import { createStore, restore } from './store';

function beforeSignIn() {
  for (const prepare of handedOver('beforeSignIn')) prepare();
}

const afterSignIn = (record: Beneficiario) =>
  Promise.all(handedOver('afterSignIn').map((follow) => follow(record)));

/** Fresh tokens may bring other rights and data; whoever waited for them goes on meanwhile. */
async function reloadMember(accessToken: string) {
  const member = memberIdentity();
  const record = await getBeneficiario(accessToken);
  if (!record || memberIdentity() !== member) return;
  dispatch(beneficiario(record));
  await afterSignIn(record);
}

/** Joins the layers and brings the store back as the app was left. */
export function start() {
  onSignIn(beforeSignIn, afterSignIn);
  onRenewal((accessToken) => void reloadMember(accessToken));
  const store = createStore([...handedOver('cleanUps'), limparIgnoreOrientacoes]);
  return { store, restored: restore(store) };
}

export type Started = ReturnType<typeof start>;
