import { line } from '../svg.mjs';

/**
 * The brand's own letters: one line of even width with round ends. Each letter is drawn along the
 * middle of its line, on the baseline 0 with small letters 40 high: [width, path, kerning after it].
 */
const letters = {
  C: [56, 'M55.500 -54A32 32 0 1 0 55.500 -10'],
  V: [52, 'M0 -64L26 0L52 -64', -12],
  a: [40, 'M40 -40L40 0M40 -20A20 20 0 1 1 0 -20A20 20 0 1 1 40 -20Z'],
  c: [34, 'M34.500 -33.500A20 20 0 1 0 34.500 -6.500'],
  e: [40, 'M0.500 -20L40 -20A20 20 0 1 0 32 -4', -2],
  i: [0, 'M0 -40L0 0M0 -60.500L0 -60'],
  l: [0, 'M0 -66L0 0'],
  m: [60, 'M0 -40L0 0M0 -25A15 15 0 0 1 30 -25L30 0M30 -25A15 15 0 0 1 60 -25L60 0'],
  n: [36, 'M0 -40L0 0M0 -22A18 18 0 0 1 36 -22L36 0'],
  o: [40, 'M40 -20A20 20 0 1 1 0 -20A20 20 0 1 1 40 -20Z'],
  p: [40, 'M0 -40L0 20M40 -20A20 20 0 1 1 0 -20A20 20 0 1 1 40 -20Z'],
  r: [17, 'M0 -40L0 0M0 -20C0 -32 6 -39.500 17 -39.500', -5],
  s: [
    28,
    'M27 -33C23 -38.500 19 -40 14.500 -40C6 -40 1.500 -36 1.500 -30.500C1.500 -17 28 -24 28 -10.500C28 -4 22 0 14 0C8 0 3 -2 0 -7.500',
  ],
  t: [14, 'M4 -58L4 -13C4 -4 9 0 17 0M-7 -40L17 -40', -2],
  v: [34, 'M0 -40L17 0L34 -40', -3],
};

/** The word with its left edge at 0 and its baseline at 0, and how wide it is. */
export const word = (text, colour, weight = 12.5, spacing = 8) => {
  let x = weight / 2;
  let drawn = '';
  let width = 0;
  for (const letter of text) {
    const [advance, path, kerning = 0] = letters[letter];
    drawn += `<g transform="translate(${x} ${-weight / 2})">${line(path, colour, weight)}</g>`;
    width = x + advance + weight / 2;
    x += advance + weight + spacing + kerning;
  }
  return { drawn, width };
};
