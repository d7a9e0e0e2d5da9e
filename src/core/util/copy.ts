import { say } from '@/core/say';
import { clipboard } from '@/platform/clipboard';

/** Puts a text on the clipboard and tells the member how that went. True once it is there. */
export async function copyText(text: string, copied: string, refused: string) {
  const isCopied = await clipboard.copy(text).then(
    () => true,
    () => false,
  );
  if (isCopied) say('success', copied);
  else say('error', refused);
  return isCopied;
}
