import { device } from '@/platform/device';

/** For every view that shows pages which are not the app's own. */
export const foreignPage = {
  // Else the view itself opens other schemes, `intent:` among them.
  originWhitelist: ['*'],
  // iPhones give no way to remove a view's cookies at sign-out, so there they end with the page.
  incognito: device.os === 'ios',
  mediaPlaybackRequiresUserAction: false,
  allowsInlineMediaPlayback: true,
};
