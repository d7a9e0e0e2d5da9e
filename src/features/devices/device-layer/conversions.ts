import { clock } from '@/platform/clock';
import type { SDKDate } from './records';

/** Now, unless another date is given. */
export function parseJsDateToSDKDate(date: Date = clock.date()): SDKDate {
  return {
    year: date.getFullYear(),
    month: date.getMonth(),
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
  };
}

/** A firmware's version without its "v". */
export const formatVersion = (version: string) => version.replace('v', '');
