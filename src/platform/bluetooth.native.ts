import { Linking } from 'react-native';
import { BleManager, State } from 'react-native-ble-plx';
import type { Bluetooth, BluetoothState } from '@/platform/bluetooth';
import { device } from '@/platform/device';
import { follow } from '@/platform/follow';
import { fromPhone } from '@/platform/phoneError';

/** Whoever refuses the app its use finds the way back in the settings, as with one that is off. */
const STATES: Record<State, BluetoothState> = {
  [State.PoweredOn]: 'on',
  [State.PoweredOff]: 'off',
  [State.Unauthorized]: 'off',
  [State.Unsupported]: 'off',
  [State.Unknown]: 'unknown',
  [State.Resetting]: 'unknown',
};

/** One for all calls. An iPhone asks the member when it is first made, so that is not at start. */
const manager = () => new BleManager();

const state = () => fromPhone(async () => STATES[await manager().state()]);

function onChange(report: (state: BluetoothState) => void) {
  const subscription = manager().onStateChange((changed) => report(STATES[changed]));
  return () => subscription.remove();
}

export const bluetooth: Bluetooth = {
  state,
  onState: (listener) => follow(state, onChange, listener),
  openSettings: () =>
    fromPhone(() =>
      device.os === 'android'
        ? Linking.sendIntent('android.settings.BLUETOOTH_SETTINGS')
        : Linking.openSettings(),
    ),
};
