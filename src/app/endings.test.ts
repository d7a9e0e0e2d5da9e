// The app may end at any time, also between two writes of one and the same change.
import { apiClient, refreshToken } from '@/core/http';
import { asHolder, type Contrato, memberToken, signOut } from '@/core/session';
import { setBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { logarContrato } from '@/features/profile/contracts/useMulticontrato';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { backend, signIn } from '@/testing';
import { start } from './start';

const MARINA = 501;
const CARLA = 103;
const RUI: Contrato = { id: 777, nomePlano: 'PLANO VIDA', contrato: '222', principal: false };

let stopSaving: () => Promise<void>;

async function open() {
  const started = start();
  stopSaving = await started.restored;
  return started.store;
}

afterEach(() => stopSaving());

/** Notes in the tree whose it is. */
const mark = () => dispatch(setBadge({ of: getState().beneficiario.usuario?.id }));

/** The phone takes so many writes, of one value each. Returns how many it would take still. */
function endAfter(writes: number) {
  let left = writes;
  for (const place of [secureStorage, storage]) {
    const { set, remove } = place;
    const take = async (write: () => Promise<void>) => {
      left -= 1;
      if (left < 0) throw new Error('The app has ended');
      await write();
    };
    jest.spyOn(place, 'set').mockImplementation((key, text) => take(() => set(key, text)));
    jest.spyOn(place, 'remove').mockImplementation(async (...keys) => {
      await Promise.all(keys.map((key) => take(() => remove(key))));
    });
  }
  return () => left;
}

/** Whom the back end takes the app for. */
async function credential(as?: ReturnType<typeof asHolder>) {
  await apiClient.get('/beneficiario/app/v1/contratos', { quiet: true, clientConfig: as });
  return backend.log.at(-1)?.credential;
}

const SIGN_OUT = ['a sign-out', async () => {}, signOut, [MARINA]] as const;
const SIGN_IN = ['a sign-in', signOut, () => signIn('carla'), [CARLA]] as const;
const SWITCH = [
  'a contract switch',
  async () => {},
  () => logarContrato(RUI),
  [MARINA, RUI.id],
] as const;

describe.each([
  ['once all is done', () => {}],
  // As on a phone whose member looks elsewhere.
  ['at each step', () => phone.emit('appEvents.onState', 'background')],
])('saving %s', (_, save) => {
  it.each([SIGN_OUT, SIGN_IN, SWITCH])(
    'is whole and of one person after each write of %s',
    async (_name, prepare, change, people) => {
      for (let writes = 0, left = -1; left < 0; writes += 1) {
        phone.reset();
        backend.reset();
        await open();
        const pristine = getState();
        await signIn('marina');
        mark();
        await prepare();
        await stopSaving();
        const store = await open();

        const ending = endAfter(writes);
        store.subscribe(save);
        await change();
        if (memberToken()) mark();
        // Shorter than the pause before the state is saved.
        await clock.sleep(50);
        await stopSaving();
        left = ending();
        jest.restoreAllMocks();
        await open();

        const { auth, badge, beneficiario } = getState();
        const id = beneficiario.usuario?.id;
        if (auth.isAuthenticated) {
          expect(people).toContain(id);
          expect([undefined, id]).toContain(badge.of);
          expect(await credential()).toBe(id);
          await refreshToken();
          expect(await credential()).toBe(id);
          expect(await credential(asHolder())).toBe(people[0]);
        } else {
          expect([memberToken(), getState()]).toEqual([undefined, pristine]);
        }
        await stopSaving();
      }
    },
  );
});
