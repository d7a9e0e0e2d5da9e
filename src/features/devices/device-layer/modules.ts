import { type DeviceSdk, deviceModules } from '@/platform/deviceModules';
import { createTurns } from '@/platform/inTurn';
import { fromPhone, PhoneError } from '@/platform/phoneError';

/** In the order in which all of them are called. */
export const SDKS: readonly DeviceSdk[] = ['L1', 'M1', 'MOYOUNG', 'HC900', 'HC205', 'HC488'];

/** A build without any can use no device: it offers none, and asks the member for nothing. */
export const hasDeviceModules = () => SDKS.some((sdk) => deviceModules.has(sdk));

const WATCHES: readonly DeviceSdk[] = ['L1', 'M1', 'MOYOUNG'];

export const isWatch = (sdk: DeviceSdk) => WATCHES.includes(sdk);

let current: DeviceSdk | undefined;

/** The module that drives the device in use. After it has gone, still the last one's. */
export const nativeModuleHandler = {
  getCurrentModule() {
    if (!current) throw new PhoneError('unavailable', 'Native module not set');
    return current;
  },
  setCurrentModule(sdk: DeviceSdk) {
    current = sdk;
  },
};

/** A device that is busy or out of reach may never answer. */
const LONGEST_ANSWER = 5000;

/** Counts from the start of the job; what comes later is dropped. */
export const inTime = <T>(job: () => Promise<T>) =>
  fromPhone(job, LONGEST_ANSWER).catch((error: PhoneError) => {
    throw error.code === 'timeout' ? new PhoneError('timeout', 'Promise timed out') : error;
  });

const inTurn = createTurns();

/** Devices mix up questions that overlap, so these wait for each other, whatever they are about. */
export const queued =
  <Args extends unknown[], Answer>(ask: (...args: Args) => Promise<Answer>) =>
  (...args: Args) =>
    inTurn(() => inTime(() => ask(...args)));

/** Tells a module something that nobody waits for. */
export const tellModule = (sdk: DeviceSdk, operation: string, ...args: unknown[]) =>
  void deviceModules.call(sdk, operation, ...args).catch(() => undefined);
