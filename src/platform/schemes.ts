import { PhoneError } from '@/platform/phoneError';

/** Where an address comes from decides which apps it may open. */
export type Allowed = 'web' | 'text' | 'app';

const WEB = ['http', 'https'];
const TEXT = [...WEB, 'tel', 'mailto', 'whatsapp'];
const SCHEMES: Record<Allowed, string[]> = {
  web: WEB,
  text: TEXT,
  app: [...TEXT, 'geo', 'maps', 'market', 'itms-apps', 'appvibo'],
};

export const schemeOf = (address: string): string | undefined =>
  /^([a-z][a-z0-9+.-]*):/i.exec(address.trim())?.[1]?.toLowerCase();

/** "corvia.com.br:8443/x" */
const HOST_AND_PORT = /^[^:/\s]+\.[^:/\s]+:\d+([/?#]|$)/;

/** What was written as on paper, "corvia.com.br", is an address of the web. */
export function withScheme(address: string): string {
  const written = address.trim();
  const hasScheme = schemeOf(written) && !HOST_AND_PORT.test(written);
  return written && !hasScheme ? `https://${written}` : written;
}

export const isAllowed = (address: string, allowed: Allowed): boolean =>
  SCHEMES[allowed].includes(schemeOf(address) ?? '');

export const isWeb = (address: string): boolean => isAllowed(address, 'web');

export function parsed(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export function isSameSite(address: string, site: string): boolean {
  const origin = parsed(site)?.origin;
  return origin !== undefined && origin === parsed(address)?.origin;
}

/** The address as it may be opened; refuses `javascript:`, `file:`, `intent:` and their kind. */
export function allowedAddress(address: string, allowed: Allowed): string {
  if (isAllowed(address, allowed)) return address.trim();
  throw new PhoneError('refused', `Scheme not allowed: ${schemeOf(address) ?? 'none'}`);
}
