/*
 * Draws a nurse with a first aid case, a speech balloon and an ambulance. Each is drawn in
 * coordinates of its own and then scaled by `inRow` to the size of its file. Stethoscope and case
 * are strings built once on import; the nurse hands the first to `bust` and lays the second over
 * her body.
 */
import { c } from '../palette.mjs';
import { ground } from '../parts/nature.mjs';
import { bust, fist } from '../parts/people.mjs';
import { at, box, boxPath, circle, edge, form, line, path } from '../svg.mjs';

/**
 * `size` is the reach of each arm from the middle, and the thickness follows from it: 6 gives
 * strokes 12 long and 5.1 thick.
 */
const cross = (x, y, size, colour) =>
  line(`M${x - size} ${y}H${x + size}M${x} ${y - size}V${y + size}`, colour, size * 0.85);

const stethoscope =
  line('M-21 58C-22 78 -14 88 -6 92', c.night, 3.2) +
  line('M21 58C23 78 16 88 6 92', c.night, 3.2) +
  line('M0 94C0 104 8 108 14 104', c.night, 3.2) +
  path('M-8 90H8V96H-8Z', c.night) +
  circle(17, 101, 6, c.steel) +
  circle(17, 101, 3, c.white);

const CASE = boxPath(-34, 0, 68, 50, 9);

const firstAidCase =
  `<path d="M-12 2V-5Q-12 -10 -7 -10H7Q12 -10 12 -5V2" fill="none" stroke="${c.teal}" stroke-width="5"/>` +
  form(
    CASE,
    c.white,
    path('M22 -4H40V60H-6C16 50 26 30 22 -4Z', c.mist) + path('M-40 38H40V60H-40Z', c.lime),
  ) +
  circle(0, 21, 13, c.green) +
  cross(0, 21, 6, c.white);

/**
 * The order matters: the sleeves lie over the body, the case over the sleeves, and the fists come
 * last so that they seem to grip its sides. The case ends at 176, which is about 177 after this
 * scale and shift and 160 after `inRow`, within the 171 of the file.
 */
const nurse = () =>
  at(
    50,
    47,
    bust({
      skin: 'brown',
      hair: 'black',
      cut: 'bun',
      top: 'scrubs',
      body: 'waist',
      over: stethoscope,
    }) +
      line('M37 72C50 94 50 118 39 131', c.greenDeep, 20) +
      line('M-37 72C-50 94 -50 118 -39 131', c.green, 20) +
      line('M-33 94C-34 103 -36 110 -37 116', c.greenDeep, 2.4) +
      at(0, 126, firstAidCase) +
      at(-34, 139, fist('brown'), 0.8, 186) +
      at(34, 139, fist('brown'), 0.8, -6),
    0.74,
  );

/**
 * The shadow is the balloon's own outline moved down by 4, written out a second time, so a change
 * to one path must be made in the other.
 */
const balloon = () =>
  path(
    'M14 8H118Q130 8 130 20V62Q130 74 118 74H46C38 84 28 92 12 94C20 88 23 80 22 74H14Q2 74 2 62V20Q2 8 14 8Z',
    '#004e4c1f',
  ) +
  form(
    'M14 4H118Q130 4 130 16V58Q130 70 118 70H46C38 80 28 88 12 90C20 84 23 76 22 70H14Q2 70 2 58V16Q2 4 14 4Z',
    c.green,
    path('M104 0H140V100H0V64H92C106 60 112 30 104 0Z', c.greenDeep),
  ) +
  line('M14 13H34', '#ffffff59', 3);

const wheel = (x) => circle(x, 74, 11, c.night) + circle(x, 74, 5, c.mistDeep);

const VAN =
  'M12 12H84C92 12 96 14 100 20L112 40L124 46Q128 48 128 54V66Q128 74 120 74H12Q4 74 4 66V20Q4 12 12 12Z';

/**
 * The steel wheel arches belong to the body, while the wheels are drawn after its edge so that the
 * outline does not cross them. Arches and wheels share the middles 30 and 104 and must move
 * together.
 */
const ambulance = () =>
  ground(66, 85, 62) +
  box(62, 4, 13, 8, 3, c.red) +
  box(64, 5.5, 4, 3, 1.5, '#ffffff99') +
  form(
    VAN,
    c.white,
    path('M0 60H140V80H0Z', c.mist) +
      path('M0 49H140V57H0Z', c.green) +
      path('M84 10V80H86V10Z', c.mistDeep) +
      box(2, 62, 8, 6, 2, c.red) +
      circle(30, 76, 15, c.steel) +
      circle(104, 76, 15, c.steel),
  ) +
  form(
    'M90 20H95C97 20 98 21 99 23L109 40H90Z',
    '#bfe3e8',
    path('M100 18L92 42H112Z', '#ffffff80'),
  ) +
  circle(44, 33, 12.5, c.green) +
  cross(44, 33, 6, c.white) +
  box(120, 52, 8, 7, 3, c.yellow) +
  line('M90 46H95', c.steel, 2.6) +
  edge(VAN) +
  wheel(30) +
  wheel(104);

/** The three stand side by side in one row of a narrow phone. */
const inRow = (draw, scale) => () => at(0, 0, draw(), scale);

/**
 * Size divided by scale gives the room for each drawing: 100 by 190 for the nurse, about 132 by 94
 * for the balloon and 132 by 90 for the ambulance.
 */
export const emergency = [
  { file: 'sos-corvia/enfermeira.png', size: [90, 171], draw: inRow(nurse, 0.9) },
  { file: 'sos-corvia/balao-texto.png', size: [116, 83], draw: inRow(balloon, 0.879) },
  { file: 'sos-corvia/ambulancia.png', size: [116, 79], draw: inRow(ambulance, 0.879) },
];
