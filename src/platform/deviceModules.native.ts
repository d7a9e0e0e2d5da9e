import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { DeviceModule, DeviceModules } from '@/platform/deviceModules';
import { tell } from '@/platform/event';
import { fromMember, PhoneError } from '@/platform/phoneError';

type NativeModule = Record<string, ((...args: unknown[]) => unknown) | undefined>;

const NAMES: DeviceModule[] = ['L1', 'M1', 'MOYOUNG', 'HC900', 'HC205', 'HC488'];

/** A build without the makers' modules has none. */
const moduleNamed = (name: DeviceModule): NativeModule | undefined =>
  NativeModules[name] ?? undefined;

async function call(name: DeviceModule, operation: string, args: unknown[]) {
  const module = moduleNamed(name);
  if (!module?.[operation]) throw new PhoneError('unavailable');
  return (await module[operation](...args)) ?? undefined;
}

export const deviceModules: DeviceModules = {
  has: (name) => moduleNamed(name) !== undefined,
  call: (name, operation, ...args) => fromMember(() => call(name, operation, args)),
  onEvent(event, listener) {
    // All modules speak through one emitter, but an iPhone's stays silent until it is listened to.
    const modules = NAMES.map(moduleNamed);
    for (const module of modules) module?.addListener?.(event);
    const subscription = DeviceEventEmitter.addListener(event, (payload) =>
      tell(listener, payload),
    );
    let isOver = false;
    return () => {
      if (isOver) return;
      isOver = true;
      subscription.remove();
      for (const module of modules) module?.removeListeners?.(1);
    };
  },
};
