const isWritten = (character: string) => /\w/.test(character);
const writtenIn = (text: string) => Array.from(text).filter(isWritten).join('');

/**
 * Browsers put the caret at the end when a mask has rewritten the text. This puts it back behind
 * the character it followed, for whoever mends a digit in the middle.
 */
export function keepCaret(target: unknown, format: (text: string) => string) {
  if (!(target instanceof HTMLInputElement) || target.selectionEnd === null) return;
  const { value, selectionEnd } = target;
  const text = format(value);
  if (text === value || selectionEnd === value.length) return;

  const written = writtenIn(text);
  const start = writtenIn(format(value.slice(0, selectionEnd)));
  // The format may have dropped something in front, such as the zero before an area code.
  let before = written.startsWith(start)
    ? start.length
    : written.length - writtenIn(value.slice(selectionEnd)).length;
  let place = 0;
  for (; before > 0 && place < text.length; place += 1) {
    if (isWritten(text.charAt(place))) before -= 1;
  }
  queueMicrotask(() => target.setSelectionRange(place, place));
}
