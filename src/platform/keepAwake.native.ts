import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from '@/platform/keepAwake';

let lastWish = 0;

export const keepAwake: KeepAwake = {
  start() {
    lastWish += 1;
    const wish = `keepAwake-${lastWish}`;
    activateKeepAwakeAsync(wish).catch(() => {});
    return () => void deactivateKeepAwake(wish).catch(() => {});
  },
};
