/*
 * Checks what of a session survives a restart, a sign-out or a change of member, above all when
 * the phone's storage fails, hangs or holds odd data. A restart is played without drawing
 * anything: the former store stops saving, and start builds a new one over the same simulated
 * storage. Calls of the phone are made to fail or hang by name and released later, so a test can
 * let storage recover between two starts. The results are read from the store, the token helpers,
 * the stored keys and the back end's log.
 */
import { refreshTokenExpirado } from '@/core/http';
import { Dropped } from '@/core/http/outcome';
import { asHolder, login, memberToken, signOut } from '@/core/session';
import { getTokenUserPrincipal } from '@/core/session/tokens';
import { beneficiario, decreaseBadge, setBadge, toast } from '@/core/slices';
import { badgeText } from '@/core/slices/badge';
import { dispatch, getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import { setHideModalGuiaFacil } from '@/features/authorizations/slice';
import { setCartaoCompartilhado, token } from '@/features/card/slice';
import { logarContrato } from '@/features/profile/contracts/useMulticontrato';
import { getRedesSociais } from '@/features/sign-in/services';
import { files } from '@/platform/files';
import { phone } from '@/platform/phone';
import { secureStorage } from '@/platform/secureStorage';
import { advance, backend, signIn, waitFor } from '@/testing';
import { start } from './start';

const RUI = { id: 777, nomePlano: 'PLANO VIDA', contrato: '222', principal: false };

let stopSaving: () => Promise<void>;

async function restart() {
  // The former store must have stopped first, since both write to the same 'root' entry. On the
  // very first run there is none to stop.
  await stopSaving?.();
  stopSaving = await start().restored;
}

beforeEach(restart);
// The next test has a fresh phone.
afterEach(() => stopSaving());

it('comes back signed in after a restart, with a card token that ends when it did', async () => {
  await signIn('marina');
  const cartao = '01000000000123458';
  dispatch(token({ cartao, token: { token: '123456', tempoExpiracao: 60_000 } }));
  dispatch(setCartaoCompartilhado({ cpf: '12345678909', codigoAcesso: 'segredo' }));
  // tempoExpiracao is a duration of 60,000 ms, from which the stored token gets a fixed end,
  // dataExpiracao. Comparing the whole token after the restart shows that the minute does not
  // begin again.
  const issued = getState().cartaoVirtual.token[cartao];
  await restart();

  const tree = getState();
  expect(tree.auth.isAuthenticated).toBe(true);
  expect(tree.beneficiario.usuario?.nome).toBe('Marina Souza Prado');
  expect(issued?.dataExpiracao).toBeDefined();
  expect(tree.cartaoVirtual.token[cartao]).toEqual(issued);
  // The shared card with its access code is not among the saved slices, so it starts empty.
  expect(tree.cartaoCompartilhado).toEqual({});
});

it('starts without the tokens of a sign-in that was never finished', async () => {
  // login alone fetches tokens without completing the sign-in. They are usable at once, but the
  // next start has to drop them from memory and storage.
  await login({ username: 'marina@example.com', password: 'abc12345' });
  expect(memberToken()).toBeDefined();
  await restart();
  expect(memberToken()).toBeUndefined();
  expect(await secureStorage.keys()).toEqual(['root']);
});

it('keeps nothing of a sign-in that ended with the first thing that it stored', async () => {
  await stopSaving();
  // Plays an app that ended right after its first write: an entry for a member exists, but no
  // session belongs to it.
  await secureStorage.set('cacheUser-502', '{}');
  await restart();
  await waitFor(async () => expect(await secureStorage.keys()).toEqual(['root']));
});

it('acts for who has signed in, not for who went back before the end of it', async () => {
  await login({ username: 'marina@example.com', password: 'abc12345' });
  await signIn('carla');
  // Two sign-ins overlap here. The principal's token must be the one of the second member, not
  // left over from the first.
  expect(getTokenUserPrincipal()?.access_token).toBe(memberToken());
});

/** Changes what is saved, between two runs of the app. */
async function rewrite(
  change: (saved: { session: object; tree: Record<string, unknown> }) => void,
) {
  // Saving stops before the entry is read, or the running store could write over the change.
  await stopSaving();
  const saved = JSON.parse((await secureStorage.get('root')) ?? '');
  change(saved);
  await secureStorage.set('root', JSON.stringify(saved));
}

it("takes over an earlier version's state, which had an entry for each key", async () => {
  await signIn('marina');
  const { usuario, cartoes } = getState().beneficiario;
  const token = memberToken();
  await stopSaving();
  const { session, tree } = JSON.parse((await secureStorage.get('root')) ?? '');
  // The access token in 'root:auth' differs on purpose from the separate token entry, which has to
  // win. The badge entry is cut off in the middle of its JSON and must not keep the others from
  // being read.
  const entries = {
    token,
    refresh_token: session.refresh_token,
    user_token: JSON.stringify({ access_token: 'expired', refresh_token: 'refresh-103' }),
    'root:auth': JSON.stringify({ ...tree.auth, accessToken: 'renewed since' }),
    'root:beneficiario': JSON.stringify({ usuario, cartoes }),
    'root:badge': '{"notific',
  };
  for (const [key, text] of Object.entries(entries)) await secureStorage.set(key, text ?? '');
  await secureStorage.remove('root');
  await restart();

  expect(getState()).toMatchObject({ auth: { accessToken: token }, beneficiario: { cartoes } });
  expect(memberToken()).toBe(token);
  expect(getTokenUserPrincipal()?.refresh_token).toBe('refresh-103');
  // The second start shows that what was taken over has been saved in the new form too. After the
  // sign-out, none of the old entries may be left beside 'root'.
  await restart();
  expect(getState().beneficiario.cartoes).toEqual(cartoes);
  await signOut();
  await restart();
  expect(await secureStorage.keys()).toEqual(['root']);
});

// Each row gives a key, what was saved under it and what the store shows after the start. Values
// of the wrong kind give way to the initial ones, as 'sim' does to true, and missing parts are
// filled in: a saved tema stays and gains an empty list of tags.
it.each([
  ['cartoesBloqueados', { lista: [] }, []],
  ['cartaoVirtual', { token: null }, { token: {} }],
  ['configuracoes', { tema: 'claro' }, { tema: 'claro', notificacoes: { tags: [] } }],
  ['tour', 'sim', true],
  ['badge', { notificacoes: 3 }, { notificacoes: 3 }],
] as const)('starts with a whole %s whatever another version saved', async (key, saved, shown) => {
  await signIn('marina');
  await rewrite(({ tree }) => {
    tree[key] = saved;
  });
  await restart();
  expect(getState()[key]).toEqual(shown);
});

it('starts signed out while the storage cannot be read, and forgets nothing over it', async () => {
  await signIn('marina');
  phone.fail('secureStorage.get', 'failed');
  await restart();
  // The start goes on signed out, but that empty state must not replace the saved one, as the next
  // start shows.
  expect(getState().auth).toEqual({});
  phone.release('secureStorage.get');
  await restart();
  expect(getState().auth.isAuthenticated).toBe(true);
});

it('signs in even when the storage takes nothing more', async () => {
  // Fails before the sign-in, so no token can be stored and the session has to live in memory.
  phone.fail('secureStorage.set', 'failed');
  await signIn('marina');
  expect(getState().auth.isAuthenticated).toBe(true);
  expect(memberToken()).toBe(getState().auth.accessToken);
});

it('goes on as the account holder though the storage takes nothing', async () => {
  phone.fail('secureStorage.set', 'failed');
  await signIn('marina');
  // Gives the outcome of a request and the id of the member in whose name it was sent, as the back
  // end logged it.
  const asked = async () => {
    const { ok } = await getRedesSociais();
    return [ok, backend.log.at(-1)?.credential];
  };
  expect(await asked()).toEqual([true, 501]);
  expect(await logarContrato(RUI)).toMatchObject({ ok: true });
  // The app now acts for contract 777, yet this request still goes out as the holder, 501. It must
  // also succeed after that holder's tokens are revoked, with nothing in storage to fall back on.
  expect(await asked()).toEqual([true, 501]);
  backend.revoke(501);
  expect(await asked()).toEqual([true, 501]);
});

it('signs out even when the storage keeps the tokens, and does not come back with them', async () => {
  await signIn('marina');
  // Removing fails while writing still works, so the tokens stay in storage after the sign-out.
  // The next start must not take them up again.
  phone.fail('secureStorage.remove', 'failed');
  await signOut();
  expect(getState().auth).toEqual({});
  await restart();
  expect(getState().auth).toEqual({});
  expect(memberToken()).toBeUndefined();
});

it('finishes at the next start what the storage refused at a sign-out', async () => {
  await signIn('marina');
  await files.write('documents', 'extrato.pdf', { base64: '' });
  await restart();
  const refusing = ['secureStorage.set', 'secureStorage.remove', 'files.clear'];
  for (const call of refusing) phone.fail(call, 'failed');
  await signOut();
  // With all three calls still refusing, this start must already come up signed out. The one after
  // the release finishes the work, removing the entries and the files.
  await restart();
  expect(getState().auth).toEqual({});

  for (const call of refusing) phone.release(call);
  await restart();
  expect(getState().auth).toEqual({});
  expect((await secureStorage.keys()).filter((key) => key !== 'root')).toEqual([]);
  await waitFor(() => expect(phone.files()).toEqual([]));

  // The clean-up must be over for good: if it ran again at the next start, it would end this new
  // session.
  await signIn('marina');
  await restart();
  expect(getState().auth.isAuthenticated).toBe(true);
});

it.each([
  ['a sign-out that the storage refused', 'secureStorage.remove', signOut],
  ['a start at which it could not be read', 'secureStorage.get', restart],
])(
  'leaves the next member neither the name nor the files of the former one after %s',
  async (_, call, leave) => {
    await signIn('marina');
    asHolder();
    await files.write('documents', 'extrato.pdf', { base64: '' });
    phone.fail(call, 'failed');
    await leave();
    // Storage works again before the next member signs in, so it falls to that sign-in to remove
    // what was left behind.
    phone.release(call);

    await signIn('carla');
    expect(phone.files()).toEqual([]);
    expect(getTokenUserPrincipal()?.access_token).toBe(memberToken());
    const kept = (await secureStorage.keys()).filter((key) => key.startsWith('cacheUser-'));
    // One entry remains, and it carries the id of the member who is signed in now.
    expect(kept).toEqual([`cacheUser-${getState().beneficiario.usuario?.id}`]);
  },
);

it('waits once for a storage that hangs, and loses no session over it', async () => {
  await signIn('marina');
  await stopSaving();
  phone.clock.pause();
  // Tells whether a promise settles within 10 seconds of simulated time. The clock is paused, so
  // nothing but advance moves it.
  const ended = async (waiting: Promise<unknown>) => {
    let hasEnded = false;
    void waiting.then(() => {
      hasEnded = true;
    });
    // What comes before the wait takes no time.
    await advance(0);
    await advance(10_000);
    return hasEnded;
  };

  phone.hang('secureStorage.get');
  // Calls start directly, since the promise is needed while it is still pending and saving has
  // been stopped above.
  const started = start().restored;
  expect(await ended(started)).toBe(true);
  expect(getState().auth).toEqual({});
  phone.release('secureStorage.get');
  // This start has its own way to stop saving, which the next restart must call.
  stopSaving = await started;
  await restart();
  expect(getState().auth.isAuthenticated).toBe(true);

  // Two calls hang, but the sign-out gets the same 10 seconds as a single one, so it may not wait
  // the full time for each in turn.
  for (const call of ['keys', 'remove']) phone.hang(`secureStorage.${call}`);
  expect(await ended(signOut())).toBe(true);
  expect(getState().auth).toEqual({});
});

it('asks nothing in the name of somebody who is leaving', async () => {
  await signIn('marina');
  const leaving = signOut();
  // The sign-out has begun but is not awaited yet. Acting as the holder must throw at once instead
  // of sending a request with tokens that are about to go.
  expect(asHolder).toThrow(Dropped);
  await leaving;
});

it('renews the token at the start only once its time has passed', async () => {
  await signIn('marina');
  // Recognises a renewal by its body, which mentions refresh_token.
  const renewals = () =>
    backend.log.filter(({ body }) => JSON.stringify(body)?.includes('refresh_token')).length;
  await refreshTokenExpirado();
  expect(renewals()).toBe(0);
  // An hour is 3,600,000 ms, so this is 100 seconds past it. Before that, the same call sends
  // nothing.
  phone.clock.advance(3_700_000);
  await refreshTokenExpirado();
  expect(renewals()).toBe(1);
});

it('goes on with the refresh token it has where renewals bring no other, also after a restart', async () => {
  await signIn('marina');
  // Every answer that brings an access token loses its refresh token, so the one from the sign-in
  // has to serve again. The second round starts from a restart and thus depends on that token
  // having been saved.
  backend.rewrite = (answer) =>
    'access_token' in Object(answer) ? { ...Object(answer), refresh_token: null } : answer;
  for (const _ of ['first', 'second']) {
    const former = memberToken();
    phone.clock.advance(2 * HOUR);
    await refreshTokenExpirado();
    expect(memberToken()).not.toBe(former);
    expect(await getRedesSociais()).toMatchObject({ ok: true });
    await restart();
    expect(getState().auth.accessToken).toBe(memberToken());
  }
});

it('keeps nothing of one member for the next, but preferences', async () => {
  await signIn('marina');
  dispatch(setBadge({ notificacoes: 3 }));
  dispatch(setHideModalGuiaFacil(true));
  const { usuario } = getState().beneficiario;
  // A copied usuario with the same id is still the same member, so the badge stays.
  dispatch(beneficiario({ ...getState().beneficiario, usuario: usuario && { ...usuario } }));
  expect(getState().badge).toEqual({ notificacoes: 3 });

  // Another id resets the badge but spares the hidden hint, which belongs to the login. The
  // sign-out below resets the hint too.
  dispatch(beneficiario({ usuario: usuario && { ...usuario, id: 777 } }));
  expect(getState().badge).toEqual({});
  expect(getState().liberacaoGuia.hideModalGuiaFacil).toBe(true);
  await signOut();
  expect(getState().beneficiario).toEqual({});
  expect(getState().liberacaoGuia.hideModalGuiaFacil).toBe(false);
  expect(getState().tour).toBe(true);
});

it('queues a message once, and shows only counts that say something', () => {
  dispatch(toast({ message: 'Pronto', type: 'success' }));
  // The text alone decides whether a message is a repeat. The different type does not make it a
  // new one.
  dispatch(toast({ message: 'Pronto', type: 'error' }));
  expect(getState().toast).toHaveLength(1);

  dispatch(setBadge({ a: 1, b: '!', c: '' }));
  // Key a falls from 1 to 0 and then shows nothing, like the empty c and the unknown d. The '!' of
  // b is not a number and is shown as it is.
  for (const key of ['a', 'c', 'd']) dispatch(decreaseBadge(key));
  const { a, b, c, d } = getState().badge;
  expect([a, b, c, d].map(badgeText)).toEqual([undefined, '!', undefined, undefined]);
});

it("takes the member's files and what the web has left off the phone at sign-out", async () => {
  await signIn('marina');
  await files.write('documents', 'extrato.pdf', { base64: '' });
  await files.write('temporary', 'laudo.pdf', { base64: '' });
  await files.write('app', '31.pdf', { base64: '' });
  await signOut();
  // One file lies in each of the three folders. The clearing may still be going on when signOut
  // returns, hence the wait.
  await waitFor(() => expect(phone.files()).toEqual([]));
  expect(phone.calls('webData.clear')).toHaveLength(1);
});
