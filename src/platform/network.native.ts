import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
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

/** By then Androids no longer name a line that they have just lost. */
const SETTLED = 3000;

/**
 * While an app is behind others, Androids tell it late, out of order or never what becomes of the
 * line. Their last word may then be that there is none, so they are asked once more.
 */
function onChange(report: (online: boolean) => void) {
  let cancel = () => {};
  function askAgain() {
    if (device.os !== 'android') return;
    cancel();
    cancel = clock.after(SETTLED, async () => (await reachable()) && report(true));
  }
  const subscription = addNetworkStateListener((state) => {
    const isOnline = isReachable(state);
    report(isOnline);
    if (!isOnline) askAgain();
  });
  const endReturns = appEvents.onState((state) => state === 'active' && askAgain());
  return () => {
    cancel();
    endReturns();
    subscription.remove();
  };
}

export const network: Network = {
  online: ask(isConnected),
  reachable,
  onOnline: (listener) => follow(reachable, onChange, listener),
  savesData: () => false,
};
