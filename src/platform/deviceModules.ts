import { ask, instantAnswers, listen, phone, playedDevices } from '@/platform/phone';
import { fromMember, PhoneError } from '@/platform/phoneError';
import type { DeviceSdk } from '@/platform/playedDevices';

export type { DeviceSdk } from '@/platform/playedDevices';

/** The last is Android's alone. */
export type DeviceModule = DeviceSdk | 'PERMISSION';

/** The modules of those who make the health devices: each with the same form of call and event. */
export interface DeviceModules {
  has(name: DeviceModule): boolean;
  /** Waits as long as the device takes. */
  call(name: DeviceModule, operation: string, ...args: unknown[]): Promise<unknown>;
  /** An event reaches every listener of its name, whichever module raised it. */
  onEvent<Payload>(event: string, listener: (payload: Payload) => void): () => void;
}

const has = (name: DeviceModule) => name !== 'PERMISSION' || phone.os === 'android';

/**
 * Here a call is scripted and noted by its operation, with the module as first argument:
 * `phone.hang('deviceModules.getSleepHistory')`.
 */
export const deviceModules: DeviceModules = {
  ...instantAnswers('deviceModules', { has }),
  call: (name, operation, ...args) =>
    fromMember(() =>
      ask(`deviceModules.${operation}`, [name, ...args], () => {
        if (!has(name)) throw new PhoneError('unavailable');
        return name === 'PERMISSION' ? true : playedDevices.answer(name, operation, args);
      }),
    ),
  onEvent: (event, listener) => listen(`deviceModules.${event}`, listener),
};
