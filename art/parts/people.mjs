import { c, hairs, skins } from '../palette.mjs';
import { at, circle, form, line, mirrored, oval, path } from '../svg.mjs';

// A head is 54 wide and 72 high about its own middle; a bust reaches down to y 120.
const FACE = 'M-28 -14C-28 -40 28 -40 28 -14L28 4C28 23 16 36 0 36C-16 36 -28 23 -28 4Z';
const NECK =
  'M-11.500 20L11.500 20L11.500 44C12 50 17 52 24 55L0 76L-24 55C-17 52 -12 50 -11.500 44Z';

const both = (content) => content + mirrored(content);

const eyes =
  both(oval(11, 0, 2.8, 3.5, c.night)) +
  circle(-10, -1.3, 1, c.white) +
  circle(12, -1.3, 1, c.white);

const mouths = {
  smile: (skin) => line('M-8.500 17.500C-5 24 5 24 8.500 17.500', skin.line, 2.6),
  laugh: () =>
    form(
      'M-9.500 17C-5 18.500 5 18.500 9.500 17C9.500 24 5 28 0 28C-5 28 -9.500 24 -9.500 17Z',
      '#8f3a35',
      path('M-10 15L10 15L10 20.500C5 21.500 -5 21.500 -10 20.500Z', c.white),
    ),
  calm: (skin) => line('M-6 19.500C-3 21.500 3 21.500 6 19.500', skin.line, 2.4),
};

/** Hair: what lies behind the head and what lies over the forehead. */
const cuts = {
  short: (h) => ({
    back: '',
    front:
      path(
        'M-29.500 0C-34 -22 -30 -42 -8 -46C10 -50 33 -42 32 -18C32 -10 31 -4 29.500 0C28.500 -6 27 -12 23 -18C10 -17 -8 -19 -17 -26C-19 -17 -27 -12 -29.500 0Z',
        h.base,
      ) + line('M-14 -34C-4 -40 12 -40 20 -31', h.light, 3),
  }),
  shag: (h) => ({
    coversEars: true,
    back: '',
    front:
      path(
        'M-27 14C-38 4 -38 -32 -20 -41C-12 -50 8 -51 17 -43C36 -34 38 4 27 14C27 4 28 -4 25 -13C14 -12 4 -18 -4 -27C-8 -18 -17 -13 -26 -12C-28 -4 -27 4 -27 14Z',
        h.base,
      ) + line('M-18 -31C-12 -38 -6 -41 0 -41', h.light, 3),
  }),
  long: (h) => ({
    coversEars: true,
    back: path(
      'M-32 -8C-33 -48 33 -48 32 -8C32 10 41 24 38 46C36 58 22 61 12 56L-12 56C-22 61 -36 58 -38 46C-41 24 -32 10 -32 -8Z',
      h.base,
    ),
    front:
      path(
        'M-30 12C-36 -28 -20 -47 2 -47C24 -47 36 -28 30 12C29 -6 24 -19 8 -28C-2 -17 -19 -14 -25 -6C-28 -1 -29 5 -30 12Z',
        h.base,
      ) + line('M-17 -29C-11 -37 -3 -40 6 -39', h.light, 3),
  }),
  bob: (h) => ({
    coversEars: true,
    back: path(
      'M-32 -8C-33 -48 33 -48 32 -8C32 4 37 14 36 25C35 35 22 37 12 34L-12 34C-22 37 -35 35 -36 25C-37 14 -32 4 -32 -8Z',
      h.base,
    ),
    front:
      path(
        'M-31 12C-37 -28 -21 -47 1 -47C23 -47 37 -28 31 12C30 -4 27 -14 18 -21C5 -14 -12 -15 -21 -20C-27 -12 -30 -4 -31 12Z',
        h.base,
      ) + line('M-18 -29C-12 -37 -2 -40 7 -39', h.light, 3),
  }),
  bun: (h) => ({
    back: circle(4, -49, 13, h.base) + line('M-2 -54C0 -58 6 -59 10 -56', h.light, 2.6),
    front:
      path(
        'M-29.500 2C-35 -25 -22 -44 0 -44C22 -44 35 -25 29.500 2C28 -9 23 -19 10 -26C-2 -20 -17 -19 -24 -12C-27 -8 -28.500 -4 -29.500 2Z',
        h.base,
      ) + line('M-17 -28C-11 -35 -4 -37 4 -37', h.light, 3),
  }),
  curls: (h) => ({
    back: [
      [-30, -20, 17],
      [-36, 0, 16],
      [-35, 18, 15],
      [-26, 32, 13],
      [30, -20, 17],
      [36, 0, 16],
      [35, 18, 15],
      [26, 32, 13],
      [-16, -37, 17],
      [4, -43, 18],
      [20, -35, 16],
      [0, 0, 30],
    ]
      .map(([x, y, r]) => circle(x, y, r, h.base))
      .join(''),
    front:
      [
        [-22, -19, 10],
        [-10, -27, 11],
        [4, -29, 11],
        [17, -25, 10],
        [25, -15, 7],
      ]
        .map(([x, y, r]) => circle(x, y, r, h.base))
        .join('') +
      line('M-26 -38C-22 -44 -16 -46 -11 -45', h.light, 3) +
      line('M-2 -50C4 -53 10 -52 14 -49', h.light, 3) +
      line('M-42 -4C-43 -9 -41 -13 -38 -15', h.light, 3) +
      line('M28 -28C33 -28 36 -25 37 -22', h.light, 3),
  }),
};

