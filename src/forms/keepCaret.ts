import type { PlaceOf } from './caret';

/** Browsers put the caret at the end when a mask has rewritten the text. This puts it back. */
export function keepCaret({ target }: { target: unknown }, placeOf: PlaceOf) {
  if (!(target instanceof HTMLInputElement) || target.selectionEnd === null) return;
  const place = placeOf(target.value, target.selectionEnd);
  if (place !== undefined) queueMicrotask(() => target.setSelectionRange(place, place));
}

/** Also in a field that is written into already. What scrolls the page is none. */
export const onTap = (run: () => void) => ({ onClick: run });
