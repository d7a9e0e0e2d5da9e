import { links } from '@/platform/links';
import { isWeb } from '@/platform/schemes';

/** Opens the web, a call, an e-mail or WhatsApp. Any other address, or one no app takes, is dropped. */
export const openOutside = (address: string | Promise<string>) =>
  void links.open(address, 'text').catch(() => {});

/** A page's `mayLoad`: it follows its links into the web, and leaves the rest to other apps. */
export function keepsWebLinks(address: string) {
  if (!isWeb(address)) openOutside(address);
  return isWeb(address);
}
