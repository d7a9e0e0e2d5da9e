const isWritten = (character: string) => /\w/.test(character);
const writtenIn = (text: string) => Array.from(text).filter(isWritten).join('');

/** Where the caret belongs in what the field makes of a typed text; absent where it stands right by itself. */
export type PlaceOf = (typed: string, caret: number) => number | undefined;

/**
 * Where the caret belongs once a mask has rewritten a typed text: behind the character that it
 * followed, for whoever mends a digit in the middle. Absent where it stands right by itself.
 */
export function caretIn(typed: string, caret: number, format: (text: string) => string) {
  const text = format(typed);
  if (text === typed || caret === typed.length) return undefined;

  const written = writtenIn(text);
  const start = writtenIn(format(typed.slice(0, caret)));
  // The format may have dropped something in front, such as the zero before an area code.
  let before = written.startsWith(start)
    ? start.length
    : written.length - writtenIn(typed.slice(caret)).length;
  let place = 0;
  for (; before > 0 && place < text.length; place += 1) {
    if (isWritten(text.charAt(place))) before -= 1;
  }
  return place;
}
