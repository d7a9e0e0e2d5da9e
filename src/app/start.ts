import { onRenewal, refreshTokenExpirado } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { noteNeeds } from '@/core/navigation';
import { isRecordOld, memberExpected, onSignIn, reloadRecord } from '@/core/session';
import { memberIdentity, memberToken } from '@/core/session/tokens';
import { home } from '@/features/home/feature';
import { limparIgnoreOrientacoes } from '@/forms/attachments/photoGuidance';
import { files } from '@/platform/files';
import { webData } from '@/platform/webData';
import { handedOver } from './features';
import { createStore, restore } from './store';

/** What a member leaves on the phone, whichever feature they used. */
const COMMON_CLEAN_UPS = [
  limparIgnoreOrientacoes,
  webData.clear,
  () => files.clear('documents'),
  () => files.clear('temporary'),
  () => files.clear('app'),
];

function beforeSignIn() {
  for (const prepare of handedOver('beforeSignIn')) prepare();
}

export const afterSignIn = (record: Beneficiario) =>
  Promise.all(handedOver('afterSignIn').map((follow) => follow(record)));

let reloading: object | undefined;

/** Learns quietly what has become of the member meanwhile: their record, and what follows from it. */
async function reloadMember() {
  const member = memberIdentity();
  if (reloading === member) return;
  reloading = member;
  const record = await reloadRecord({ quiet: true });
  if (reloading === member) reloading = undefined;
  if (record.ok) await afterSignIn(record.data);
}

/** At the start, and whenever the member comes back to an app that knows an old record. */
export async function followOpening() {
  if (!isRecordOld()) return;
  const token = memberToken();
  await refreshTokenExpirado().catch(() => {});
  // A renewal has asked for it.
  if (memberToken() === token) await reloadMember();
}

/** Joins the layers and brings the store back as the app was left. */
export function start() {
  onSignIn(beforeSignIn, afterSignIn);
  onRenewal(
    () => void reloadMember(),
    () => Promise.all(handedOver('onRefused').map((goOn) => goOn())),
  );
  for (const tests of handedOver('needs')) noteNeeds(tests);
  const cleanUps = [...handedOver('cleanUps'), ...COMMON_CLEAN_UPS];
  const store = createStore(cleanUps);
  const isExpected = memberExpected.test();
  void isExpected.then((isMember) => (isMember ? home.pages.Home.preload() : undefined));
  return { store, restored: restore(store, cleanUps, isExpected) };
}

export type Started = ReturnType<typeof start>;
