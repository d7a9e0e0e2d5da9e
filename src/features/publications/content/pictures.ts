import { addressOf, apiClient, failure, service, success } from '@/core/http';
import { toBase64 } from '@/platform/browserFiles';
import { clock } from '@/platform/clock';

/** The back end sends the path with a slash in front, or without. */
const pathOf = (imagem: string) => `/singular/${imagem.replace(/^\/+/, '')}`;

export const pictureAddress = (imagem: string) => addressOf(pathOf(imagem));

/** Milliseconds. A text waits for its picture, and is worth reading without it. */
const PATIENCE = 8000;

/** How the Base64 of each kind of picture begins; all others are taken for photos. */
const KINDS = Object.entries({ png: /^iVBOR/, gif: /^R0lG/, webp: /^UklG/, 'svg+xml': /^P[DH]/ });

/** A picture as a data URL: a page in a web view has no token to fetch it with. */
export const getImage = service('/singular/{imagem}', async (_, imagem: string) => {
  const asked = apiClient.get<ArrayBuffer>(pathOf(imagem), {
    quiet: true,
    clientConfig: { responseType: 'arraybuffer', timeout: PATIENCE },
  });
  // An iPhone's time-out begins anew with every byte.
  const bytes = (await Promise.race([asked, clock.sleep(PATIENCE)])) ?? failure();
  if (!bytes.ok) return bytes;
  const digits = toBase64(new Uint8Array(bytes.data));
  const [kind = 'jpeg'] = KINDS.find(([, start]) => start.test(digits)) ?? [];
  return success(`data:image/${kind};base64,${digits}`);
});
