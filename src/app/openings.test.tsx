/*
 * Checks what the app asks the back end when it opens with a session left from before, and how it
 * copes with lost lines and failed answers. Tests that begin with reopen sign in, let the state be
 * saved, empty the request log and then draw the app, so counts start at the opening. They change
 * the member at the back end behind the app's back, then compare the log, the store and the
 * toasts. Time moves by hand through advance, and away(0) plays leaving the app and coming
 * straight back.
 */
import { apiClient } from '@/core/http';
import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import { updateTag } from '@/features/notifications';
import { logarContrato } from '@/features/profile/contracts/useMulticontrato';
import {
  act,
  advance,
  away,
  backend,
  currentRoute,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  waitFor,
} from '@/testing';
import { start } from './start';

const RECORD = '/jwt/app/v1/configuracao/BENEFICIARIO';
const MARINA = 501;

/**
 * Matches the end of the path, so a short piece such as '/v1/contratos' will do. The count
 * includes requests that got no answer.
 */
const asked = (about = RECORD) => backend.log.filter(({ path }) => path.endsWith(about)).length;
const numbers = () => getState().beneficiario.cartoes?.map(({ numero }) => numero);

/** The app opens as Marina left it. */
async function reopen(prepare = () => {}, leave: () => Promise<unknown> = async () => {}) {
  const stopSaving = await start().restored;
  await signIn('marina');
  await leave();
  // Saving has to be finished before the app is drawn, as the opening builds on what was stored.
  // The log is emptied and prepare runs after the sign-in, so that sign-in neither counts nor uses
  // up the prepared answers.
  await stopSaving();
  backend.log.length = 0;
  prepare();
  await renderApp();
}

it('learns once at each opening what became of the member elsewhere', async () => {
  await reopen();
  await waitFor(() => expect(asked()).toBe(1));
  await away(0);

  // With one card left at the back end, the store can show that single number only after a new
  // record has arrived.
  const [card] = backend.world.member(MARINA)?.record.cartoes ?? [];
  backend.change(MARINA, { record: { cartoes: card && [card] } });
  // The token has expired too, and its renewal brings the record.
  await advance(HOUR + 1);
  await away(0);
  await waitFor(() => expect(numbers()).toEqual([card?.numero]));
  await away(0);
  // One request at the opening and one after the hour. The renewal already reloads the record, so
  // followOpening, finding another token than before, must not ask a second time.
  expect(asked()).toBe(2);
  expect(asked('/verificar-versao/beneficiario')).toBe(2);
  expect(asked('/v1/contratos')).toBe(2);
});

it('learns what became of a change that nobody heard back from', async () => {
  await reopen();
  await waitFor(() => expect(asked()).toBe(1));
  const [card] = backend.world.member(MARINA)?.record.cartoes ?? [];
  backend.change(MARINA, { record: { cartoes: card && [card] } });
  // It is sent twice.
  for (const _ of ['first', 'second']) loseAnswer(/checkInOut$/);
  // The line is still dead at the first look, though the phone has not noticed.
  backend.answer({ method: 'GET', path: RECORD, drop: true });
  await act(() => updateTag('notificacao_cartao', false));
  await advance(3000);
  // The second request is the dropped one, after 3 seconds. The third, 12 seconds later, gets
  // through and brings both the single card and the tag.
  await waitFor(() => expect(asked()).toBe(2));
  await advance(12_000);
  await waitFor(() => expect(numbers()).toEqual([card?.numero]));
  expect(asked()).toBe(3);
  const topic = { nomeTag: 'notificacao_cartao', valorTag: 'false' };
  await waitFor(() => expect(getState().configuracoes.notificacoes.tags).toContainEqual(topic));
});

