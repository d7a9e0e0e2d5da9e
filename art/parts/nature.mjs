import { c } from '../palette.mjs';
import { at, circle, form, line, oval, path } from '../svg.mjs';

const BLOBS = {
  wide: 'M22 96C8 60 36 24 78 22C104 20 118 4 152 8C196 12 232 44 230 92C228 136 188 152 140 150C94 148 36 140 22 96Z',
  round:
    'M30 84C26 40 64 6 116 8C172 10 212 40 210 88C208 134 170 154 118 152C70 150 34 128 30 84Z',
};

/** The soft field behind a drawing, 240 by 160. */
export const field = (kind = 'wide', colour = c.mint) => path(BLOBS[kind], colour);

/** Cuts what stands in the field at the field's lower edge. */
export const inField = (content, kind = 'wide') =>
  form(`${BLOBS[kind]}M-20 -60L260 -60L260 88L-20 88Z`, 'none', content);

export const ground = (x, y, rx, colour = '#004e4c1f') => oval(x, y, rx, rx * 0.07 + 1.5, colour);

/** A leaf that grows upwards from 0, 0; 34 high. */
export const leaf = (colour, shade) =>
  form(
    'M0 0C-11 -8 -11 -24 0 -35C11 -24 11 -8 0 0Z',
    colour,
    path('M0 4L0 -38L14 -38L14 4Z', shade),
  );

/** A twig with leaves at both sides, about 70 high. */
export const twig = (colour = c.greenSoft, shade = c.green, stem = c.green) =>
  line('M0 0C2 -20 1 -34 -2 -48', stem, 2.4) +
  at(1, -10, leaf(colour, shade), 0.72, 52) +
  at(1, -18, leaf(colour, shade), 0.76, -54) +
  at(1, -29, leaf(colour, shade), 0.68, 46) +
  at(0, -36, leaf(colour, shade), 0.66, -48) +
  at(-2, -46, leaf(colour, shade), 0.7, -4);

export const paleTwig = () => twig(c.leaf, c.leafDeep, c.leafDeep);

/** Small round and cross accents; each is [x, y, colour, kind]. */
export const accents = (list) =>
  list
    .map(([x, y, colour, kind = 'dot']) =>
      kind === 'plus'
        ? line(`M${x - 4} ${y}L${x + 4} ${y}M${x} ${y - 4}L${x} ${y + 4}`, colour, 2.6)
        : kind === 'ring'
          ? `<circle cx="${x}" cy="${y}" r="3.600" fill="none" stroke="${colour}" stroke-width="2.400"/>`
          : circle(x, y, 3, colour),
    )
    .join('');
