import { getNetworkStateAsync } from 'expo-network';
import { network } from './network.native';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(),
  addNetworkStateListener: () => ({ remove() {} }),
}));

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
