import { Linking, Platform } from 'react-native';
import { tell } from '@/platform/event';
import { inFront } from '@/platform/inFront';
import type { Links } from '@/platform/links';
import { fromMember, fromPhone, PhoneError } from '@/platform/phoneError';
import { allowedAddress, isAllowed, schemeOf } from '@/platform/schemes';

export const links: Links = {
  canOpen: (address, allowed = 'web') =>
    fromPhone(
      async () => isAllowed(address, allowed) && (await Linking.canOpenURL(address.trim())),
    ),
  open: (address, allowed = 'web') =>
    fromMember(async () => {
      const known = await address;
      if (known === undefined) return;
      const target = allowedAddress(known, allowed);
      await inFront();
      await Linking.openURL(target).catch(async () => {
        // An iPhone asks before it calls, and "Cancelar" may come back as a failure.
        const mayHaveCancelled = Platform.OS === 'ios' && schemeOf(target) === 'tel';
        if (mayHaveCancelled && (await Linking.canOpenURL(target))) return;
        throw new PhoneError('unavailable');
      });
    }),
  openSettings: () => fromPhone(() => Linking.openSettings()),
  initial: () => fromPhone(async () => (await Linking.getInitialURL()) ?? undefined),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => tell(listener, url));
    return () => subscription.remove();
  },
};
