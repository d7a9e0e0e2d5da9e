import {
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { fromPhone, PhoneError } from '@/platform/phoneError';
import type { Position } from '@/platform/position';

const servicesOn = () => fromPhone(hasServicesEnabledAsync);

/** Indoors an iPhone hands over its best guess after ten seconds; an Android would have it by then. */
const longestSearch = () => (device.os === 'ios' ? 15_000 : 10_000);

/** Five minutes, and metres. */
const RECENT = { maxAge: 300_000, requiredAccuracy: 200 };

/** Without one the phone has yet to search. */
const findRecent = () => fromPhone(() => getLastKnownPositionAsync(RECENT)).catch(() => null);

const find = () =>
  fromPhone(() => getCurrentPositionAsync({ mayShowUserSettingsDialog: false }), longestSearch());

export const position: Position = {
  servicesOn,
  async current({ recent } = {}) {
    if ((await permissions.request('location')) !== 'granted') throw new PhoneError('denied');
    if (!(await servicesOn())) throw new PhoneError('unavailable');
    const { coords } = (recent && (await findRecent())) || (await find());
    const { latitude, longitude, accuracy } = coords;
    return { latitude, longitude, accuracy: accuracy ?? 0 };
  },
};
