import { caretIn } from './caret';

/** Browsers put the caret at the end when a mask has rewritten the text. This puts it back. */
export function keepCaret({ target }: { target: unknown }, format: (text: string) => string) {
  if (!(target instanceof HTMLInputElement) || target.selectionEnd === null) return;
  const place = caretIn(target.value, target.selectionEnd, format);
  if (place !== undefined) queueMicrotask(() => target.setSelectionRange(place, place));
}
