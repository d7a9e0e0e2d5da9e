import { c, skins } from '../palette.mjs';
import { accents, field, ground, paleTwig, twig } from '../parts/nature.mjs';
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

/** Under a card the back of the hand shows, and the sleeve reaches beyond the field. */
const wrist = () =>
  oval(28, 45, 18, 19, skins.brown.shade) +
  form(boxPath(0, 63, 42, 21, 6), c.green, box(30, 60, 14, 26, 0, c.greenDeep));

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
        at(144, 88, wrist(), 0.86) +
        at(40, 19, card) +
        at(144, 88, hand.before, 0.86),
      1.08,
    ) +
    accents([
      [22, 46, c.sun],
      [240, 24, c.lime, 'plus'],
      [234, 140, c.sky, 'ring'],
    ])
  );
};

const SHIELD =
  'M-3 -32Q0 -34 3 -32C11 -27 18 -24.500 26 -24Q30 -24 30 -20L30 2C30 19 18 29 3 35.500Q0 37 -3 35.500C-18 29 -30 19 -30 2L-30 -20Q-30 -24 -26 -24C-18 -24.500 -11 -27 -3 -32Z';

const shield = () =>
  line(SHIELD, c.white, 11) + form(SHIELD, c.sun, path('M0 -40L40 -40L40 40L0 40Z', '#f5b400'));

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
  at(188, 112, shield()) +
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
