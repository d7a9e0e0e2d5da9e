import { toast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { clipboard } from '@/platform/clipboard';

/** Puts a text on the clipboard and tells the member how that went. True once it is there. */
export async function copyText(text: string, copied: string, refused: string) {
  const isCopied = await clipboard.copy(text).then(
    () => true,
    () => false,
  );
  dispatch(
    toast(isCopied ? { type: 'success', message: copied } : { type: 'error', message: refused }),
  );
  return isCopied;
}
