import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { follow } from '@/platform/follow';
import type { Network } from '@/platform/network';
import { fromPhone } from '@/platform/phoneError';

const LONGEST_WAIT = 5000;

const isConnected = (state: NetworkState) => state.isConnected === true;
const isReachable = (state: NetworkState) =>
  isConnected(state) && state.isInternetReachable !== false;

const ask = (test: (state: NetworkState) => boolean) => () =>
  fromPhone(async () => test(await getNetworkStateAsync()), LONGEST_WAIT).catch(() => false);
const reachable = ask(isReachable);

function onChange(report: (online: boolean) => void) {
  const subscription = addNetworkStateListener((state) => report(isReachable(state)));
  return () => subscription.remove();
}

export const network: Network = {
  online: ask(isConnected),
  reachable,
  onOnline: (listener) => follow(reachable, onChange, listener),
  savesData: () => false,
};
