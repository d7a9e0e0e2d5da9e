import { addressOf, isBackEnd, restOfPath } from '@/core/http';
import { isWeb, schemeOf } from '@/platform/schemes';

/**
 * How the file of a result is asked for; nothing where its link leads out of the web. Laboratories
 * keep their own files: they get no token, and what they say of a failure is not for the member.
 */
export function laboratoryFile(link: string) {
  const address = link.trim();
  if (schemeOf(address) && !isWeb(address)) return undefined;
  const { text } = restOfPath(address);
  return { address: text, quiet: !isBackEnd(addressOf(text)) };
}
