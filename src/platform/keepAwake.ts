import { ask } from '@/platform/phone';

export interface KeepAwake {
  /** The screen stays on until the returned function is called. */
  start(): () => void;
}

const nothing = () => {};

export const keepAwake: KeepAwake = {
  start() {
    ask('keepAwake.start', [], nothing);
    return () => ask('keepAwake.stop', [], nothing);
  },
};
