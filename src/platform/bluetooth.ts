import { follow } from '@/platform/follow';
import { listen, phone, phoneAnswers, settings } from '@/platform/phone';

/** Unknown lasts a moment: the phone is about to tell. */
export type BluetoothState = 'on' | 'off' | 'unknown';

export interface Bluetooth {
  state(): Promise<BluetoothState>;
  /** Starts with the current state. */
  onState(listener: (state: BluetoothState) => void): () => void;
  /** Where the member can switch it on, or let the app use it. */
  openSettings(): Promise<void>;
}

const asked = phoneAnswers('bluetooth', {
  state: async () => settings().bluetooth,
  // The simulated member does there what the app asks for.
  openSettings: async () => phone.set({ bluetooth: 'on' }),
});

const onChange = (report: (state: BluetoothState) => void) =>
  listen('phone.onSet', () => report(settings().bluetooth));

export const bluetooth: Bluetooth = {
  ...asked,
  onState: (listener) => follow(asked.state, onChange, listener),
};
