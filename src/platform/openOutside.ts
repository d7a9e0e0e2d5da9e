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

const WHATSAPP_SEND = /^https:\/\/(api|web)\.whatsapp\.com\/send/i;

/** The same, but WhatsApp takes its messages itself, though their address is one of the web. */
export function keepsAllButWhatsApp(address: string) {
  if (!WHATSAPP_SEND.test(address)) return keepsWebLinks(address);
  openOutside(address);
  return false;
}
