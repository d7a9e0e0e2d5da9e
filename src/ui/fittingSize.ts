/** Average width of a letter, as a part of the text's size. */
const LETTER = 0.54;

/** The size at which every word fits its column: a long one neither breaks nor meets its neighbour. */
export function fittingSize(labels: string[], column: number, usual: number) {
  const longest = Math.max(
    ...labels
      .join(' ')
      .split(/[ -]/)
      .map(({ length }) => length),
  );
  return Math.min(usual, column / (longest * LETTER));
}
