import { toDia } from '@/core/format/dates';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';

/**
 * What the back end said then may have changed since. It counts for an hour, and never beyond
 * midnight: coming back later than that is like opening the app.
 */
export const isOld = (since: number) =>
  Math.abs(clock.now() - since) >= HOUR || toDia(new Date(since)) !== toDia(clock.date());
