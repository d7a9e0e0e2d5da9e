import { addressOf, apiClient, failure, service, success } from '@/core/http';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';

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
  // By a file, for what phones write out by themselves would hold their screen for long here.
  const uri = await files.write('temporary', generateUniqueKey(), new Uint8Array(bytes.data));
  const digits = await files.readBase64(uri);
  void files.remove(uri).catch(() => {});
  const [kind = 'jpeg'] = KINDS.find(([, start]) => start.test(digits)) ?? [];
  return success(`data:image/${kind};base64,${digits}`);
});
