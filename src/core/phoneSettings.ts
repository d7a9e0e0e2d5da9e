import { appEvents } from '@/platform/appEvents';
import { topic } from './topic';

/** What the member allows and sets up on the phone itself. To change it they leave the app. */
export const phoneSettings = topic();

appEvents.onState((state) => {
  if (state === 'active') phoneSettings.changed();
});