const glasses =
  both(
    `<circle cx="11" cy="0.500" r="8.200" fill="#ffffff" fill-opacity=".25" stroke="${c.teal}" stroke-width="2"/>`,
  ) + line('M-3 -0.500C-1 -2 1 -2 3 -0.500', c.teal, 2);

const head = ({
  skin: skinName = 'tan',
  hair: hairName = 'brown',
  cut = 'short',
  mouth = 'smile',
  spectacles = false,
  extra = '',
}) => {
  const skin = skins[skinName];
  const hair = hairs[hairName];
  const { back, front, coversEars } = cuts[cut](hair);
  const face =
    (coversEars
      ? ''
      : both(
          oval(28.5, 3, 5, 7, skin.base) + line('M29 0.500C31.500 1 31 5 29 5.500', skin.line, 1.4),
        )) +
    form(
      FACE,
      skin.base,
      path('M28 -40L40 -40L40 40L2 40C18 33 25 20 24 0C23 -14 24 -28 28 -40Z', skin.shade),
    ) +
    both(oval(17, 11.5, 5, 3.4, `${skin.cheek}55`)) +
    eyes +
    both(
      line(
        'M6.500 -9C9 -11.500 13.500 -11.500 16 -8.500',
        hairName === 'grey' ? c.steel : hair.base,
        2.4,
      ),
    ) +
    line('M-0.500 2C-3.500 8 -3 10.500 1.500 10.500', skin.line, 2) +
    mouths[mouth](skin);
  return { back, front: face + front + (spectacles ? glasses : '') + extra };
};

/** The outline of the clothes left and right of the neck: to the chest, or to below the waist. */
const BODIES = {
  chest: ['M-60 130L-60 122C-61 76 -48 62 -24 55L', 'L24 55C48 62 61 76 60 122L60 130Z'],
  waist: [
    'M-42 200C-40 160 -44 130 -50 100C-54 74 -44 61 -24 55L',
    'L24 55C44 61 54 74 50 100C44 130 40 160 42 200Z',
  ],
};

const garment = (body, neckline, colour, shade) =>
  form(
    BODIES[body].join(neckline),
    colour,
    body === 'chest'
      ? path('M70 50V130H36C42 96 44 78 37 52Z', shade) +
          line('M-39 130C-39 108 -41 99 -44 92', shade, 2.6)
      : path('M70 50V200H24C31 160 31 90 26 52Z', shade),
  );

const clothes = {
  tee: (colour, shade, body) => garment(body, '-16 51C-11 63 11 63 16 51', colour, shade),
  shirt: (colour, shade, body) =>
    garment(body, '-15 50L0 66L15 50', colour, shade) +
    line('M0 66V130', shade, 2.4) +
    path('M-14 47C-20 49 -24 52 -25 55L-13 76L0 65C-7 60 -12 54 -14 47Z', c.white) +
    path('M14 47C20 49 24 52 25 55L13 76L0 65C7 60 12 54 14 47Z', c.mist),
  scrubs: (colour, shade, body) =>
    garment(body, '-15 50L0 73L15 50', colour, shade) +
    path('M-15 49L-20 53L0 81L20 53L15 49L0 72Z', shade),
  coat: (colour, shade, body) =>
    garment(body, '-15 50L0 73L15 50', c.white, c.mist) +
    form('M-15 50L0 73L15 50L20 54L7 130H-7L-20 54Z', colour, path('M0 40H30V140H0Z', shade)) +
    path('M-15 49L-29 57L-30 72L-22 76L-7 122C-13 98 -17 75 -15 49Z', c.mist) +
    path('M15 49L29 57L30 72L22 76L7 122C13 98 17 75 15 49Z', c.mistDeep),
};

/** A person down to the chest or, with `body` "waist", below the waist. Further options go to `head`. */
export const bust = ({
  top = 'tee',
  colour = c.green,
  shade = c.greenDeep,
  skin = 'tan',
  body = 'chest',
  over = '',
  ...rest
}) => {
  const tone = skins[skin];
  const { back, front } = head({ skin, ...rest });
  const neck = form(NECK, tone.base, at(1, 8, path(FACE, tone.shade)));
  return back + at(0, -6, neck + clothes[top](colour, shade, body) + over) + front;
};

/** A closed hand seen from its back, about 26 across, holding something that passes behind 0, 0. */
export const fist = (skinName = 'tan') => {
  const tone = skins[skinName];
  return (
    form(
      'M-13 -8C-13 -14 -6 -15 0 -15C8 -15 14 -13 14 -6L13 8C12 14 6 16 0 16C-8 16 -13 12 -13 5Z',
      tone.base,
      path('M6 -18L18 -18L18 20L-4 20C6 14 10 2 6 -18Z', tone.shade),
    ) + line('M-12.500 -5.500L-2 -5.500M-12.500 1L-2 1M-11.500 7.500L-3 7.500', tone.line, 1.8)
  );
};

/** An open hand, palm to the viewer, its wrist at 0, 22. */
export const openHand = (skinName = 'tan') => {
  const tone = skins[skinName];
  return (
    line(
      'M-10 4L-14.500 -13M-3.400 0L-5 -19.500M3.800 0L5 -19M10.500 4L14 -12M-8 18L-19.500 7',
      tone.base,
      8,
    ) +
    path('M-14 3C-12 -4 13 -4 14.500 3L12 18C10 30 -8 30 -10 20Z', tone.base) +
    line('M-8 20C-3 17 -2 11 -4 7', tone.shade, 2)
  );
};
