import { signOut } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import { push } from '@/platform/push';
import { act, advance, backend, phone, renderApp, signIn, waitFor } from '@/testing';
import { registerForPush, setNotificationSuppressionRoute } from './push';
import { setTag } from './slice';

const registrations = () =>
  backend.log.filter(({ path }) => path.endsWith('/onesignal')).map(({ body }) => body);
const topics = () => getState().configuracoes.notificacoes.tags;

/** Signs in while the push service is silent; resolves once the sign-in has stopped waiting. */
async function signInUnanswered() {
  phone.hang('push.setUser');
  await renderApp();
  const signedIn = jest.fn();
  await act(async () => void signIn('marina').then(signedIn));
  await waitFor(() => expect(phone.calls('push.setUser')).toHaveLength(1));
  await advance(5000);
  expect(signedIn).toHaveBeenCalled();
}

it('registers the phone at a sign-in, and keeps topics that come after the wait', async () => {
  await signInUnanswered();
  await act(async () => phone.release('push.setUser'));

  await waitFor(() => expect(topics()).not.toEqual([]));
  expect(phone.calls('push.setUser')[0]?.args).toEqual(['501']);
  expect(await push.tags()).toEqual({ cartao: '01000000000123458', singular: expect.any(String) });
  expect(registrations()).toEqual([
    {
      email: 'marina@example.com',
      oneSignalId: 'simulated-phone',
      plataforma: 'android',
      fabricante: 'Google',
      modelo: 'Pixel 8',
    },
  ]);
});

it('registers a phone that the push service knows only later, for who is there by then', async () => {
  phone.set({ hasPushId: false });
  await renderApp();
  // Nobody waits for it.
  await act(() => signIn('joao'));
  await act(() => signOut());
  await act(() => signIn('marina'));
  await advance(20_000);
  expect(registrations()).toEqual([]);

  phone.set({ hasPushId: true });
  await advance(5000);
  await waitFor(() => expect(topics()).not.toEqual([]));
  expect(registrations()).toEqual([expect.objectContaining({ email: 'marina@example.com' })]);
  await advance(60_000);
  expect(registrations()).toHaveLength(1);
});

describe('a registration', () => {
  const CARD = 'notificacao_cartao';
  const register = (isOn: boolean, delay: number) => {
    const body = [{ nomeTag: CARD, valorTag: String(isOn) }];
    backend.answer({ method: 'POST', path: 'notificacao-push/app/v1/onesignal', body, delay });
    return registerForPush(getState().beneficiario);
  };
  beforeEach(async () => {
    await renderApp('Home', { as: 'marina' });
    await waitFor(() => expect(topics()).not.toEqual([]));
  });

  it.each([
    ['first', 50, 100],
    ['last', 100, 1],
  ])('counts by when it was asked for, the earlier answer coming %s', async (_, early, late) => {
    await act(() => Promise.all([register(true, early), register(false, late)]));
    expect(topics()).toEqual([{ nomeTag: CARD, valorTag: 'false' }]);
  });

  it('takes no switch back that was pressed meanwhile, off and on again', async () => {
    const registered = register(false, 50);
    for (const isOn of [false, true]) dispatch(setTag({ nomeTag: CARD, valorTag: String(isOn) }));
    await act(() => registered);
    expect(topics()).toEqual([{ nomeTag: CARD, valorTag: 'true' }]);
  });
});

it('leaves nothing of a member who signed out while the push service was silent', async () => {
  await signInUnanswered();
  await act(async () => void signOut());
  await act(async () => phone.release('push.setUser'));
  await advance(1000);

  expect(await push.tags()).toEqual({});
  expect(registrations()).toEqual([]);
});

it('switches notifications on again for the next member, once the phone allows them', async () => {
  phone.set({ permissions: { notifications: 'blocked' } });
  await renderApp('Home', { as: 'marina' });
  await act(() => signOut());
  await act(() => signIn('joao'));
  expect(phone.calls('push.switchOn')).toEqual([]);

  phone.set({ permissions: { notifications: 'denied' } });
  await act(() => signOut());
  await act(() => signIn('marina'));
  await waitFor(() => expect(phone.calls('push.switchOn')).not.toEqual([]));
});

it('withholds in the foreground only the notifications of the page that shows them itself', async () => {
  await renderApp('Home', { as: 'marina' });
  const shown = () =>
    act(async () =>
      [{ page: 'Chat' }, { page: 'NoticiaPage' }, {}].map((data) =>
        phone.emit('push.onForeground', data),
      ),
    );

  setNotificationSuppressionRoute('Chat');
  expect(await shown()).toEqual([false, true, true]);
  setNotificationSuppressionRoute();
  expect(await shown()).toEqual([true, true, true]);
});