it.each([
  ['once, where the back end is in trouble', 500, 1],
  ['three times, where a gateway gets no answer', 502, 3],
])('asks what became of such a change %s', async (_, status, times) => {
  await reopen();
  await waitFor(() => expect(asked()).toBe(1));
  backend.answer({ method: 'DELETE', path: 'x/y', status: 500 });
  backend.answer({ method: 'GET', path: RECORD, status, times: 9 });
  await act(() => apiClient.delete('x/y', { ifLost: 'unknown' }));
  for (const pause of [3000, 12_000, 48_000]) await advance(pause);
  // The opening accounts for one request. A 500 ends the asking after one more, making 2, while a
  // 502 is tried after each of the three pauses, making 4. The prepared answer is good for 9
  // requests, so it cannot run out first.
  expect(asked()).toBe(1 + times);
});

it('keeps a version of which the back end has nothing to say', async () => {
  const path = '/seguranca/verificar-versao/beneficiario';
  // The answer has a status but no body. It is prepared twice so that a needless second request
  // would meet the same answer and show up in the count.
  await reopen(() => backend.answer({ method: 'POST', path, status: 200, times: 2 }));
  await waitFor(() => expect(asked(path)).toBe(1));
  await advance(100);
  expect([asked(path), toasts()]).toEqual([1, []]);
});

it('leads from an outdated version to its page in the store, whatever the link is', async () => {
  const linkDownload = 'market://details?id=br.app';
  // The refusal comes as the text 'false', not as a boolean, and the link has no web scheme. It
  // must reach the phone unchanged.
  const body = { ok: 'false', linkDownload };
  const path = '/seguranca/verificar-versao/beneficiario';
  await reopen(() => backend.answer({ method: 'POST', path, status: 200, body }));
  await press('Atualizar');
  await waitFor(() => expect(phone.calls('links.open')[0]?.args).toEqual([linkDownload, 'app']));
});

it('says that the contract acted for was removed elsewhere meanwhile', async () => {
  const rui = { id: 777, nomePlano: 'PLANO VIDA', contrato: '222', principal: false };
  const remove = () => {
    const member = backend.world.member(rui.id);
    if (member) backend.world.remove(member);
  };
  // The order matters: the state is saved while acting for contract 777, and that member is
  // removed before the app is drawn. The opening then has to fall back to the account holder.
  await reopen(remove, () => logarContrato(rui));
  await screen.findByText('Olá Marina');
  expect(toasts()).toEqual([expect.stringMatching(/^Este contrato foi removido/)]);
});

it('learns it as soon as there is a signal, where it was opened without one', async () => {
  await reopen(() => {
    phone.answer('network.online', false);
    backend.answer({ method: 'GET', path: RECORD, drop: true });
  });
  await waitFor(() => expect(asked()).toBe(1));
  // Nothing but the signal changes here, so the second request must come from the phone being
  // online again.
  await act(async () => phone.set({ online: true }));
  await waitFor(() => expect(asked()).toBe(2));
});

it('draws nothing anew for a record that is as it was, and says nothing without a line', async () => {
  // The token outlives the hour that makes the record old, so what follows tests the reload
  // without a renewal.
  backend.change(MARINA, { expiresIn: 24 * 3600 });
  await reopen();
  const before = getState().beneficiario;
  await waitFor(() => expect(asked()).toBe(1));
  await screen.findByText('Olá Marina');
  // Compares identity, not content: an equal copy in the store would make whatever reads it draw
  // again.
  expect(getState().beneficiario).toBe(before);

  backend.answer({ method: 'GET', path: RECORD, drop: true });
  await advance(HOUR + 1);
  await away(0);
  await waitFor(() => expect(asked()).toBe(2));
  expect([currentRoute().name, toasts()]).toEqual(['Home', []]);
  await away(0);
  // The dropped reload leaves the record old, so coming back once more asks again.
  await waitFor(() => expect(asked()).toBe(3));
});

it('still knows where it is once Android has drawn it anew, as for larger texts', async () => {
  await renderApp();
  // Taken before the second render, after which screen stands for the new tree. Unmounting the
  // former tree last must not take the navigation away from the newer one.
  const former = screen.unmountAsync;
  await renderApp();
  await former();
  expect(currentRoute().name).toBe('Login');
});
