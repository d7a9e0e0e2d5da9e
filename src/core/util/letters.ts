// What the cooperative's letters have in common, whatever they are about.
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { positionAlong } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';
import { markScreen } from '@/core/navigation';
import { isWeb } from '@/platform/schemes';
import { openLink } from './open';
import { proofOfReading } from './reading';

export type Carta = Received<{ mensagem?: string; url?: string }>;

/** How a notification names a letter. Of a push, both are texts. */
export type CartaParams = Received<{ id?: number | string; titulo?: string }> | undefined;

/** The values go as they are: the site of the letters reads "+", "/" and "," unencoded. */
async function withProof(url: string) {
  const isInView = markScreen();
  const fields = Object.entries(proofOfReading(await positionAlong())).filter(([, value]) => value);
  const address = fields.reduce(
    (text, [name, value]) => `${text}${text.includes('?') ? '&' : '?'}${name}=${value}`,
    url.trim(),
  );
  return isInView() ? address : undefined;
}

/**
 * Opens a letter whose reading the cooperative must be able to prove, and is busy while the phone
 * finds its position. Whoever leaves the screen meanwhile is not pulled out of the app.
 */
export const useOpenLetter = () =>
  usePress((url: Maybe<string>) =>
    openLink(url && isWeb(url) ? withProof(url) : url).then(success),
  );
