import { appEvents } from '@/platform/appEvents';

/**
 * Once the member sees the app. What it asks or opens while another one lies over it, Android drops
 * without a word or an answer.
 */
export const inFront = () =>
  new Promise<void>((resolve) => {
    if (appEvents.state() !== 'background') return resolve();
    const stop = appEvents.onState((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
