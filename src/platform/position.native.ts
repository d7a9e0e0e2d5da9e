import { getCurrentPositionAsync, hasServicesEnabledAsync } from 'expo-location';
import { permissions } from '@/platform/permissions';
import { fromPhone, PhoneError } from '@/platform/phoneError';
import type { Position } from '@/platform/position';

const servicesOn = () => fromPhone(hasServicesEnabledAsync);

export const position: Position = {
  servicesOn,
  async current() {
    if ((await permissions.request('location')) !== 'granted') throw new PhoneError('denied');
    if (!(await servicesOn())) throw new PhoneError('unavailable');
    const { coords } = await fromPhone(() =>
      getCurrentPositionAsync({ mayShowUserSettingsDialog: false }),
    );
    const { latitude, longitude, accuracy } = coords;
    return { latitude, longitude, accuracy: accuracy ?? 0 };
  },
};
