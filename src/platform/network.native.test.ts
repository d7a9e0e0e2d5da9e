import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { phone } from '@/platform/phone';
import { network } from './network.native';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(),
  addNetworkStateListener: jest.fn(() => ({ remove() {} })),
}));

afterEach(() => phone.reset());

test('a Wi-Fi that filters is a line to send by, though the phone sees no internet behind it', async () => {
  const state = { isConnected: true, isInternetReachable: false };
  jest.mocked(getNetworkStateAsync).mockResolvedValue(state);
  const followed = new Promise((resolve) => void network.onOnline(resolve));

  expect(await network.online()).toBe(true);
  expect(await network.reachable()).toBe(false);
  expect(await followed).toBe(false);

  jest.mocked(getNetworkStateAsync).mockResolvedValue({ ...state, isConnected: false });
  expect(await network.online()).toBe(false);
});

test('an Android that calls a line lost, or says nothing more, is asked once more', async () => {
  const told: boolean[] = [];
  const answer = (isConnected: boolean) =>
    jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected });
  async function wait() {
    phone.clock.advance(3000);
    await new Promise(setImmediate);
  }
  phone.clock.pause();
  answer(true);
  const end = network.onOnline((isOnline) => told.push(isOnline));
  const tell = jest.mocked(addNetworkStateListener).mock.lastCall?.[0];

  tell?.({ isConnected: false });
  expect(told).toEqual([false]);
  await wait();
  expect(told).toEqual([false, true]);

  answer(false);
  tell?.({ isConnected: false });
  await wait();
  expect(told).toEqual([false, true, false]);
  answer(true);
  await wait();
  expect(told).toHaveLength(3);
  phone.emit('appEvents.onState', 'active');
  await wait();
  expect(told).toEqual([false, true, false, true]);

  tell?.({ isConnected: false });
  end();
  jest.mocked(getNetworkStateAsync).mockClear();
  await wait();
  expect(getNetworkStateAsync).not.toHaveBeenCalled();
});
