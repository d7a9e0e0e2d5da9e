/** The rows to draw, `from` up to but not including `to`, and the room that the others take. */
export interface RowWindow {
  from: number;
  to: number;
  before: number;
  after: number;
}

/** The rows that reach in between `top` and `bottom`. One never drawn counts as an average one. */
export function rowWindow(heights: (number | undefined)[], top: number, bottom: number): RowWindow {
  const known = heights.filter((height) => height !== undefined);
  const average = known.reduce((sum, height) => sum + height, 0) / known.length || 80;
  const window = { from: 0, to: 0, before: 0, after: 0 };
  let y = 0;
  for (const height of heights.map((each) => each ?? average)) {
    if (y + height < top) {
      window.from++;
      window.before += height;
    }
    if (y <= bottom) window.to++;
    else window.after += height;
    y += height;
  }
  return window;
}
