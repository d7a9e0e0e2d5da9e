import { c, skins } from '../palette.mjs';
import { at, box, boxPath, circle, discPath, edge, form, line, path } from '../svg.mjs';

/** Lines of text that say nothing: each is [x, y, width]. */
export const lines = (list, colour = c.mistDeep, width = 5) =>
  list.map(([x, y, length]) => line(`M${x} ${y}h${length}`, colour, width)).join('');

export const heart = (colour) =>
  path(
    'M0 8C-9 2 -10 -7 -4.500 -8.500C-2 -9 0 -7 0 -5C0 -7 2 -9 4.500 -8.500C10 -7 9 2 0 8Z',
    colour,
  );

export const check = (colour, width) => line('M-10 0.500L-3 7.500L10.500 -7.500', colour, width);

/** A round seal, 44 across, about its middle. */
export const seal = (colour, shade, sign) =>
  form(discPath(22), colour, path('M24 -24L24 24L-24 24C6 24 20 6 13 -24Z', shade)) + sign;

/** A phone with its upper left corner at 0, 0; `screen` is drawn on a 100 by 184 field at 6, 6. */
export const phone = (screen, back = c.white) =>
  form(
    boxPath(0, 0, 112, 196, 17),
    c.teal,
    path('M104 -2L116 -2L116 200L60 200C96 196 104 170 104 140Z', '#003a39'),
  ) +
  at(6, 6, form(boxPath(0, 0, 100, 184, 12), back, screen)) +
  line('M47 11.500h18', c.teal, 5);

/** A magnifying glass, its lens of radius 30 about 0, 0 and the handle down to the right. */
export const magnifier = (seen = '') =>
  line('M24 24L33 33', c.steel, 8) +
  line('M36 36L56 56', c.teal, 14) +
  line('M37 34L55 52', c.tealSoft, 4) +
  form(discPath(28), '#f4fbff', seen) +
  `<circle r="29" fill="none" stroke="${c.green}" stroke-width="7"/>` +
  line('M-18 -10C-15 -16 -10 -19 -4 -20', c.white, 4);

/** A sheet of paper with a turned corner. */
export const paper = (width, height, content = '', colour = c.white) => {
  const fold = 18;
  return (
    form(
      `M7 0L${width - fold} 0L${width} ${fold}L${width} ${height - 7}Q${width} ${height} ${width - 7} ${height}L7 ${height}Q0 ${height} 0 ${height - 7}L0 7Q0 0 7 0Z`,
      colour,
      content,
    ) +
    path(
      `M${width - fold} 0L${width - fold} ${fold - 5}Q${width - fold} ${fold} ${width - fold + 5} ${fold}L${width} ${fold}Z`,
      c.mistDeep,
    )
  );
};

/** Corners of a camera's frame. */
export const viewfinder = (x, y, width, height, colour, arm = 14, weight = 4) => {
  const [r, b] = [x + width, y + height];
  const turn = arm * 0.55;
  return line(
    [
      `M${x} ${y + arm}V${y + turn}Q${x} ${y} ${x + turn} ${y}H${x + arm}`,
      `M${r - arm} ${y}H${r - turn}Q${r} ${y} ${r} ${y + turn}V${y + arm}`,
      `M${r} ${b - arm}V${b - turn}Q${r} ${b} ${r - turn} ${b}H${r - arm}`,
      `M${x + arm} ${b}H${x + turn}Q${x} ${b} ${x} ${b - turn}V${b - arm}`,
    ].join(''),
    colour,
    weight,
  );
};

/** A sticking plaster about its middle, 60 long. */
export const plaster = () =>
  form(
    boxPath(-30, -10, 60, 20, 10),
    '#f3c9a8',
    box(-11, -12, 22, 24, 0, '#e9b48d') +
      [
        [-5, -4],
        [5, -4],
        [-5, 4],
        [5, 4],
      ]
        .map(([x, y]) => circle(x, y, 1.4, '#cf9269'))
        .join('') +
      path('M-32 6L32 6L32 12L-32 12Z', '#d99a7033'),
  );

/** A light edge and a shadow, so that white things stand out on white too. */
export const lifted = (d, content) => at(0, 4, path(d, '#004e4c1f')) + content + edge(d, '#cfe0d8');

/**
 * A hand that comes from below and holds something flat between the fingers behind it and the thumb
 * before it. The thumb's tip lies at 0, 0.
 */
export const holding = (skinName = 'tan', sleeve = c.green, sleeveShade = c.greenDeep) => {
  const tone = skins[skinName];
  return {
    behind:
      path('M6 12C12 -8 40 -10 44 14C47 36 40 48 38 64L38 80L6 80Z', tone.shade) +
      form('M1 62L42 62L52 130L-10 130Z', sleeve, path('M30 58L58 58L58 134L36 134Z', sleeveShade)),
    before:
      form(
        'M-8.500 1C-9 -9 4 -12 11 -4L31 20C38 30 38 44 36 62L5 62L5 50C5 40 2 31 -5 16C-7 10 -8.500 6 -8.500 1Z',
        tone.base,
        path('M24 8C34 28 34 46 28 66L50 66L50 8Z', tone.shade),
      ) +
      line('M8 42C12 34 18 30 24 30', tone.line, 1.8) +
      path('M-5 0C-3 -6 4 -6.500 7 -2C8 3 5 7 1 7C-2 6 -5 4 -5 0Z', '#ffffff59') +
      line('M5 64L37 64', c.white, 7),
  };
};

const SEGMENTS = {
  0: 'abcdef',
  1: 'bc',
  2: 'abged',
  3: 'abgcd',
  4: 'fgbc',
  5: 'afgcd',
  6: 'afgedc',
  7: 'abc',
  8: 'abcdefg',
  9: 'abcdfg',
};
const STROKES = {
  a: 'M1 0H5',
  b: 'M6 1V5',
  c: 'M6 7V11',
  d: 'M1 12H5',
  e: 'M0 7V11',
  f: 'M0 1V5',
  g: 'M1 6H5',
};

/** Figures as measuring devices show them, 12 high; a comma or colon takes half the room. */
export const figures = (text, colour, weight = 1.7) => {
  let x = 0;
  let drawn = '';
  for (const sign of text) {
    const d = SEGMENTS[sign]
      ? [...SEGMENTS[sign]].map((name) => STROKES[name]).join('')
      : { ',': 'M0 12V12.600', ':': 'M0 3V3.100M0 9V9.100' }[sign];
    drawn += at(x, 0, line(d, colour, weight));
    x += SEGMENTS[sign] ? 9.5 : 3.6;
  }
  return drawn;
};
