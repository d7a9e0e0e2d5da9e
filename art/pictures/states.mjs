import { c, skins } from '../palette.mjs';
import { accents, field, ground, inField, leaf, paleTwig, twig } from '../parts/nature.mjs';
import { bust, fist } from '../parts/people.mjs';
import { check, lines, magnifier, paper, phone, plaster, seal } from '../parts/things.mjs';
import { at, box, boxPath, circle, form, line, oval, path } from '../svg.mjs';

const clipboard = (content) =>
  form(
    boxPath(0, 0, 92, 116, 10),
    c.green,
    path('M80 0L96 0L96 120L30 120C70 116 80 90 80 60Z', c.greenDeep),
  ) +
  box(8, 12, 76, 96, 5, c.white) +
  path('M60 108C74 100 80 84 79 62L84 62L84 103Q84 108 79 108Z', c.mist) +
  content +
  form(boxPath(26, -7, 40, 17, 6), c.lime, path('M50 -8L68 -8L68 12L50 12Z', c.limeDeep)) +
  circle(46, -6, 7, c.lime) +
  circle(46, -6, 2.6, c.white);

const empty = () =>
  field() +
  at(200, 143, paleTwig(), 0.95, 14) +
  at(38, 143, twig(), 0.85, -12) +
  ground(122, 144, 88) +
  at(
    72,
    28,
    clipboard(
      lines([
        [20, 30, 36],
        [20, 44, 50],
        [20, 58, 44],
        [20, 72, 26],
      ]),
    ),
  ) +
  at(
    146,
    86,
    magnifier(
      oval(-2, 4, 40, 40, c.mint) +
        at(-4, 17, leaf(c.lime, c.limeDeep), 0.85, 18) +
        line('M-4 17L-7 26', c.limeDeep, 2.4),
    ),
    0.86,
  ) +
  accents([
    [50, 40, c.lime],
    [192, 34, c.leafDeep, 'plus'],
    [210, 66, c.sky, 'ring'],
  ]);

const error = () => {
  const screen =
    box(0, 0, 100, 184, 0, c.paper) +
    circle(50, 78, 30, c.yellow) +
    path('M71 56.600A30 30 0 1 1 28.600 99C52 104 78 84 71 56.600Z', '#f8d46f') +
    line('M50 63v18', c.orange, 7) +
    circle(50, 93, 4, c.orange) +
    lines([
      [26, 126, 48],
      [34, 138, 32],
    ]);
  return (
    field('round') +
    at(56, 144, paleTwig(), 0.9, -16) +
    at(190, 144, twig(), 0.8, 14) +
    ground(122, 145, 80) +
    at(84, 6, phone(screen), 0.7) +
    at(152, 30, plaster(), 0.92, 38) +
    accents([
      [58, 50, c.sun, 'plus'],
      [196, 58, c.coral, 'ring'],
      [48, 76, c.leafDeep],
      [184, 32, c.lime],
    ])
  );
};

const success = () =>
  field('round') +
  at(70, 128, twig(), 1.05, -34) +
  at(170, 128, twig(c.lime, c.limeDeep, c.limeDeep), 1.05, 34) +
  ground(120, 145, 56) +
  at(
    120,
    80,
    circle(0, 3, 52, '#004e4c14') + circle(0, 0, 52, c.white) + seal(c.green, c.greenDeep, ''),
    1,
  ) +
  at(120, 80, seal(c.green, c.greenDeep, check(c.white, 4.4)), 1.95) +
  accents([
    [62, 34, c.sun],
    [84, 18, c.lime, 'plus'],
    [160, 18, c.coral],
    [184, 42, c.sun, 'ring'],
    [50, 62, c.sky, 'ring'],
    [194, 70, c.lime],
  ]);

const noData = () => {
  const card = (x, y, turn, scale) =>
    at(
      x,
      y,
      paper(
        70,
        88,
        circle(22, 26, 10, c.mint) +
          lines([
            [14, 48, 40],
            [14, 60, 32],
            [14, 72, 20],
          ]),
      ),
      scale,
      turn,
    );
  const eye =
    oval(0, 0, 40, 40, skins.tan.base) +
    form(
      'M-18 3C-10 -13 10 -13 18 3C10 15 -10 15 -18 3Z',
      c.white,
      circle(0, 1, 10.5, c.greenDeep) + circle(0, 1, 5.5, c.night) + circle(4, -3.5, 3, c.white),
    ) +
    line('M-18 3C-10 -13 10 -13 18 3', c.night, 3) +
    line('M-15 -17C-8 -22 8 -22 15 -17', c.steel, 5);
  const person =
    at(
      116,
      62,
      bust({ skin: 'tan', hair: 'grey', cut: 'short', top: 'shirt', mouth: 'smile' }),
      0.9,
    ) +
    line('M170 110L172 114', c.white, 21) +
    line('M158 180C181 166 184 142 176 125', c.greenDeep, 26) +
    at(127, 62, magnifier(eye), 0.58) +
    at(158, 96, fist('tan'), 0.86, -38);
  return at(
    0,
    0,
    field() +
      card(34, 52, -10, 0.72) +
      card(170, 30, 9, 0.78) +
      inField(person) +
      accents([
        [82, 28, c.lime, 'plus'],
        [160, 22, c.sun],
        [40, 128, c.leafDeep],
        [212, 110, c.sky, 'ring'],
      ]),
    1.1667,
  );
};

export const states = [
  { file: 'states/empty.png', size: [240, 160], draw: empty },
  { file: 'states/error.png', size: [240, 160], draw: error },
  { file: 'states/success.png', size: [240, 160], draw: success },
  { file: 'dados-nao-encontrados.png', size: [280, 184], draw: noData },
];
