import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { follow } from '@/platform/follow';
import type { Network } from '@/platform/network';
import { fromPhone } from '@/platform/phoneError';

const LONGEST_WAIT = 5000;

const isOnline = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected === true && isInternetReachable !== false;

const online = () =>
  fromPhone(async () => isOnline(await getNetworkStateAsync()), LONGEST_WAIT).catch(() => false);

function onChange(report: (online: boolean) => void) {
  const subscription = addNetworkStateListener((state) => report(isOnline(state)));
  return () => subscription.remove();
}

export const network: Network = {
  online,
  onOnline: (listener) => follow(online, onChange, listener),
  savesData: () => false,
};
