import { c } from '../palette.mjs';
import { symbol } from '../parts/brand.mjs';
import { leaf, twig } from '../parts/nature.mjs';
import { bust, fist } from '../parts/people.mjs';
import { heart } from '../parts/things.mjs';
import { at, box, boxPath, circle, form, line, oval, path, text } from '../svg.mjs';

/** Calm on the left, where the words stand; leaves grow in from the right. */
const bannerGround = () => {
  return (
    box(0, 0, 430, 90, 0, '#dff0cf') +
    path('M0 0H262C222 22 252 64 196 90H0Z', '#ebf6e0') +
    path('M430 0V90H246C282 78 276 46 316 34C350 24 388 30 402 0Z', '#c9e3ab') +
    at(414, 98, twig('#b9da93', '#a9ce7e', '#a9ce7e'), 1.3, -12) +
    at(300, 98, leaf('#b9da93', '#a9ce7e'), 1.15, -18) +
    at(306, 98, leaf('#bcdc97', '#aed184'), 0.95, 24)
  );
};

/** A megaphone, raised from the lower edge. */
const megaphone = () =>
  line('M47 76C50 66 48 60 45 52', c.green, 15) +
  line('M46.500 62L45.500 57', c.white, 12) +
  at(
    45,
    38,
    form(boxPath(-25, -10, 18, 20, 8), c.tealSoft, path('M-30 2H0V12H-30Z', c.teal)) +
      form(
        'M-12 -10L22 -24C26 -12 26 12 22 24L-12 10Z',
        c.white,
        path('M-14 4L30 10V30L-14 12Z', c.mistDeep),
      ) +
      oval(22, 0, 7, 25, c.lime) +
      oval(23, 0, 4.4, 20, c.limeDeep) +
      form('M-6 11L4 15L2 22Q-3 24 -6 19Z', c.teal),
    1,
    -14,
  ) +
  at(45, 51, fist('tan'), 0.56, -10) +
  line('M80 18L87 12M83 30H92M79 42L86 47', c.green, 3.4) +
  at(12, 18, heart(c.coral), 0.85, -14) +
  circle(28, 9, 2.4, c.sun);

/** A doctor on a laptop, an appointment and a clock. */
const onlineVisit = () => {
  const screen = boxPath(30, 6, 92, 60, 6);
  return (
    form(boxPath(27, 3, 98, 66, 9), c.teal) +
    form(
      screen,
      c.mint,
      path('M96 0H130V70H70C96 60 104 30 96 0Z', c.mintDeep) +
        at(
          72,
          33,
          bust({ skin: 'light', hair: 'chestnut', cut: 'long', top: 'coat', colour: c.green }),
          0.47,
        ) +
        form(
          boxPath(99, 48, 18, 13, 3.5),
          c.green,
          path('M103 51.500H110V57.500H103Z', c.white) +
            path('M111 54L114.500 51.500V57.500Z', c.white),
        ),
    ) +
    form(
      'M14 68H138L134 74Q133 76 130 76H22Q19 76 18 74Z',
      c.white,
      path('M0 72H150V78H0Z', c.mistDeep),
    ) +
    box(66, 68, 20, 2.6, 1.3, c.steel) +
    form(
      boxPath(4, 34, 32, 32, 6),
      c.white,
      box(0, 30, 40, 12, 0, c.purple) + path('M28 40H40V70H18C28 62 32 52 28 40Z', c.mist),
    ) +
    line('M12.500 31V36M27.500 31V36', c.plum, 2.6) +
    line('M13 53.500L18.500 58.500L27.500 48.500', c.green, 3.6) +
    circle(127, 21, 15, c.white) +
    circle(127, 21, 11.5, c.plum) +
    line('M127 14.500V21L131.500 24', c.white, 2.6)
  );
};

const pin = (colour, shade, heart) => () =>
  oval(20, 47.5, 7, 2, '#004e4c33') +
  path(
    'M20 1.500C9 1.500 1.500 9.500 1.500 19.500C1.500 31 12 38 20 48C28 38 38.500 31 38.500 19.500C38.500 9.500 31 1.500 20 1.500Z',
    c.white,
  ) +
  form(
    'M20 4C10.500 4 4 11 4 19.500C4 29.500 13 36 20 44.500C27 36 36 29.500 36 19.500C36 11 29.500 4 20 4Z',
    colour,
    path('M27 0H44V50H18C32 36 36 16 27 0Z', shade),
  ) +
  circle(20, 19.5, 10.5, c.white) +
  at(13.2, 13.4, symbol(heart), 0.136);

/** Ten signs below each other; the screen shows one at a time through a window 17 high. */
const QUALITIES = [
  [5, 'A', 'place'],
  [27, 'N', 'place'],
  [50, 'P', 'person'],
  [72.5, 'R', 'person'],
  [95, 'E', 'person'],
  [118, 'Q', 'place'],
  [141.5, 'G', 'place'],
  [163, 'I', 'place'],
  [185.5, 'D', 'person'],
  [207, 'M', 'person'],
];
const qualities = () =>
  QUALITIES.map(([top, letter, kind]) => {
    const middle = Math.min(top + 8.5, 214.4);
    const sign =
      kind === 'place'
        ? box(0.3, middle - 7.2, 14.4, 14.4, 4, c.green)
        : circle(7.5, middle, 7.3, c.tealSoft);
    return sign + text(7.5, middle + 3.5, 9.8, letter, c.white, 700, 'middle');
  }).join('');

export const home = [
  { file: 'banner/background.png', size: [430, 90], draw: bannerGround },
  { file: 'banner/icone.png', size: [100, 70], draw: megaphone },
  { file: 'estacao-corvia/bt-home-bg.png', size: [150, 76], draw: onlineVisit },
  { file: 'map/marker-pin.png', size: [40, 50], draw: pin(c.green, c.greenDeep, c.green) },
  {
    file: 'map/marker-pin-selected.png',
    size: [40, 50],
    draw: pin(c.lime, c.limeDeep, c.greenDeep),
  },
  { file: 'icones-ans.png', size: [15, 222], draw: qualities },
];
