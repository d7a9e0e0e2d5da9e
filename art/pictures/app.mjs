import { c } from '../palette.mjs';
import { symbol } from '../parts/brand.mjs';
import { at, boxPath, form, gradient } from '../svg.mjs';

/** The symbol in the middle of a square, `part` of it wide; the heart's weight lies a little high. */
const centred = (side, part, ...colours) => {
  const scale = (side * part) / 100;
  return at(side / 2 - 50 * scale, side / 2 - 46 * scale, symbol(...colours), scale);
};

const ground = (side, radius = 0) => {
  const light = gradient(
    [0, 0, side, side],
    [
      [0, '#06a868'],
      [1, '#008450'],
    ],
  );
  return light.def + form(boxPath(0, 0, side, side, radius), light.fill);
};

/** Marks of the app on the phone and in the browser: drawn once, at their final size. */
export const app = [
  {
    file: 'icon.png',
    size: [1024, 1024],
    draw: () => ground(1024) + centred(1024, 0.58, c.white, c.lime),
  },
  // The phone cuts these two to its own shape and shows the middle two thirds.
  {
    file: 'adaptive-icon.png',
    size: [1024, 1024],
    draw: () => centred(1024, 0.42, c.white, c.lime),
  },
  { file: 'monochrome-icon.png', size: [1024, 1024], draw: () => centred(1024, 0.42, c.white) },
  { file: 'splash-icon.png', size: [600, 600], draw: () => centred(600, 0.6, c.white, c.lime) },
  {
    file: 'favicon.png',
    size: [96, 96],
    draw: () => ground(96, 24) + centred(96, 0.66, c.white, c.lime),
  },
];
