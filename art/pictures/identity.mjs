import { c } from '../palette.mjs';
import { accents, field, ground, inField, paleTwig, twig } from '../parts/nature.mjs';
import { bust } from '../parts/people.mjs';
import { holding, lifted, lines, viewfinder } from '../parts/things.mjs';
import { at, box, boxPath, circle, discPath, form, line, oval, path } from '../svg.mjs';

/** A face ready for its picture: the member recognises the frame of the camera that follows. */
const portrait = (person) => () =>
  at(
    90,
    90,
    form(
      discPath(74),
      c.mintDeep,
      circle(-16, -16, 74, c.mint) +
        oval(0, 84, 78, 30, '#004e4c14') +
        at(0, -8, bust(person), 0.98),
    ),
  ) + viewfinder(10, 10, 160, 160, c.green, 28, 5);

const CARD = boxPath(0, 0, 156, 98, 9);

const idCard = (person) =>
  lifted(
    CARD,
    form(
      CARD,
      c.white,
      box(0, 0, 156, 24, 0, c.greenSoft) +
        path('M100 0L160 0L160 24L112 24Z', c.green) +
        circle(14, 12, 6, c.yellow) +
        lines(
          [
            [27, 9, 46],
            [27, 16, 28],
          ],
          c.white,
          3,
        ) +
        path('M90 98C130 92 146 70 148 24L160 24L160 98Z', c.paper) +
        form(boxPath(11, 34, 44, 53, 5), c.sky, at(33, 60, bust(person), 0.5)) +
        lines(
          [
            [66, 41, 62],
            [66, 53, 46],
            [66, 65, 54],
          ],
          c.mistDeep,
          5,
        ) +
        lines([[66, 82, 30]], c.lime, 5),
    ),
  );

const document = () => {
  const hand = holding('brown');
  const card = idCard({
    skin: 'brown',
    hair: 'black',
    cut: 'long',
    colour: c.lime,
    shade: c.limeDeep,
  });
  return (
    at(
      0,
      0,
      field() +
        at(24, 140, paleTwig(), 0.8, -14) +
        viewfinder(28, 7, 180, 122, c.green, 20, 4.5) +
        inField(at(144, 88, hand.behind, 0.86) + at(40, 19, card) + at(144, 88, hand.before, 0.86)),
      1.08,
    ) +
    accents([
      [22, 46, c.sun],
      [240, 24, c.lime, 'plus'],
      [234, 140, c.sky, 'ring'],
    ])
  );
};

const shield = (colour, shade) =>
  form(
    'M0 -34C10 -26 20 -24 30 -24L30 2C30 20 16 31 0 37C-16 31 -30 20 -30 2L-30 -24C-20 -24 -10 -26 0 -34Z',
    colour,
    path('M0 -40L40 -40L40 40L0 40Z', shade),
  );

const inReview = () =>
  at(10, 2, field()) +
  ground(132, 152, 92) +
  at(222, 150, twig(), 0.95, 12) +
  at(38, 150, paleTwig(), 0.9, -14) +
  at(
    50,
    38,
    idCard({
      skin: 'light',
      hair: 'grey',
      cut: 'bob',
      spectacles: true,
      colour: c.sky,
      shade: '#7fc3cb',
    }),
    1,
    -4,
  ) +
  at(188, 112, shield(c.white, c.white), 1.22) +
  at(188, 112, shield(c.sun, '#f5b400')) +
  at(188, 112, circle(0, 0, 17, c.white) + line('M0 -9V0L7 5', c.orange, 4)) +
  accents([
    [46, 34, c.lime, 'plus'],
    [226, 40, c.coral, 'ring'],
    [208, 22, c.sun],
  ]);

export const identity = [
  {
    file: 'positivacao/avatar-masc.png',
    size: [180, 180],
    draw: portrait({ skin: 'tan', hair: 'black', cut: 'short' }),
  },
  {
    file: 'positivacao/avatar-fem.png',
    size: [180, 180],
    draw: portrait({
      skin: 'brown',
      hair: 'black',
      cut: 'curls',
      colour: c.lime,
      shade: c.limeDeep,
    }),
  },
  {
    file: 'positivacao/avatar-unissex.png',
    size: [180, 180],
    draw: portrait({
      skin: 'light',
      hair: 'chestnut',
      cut: 'shag',
      colour: c.tealSoft,
      shade: c.teal,
    }),
  },
  { file: 'positivacao/documento.png', size: [260, 176], draw: document },
  { file: 'positivacao/falhaNaConfirmacaoDeIdentidade.png', size: [260, 168], draw: inReview },
];
