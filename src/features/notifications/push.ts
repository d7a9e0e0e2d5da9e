import { ONESIGNAL_APP_ID } from '@/core/config';
import { apiClient, inOrder, service, success } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { memberIdentity, whileMemberStays } from '@/core/session/tokens';
import { dispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { type Answer, permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { setTag, setTagsNotificacoes, type TagNotificacao } from './slice';
import { notificacoes } from './topics';

/** Tags of earlier versions; the member's topics are kept by the back end now. */
const OLD_TAGS = [
  'ambiente',
  'notificacao_campanha_institucional',
  'informacao_intercambio',
  'notificacao_autorizacoes',
  'notificacao_carta_permanencia',
  'notificacao_carta_campanha_institucional',
  'notificacao_cartao',
  'notificacao_noticias',
  'notificacao_carta_inadimplencia',
];

let suppressedPage: string | undefined;

/** While a page is set, its notifications stay hidden in the foreground: it shows them itself. */
export function setNotificationSuppressionRoute(page?: string) {
  suppressedPage = page;
}

/** A sign-out has switched the notifications off. */
async function switchOn(allowed: Promise<Answer>) {
  const member = memberIdentity();
  if ((await allowed) === 'granted' && memberIdentity() === member) await push.switchOn();
}

export function onesignalInit() {
  push.start(ONESIGNAL_APP_ID);
  switchOn(permissions.request('notifications')).catch(() => {});
  push.onForeground(({ page }) => {
    notificacoes.changed();
    return !suppressedPage || page !== suppressedPage;
  });

  // Each contract has its own topics. A switch to it, unlike a sign-in, brings none.
  const { auth, beneficiario, configuracoes } = getState();
  if (auth.id && configuracoes.notificacoes.tags.length === 0) void registerForPush(beneficiario);
}

export function logoutOnesignal() {
  // A sign-out that was cut short is finished at the next start, before anybody signs in.
  push.start(ONESIGNAL_APP_ID);
  return push.signOut();
}

const salvarDeviceId = service(
  '/notificacao-push/app/v1/onesignal',
  async (url, email: string | undefined, oneSignalId: string | undefined) => {
    if (!oneSignalId) return success([]);
    return apiClient.list<TagNotificacao>(url, {
      method: 'POST',
      data: {
        email,
        oneSignalId,
        plataforma: device.os,
        fabricante: device.maker,
        modelo: device.modelName,
      },
      quiet: true,
    });
  },
);

/** Milliseconds between two questions for the phone's id, and how often it is asked for. */
const PAUSE = 5000;
const TRIES = 13;

/** After an installation the push service gets its id only seconds later. */
async function findDeviceId(onLate: () => void) {
  const dropForFormer = whileMemberStays();
  let id = await push.deviceId();
  for (let tries = 1; !id && tries < TRIES; tries += 1) {
    onLate();
    await clock.sleep(PAUSE);
    dropForFormer();
    id = await push.deviceId();
  }
  dropForFormer();
  return id;
}

/** Switches a topic on or off for this phone. The store is its caller's to change. */
export const updateTag = service(
  '/notificacao-push/app/v1/onesignal/checkInOut',
  async (url, nomeTag: string, active: boolean) =>
    apiClient.put(url, {
      data: { nomeTag, oneSignalId: await push.deviceId(), active },
      ifText: {},
      ifLost: 'again',
      sets: nomeTag,
      hideSupport: true,
    }),
);

/** Registers this phone for the member; resolves to their topics, or to nothing when it failed. */
async function checkTags({ usuario, singular }: Beneficiario, onLate: () => void) {
  const member = memberIdentity();
  try {
    push.start(ONESIGNAL_APP_ID);
    // All are asked for at once, so that a sign-out comes after the last of them.
    void push.removeTags(...OLD_TAGS);
    switchOn(permissions.check('notifications')).catch(() => {});
    if (usuario?.id != null) void push.setUser(String(usuario.id));
    const tags = { cartao: usuario?.cartao, singular: singular?.codigo };
    const present = Object.entries(tags).filter((tag): tag is [string, string] => Boolean(tag[1]));
    await push.setTags(Object.fromEntries(present));
    if (memberIdentity() !== member) return undefined;
    const topics = await salvarDeviceId(usuario?.email, await findDeviceId(onLate));
    return topics.ok ? topics.data : undefined;
  } catch {
    return undefined;
  }
}

/** A sign-in waits no longer for a push service that doesn't answer, and for a late id not at all. */
const LONGEST_WAIT = 5000;

const storedTags = () => getState().configuracoes.notificacoes.tags;

const begin = inOrder();

/** Topics as a registration has told them. What else is new in the store was switched. */
const told = new WeakSet<TagNotificacao>();

/** Topics that come after the wait are kept all the same, but for those switched meanwhile. */
export const registerForPush = (record: Beneficiario) =>
  new Promise<void>((resolve) => {
    const stopWaiting = clock.after(LONGEST_WAIT, resolve);
    const before = storedTags();
    const isNews = begin();
    void checkTags(record, resolve).then((tags) => {
      if (tags && isNews()) {
        const switched = storedTags().filter((tag) => !before.includes(tag) && !told.has(tag));
        for (const tag of tags) told.add(tag);
        dispatch(setTagsNotificacoes(tags));
        for (const tag of switched) dispatch(setTag(tag));
      }
      stopWaiting();
      resolve();
    });
  });
