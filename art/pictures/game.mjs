/*
 * Draws the ribbons that head the shelves of emblems, all on one field of 340 by 36. The level
 * sets both the number of stars and the ribbon's length, and everything is mirrored about the
 * middle.
 */
import { c } from '../palette.mjs';
import { circle, line, path, text } from '../svg.mjs';

const SIZE = [340, 36];
const MIDDLE = SIZE[0] / 2;
const INK = c.teal;

const star = (x) =>
  path(
    `M${x} 7.500l2.500 5.200 5.700 .700-4.200 3.900 1.100 5.600-5.100-2.800-5.100 2.800 1.100-5.600-4.200-3.900 5.700-.700Z`,
    INK,
  );

/** The name of a shelf on a ribbon, with a star on each side for each level of rarity. */
const divider = (name, level, ribbon, fold) => () => {
  // Each level adds 18 here and one star 18 further out, so the outermost star stays 30 from the
  // ribbon's end.
  const half = 62 + level * 18;
  // `side` is -1 or 1. The tail starts 10 inside the ribbon, which is drawn later and covers the
  // joint. The thin line needs half + 30 to stay below 162: level 3 gives 146, level 4 would give
  // 164 and turn it back.
  const tail = (side) =>
    path(
      `M${MIDDLE + side * (half - 10)} 8h${side * 30}l${side * -8} 12 ${side * 8} 12h${side * -30}Z`,
      fold,
    ) +
    line(`M${MIDDLE + side * (half + 30)} 20H${MIDDLE + side * (MIDDLE - 8)}`, c.mistDeep, 2) +
    circle(MIDDLE + side * (MIDDLE - 6), 20, 3, ribbon);
  const stars = Array.from({ length: level }, (_, index) => 50 + index * 18);
  return (
    tail(-1) +
    tail(1) +
    path(`M${MIDDLE - half} 3H${MIDDLE + half}V27H${MIDDLE - half}Z`, ribbon) +
    stars.map((away) => star(MIDDLE - away) + star(MIDDLE + away)).join('') +
    text(MIDDLE, 21, 18, name, INK, 700, 'middle')
  );
};

const picture = (file, ...look) => ({
  file: `emblemas/dividers/${file}-emblems-divider.png`,
  size: SIZE,
  draw: divider(...look),
});

export const game = [
  picture('simple', 'Simples', 1, c.leaf, c.leafDeep),
  picture('medium', 'Médios', 2, c.sky, '#7fbfc8'),
  picture('rare', 'Raros', 3, c.yellow, '#f0cf66'),
];
