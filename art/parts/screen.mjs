// Pieces of the app's own screens in small, for pictures of a phone whose screen is 204 by 424.
import drawings from '../../src/ui/icons/drawings.json' with { type: 'json' };
import menuDrawings from '../../src/ui/icons/menuDrawings.json' with { type: 'json' };
import { c } from '../palette.mjs';
import { at, box, boxPath, circle, edge, form, line, path, text } from '../svg.mjs';
import { logo } from './brand.mjs';

export const PHONE_SIZE = [220, 440];

const WIDTH = 204;
const MIDDLE = WIDTH / 2;

/** The dark body has a light rim, which sets it off from a dark ground. */
export const handset = (screen) =>
  box(0, 0, ...PHONE_SIZE, 32, c.mistDeep) +
  box(2, 2, 216, 436, 30, c.night) +
  at(8, 8, form(boxPath(0, 0, WIDTH, 424, 24), c.white, screen)) +
  box(88, 14, 44, 11, 5.5, c.night);

/** One of the app's icons about its middle. */
export const icon = (name, x, y, size, colour = c.green) => {
  const { shapes } = menuDrawings[name] ?? drawings[name];
  const drawn = shapes.map(({ d, fill }) => path(d, fill ?? colour)).join('');
  return at(x - size / 2, y - size / 2, drawn, size / 256);
};

export const strong = (x, y, words, size = 11) => text(x, y, size, words, c.ink, 600);
export const quiet = (x, y, words) => text(x, y, 9, words, c.slate);
export const centred = (x, y, size, words, fill = c.ink, weight = 400) =>
  text(x, y, size, words, fill, weight, 'middle');

/** A box from one margin to the other; its content is drawn from its upper left corner. */
export const panel = (y, height, content, fill = c.white) => {
  const outline = boxPath(0, 0, WIDTH - 24, height, 9);
  return at(12, y, form(outline, fill, content) + edge(outline, c.mistDeep));
};

export const titleBar = (title) =>
  box(0, 0, WIDTH, 74, 0, c.paper) +
  line('M24 36H14M18 32L14 36L18 40', c.green, 1.6) +
  strong(12, 63, title, 15);

export const pill = (x, y, width, words, fill = c.green, colour = c.white) =>
  box(x, y, width, 18, 6, fill) + centred(x + width / 2, y + 12, 8, words, colour, 600);

export const searchField = (y, words) =>
  panel(
    y,
    28,
    line('M18 13a4 4 0 1 1 -8 0a4 4 0 1 1 8 0M17 16L20 19', c.green, 1.4) + quiet(27, 17, words),
  );

/** A line of a list: an icon, what it is, and a word more. */
export const listRow = (y, name, title, more) =>
  panel(
    y,
    46,
    circle(23, 23, 15, c.mint) +
      icon(name, 23, 23, 18) +
      strong(45, 21, title, 10) +
      quiet(45, 34, more),
  );

/** Lines of a list, one below the other; each is [icon, title, more]. */
export const listRows = (y, rows) =>
  rows.map((row, index) => listRow(y + index * 54, ...row)).join('');

/** Names with their values, one below the other. */
export const facts = (y, list) =>
  list
    .map(([name, value], row) => at(14, y + row * 36, quiet(0, 0, name) + strong(0, 14, value)))
    .join('');

export const memberCard = (y, height, content) =>
  panel(
    y,
    height,
    box(0, 0, WIDTH, 26, 0, c.green) +
      at(10, 6.5, logo(c.white, c.lime).drawn, 0.14) +
      strong(10, 45, '0 000 000000000000 0', 10.5) +
      text(10, 59, 9.5, 'Maria da Silva', c.ink) +
      content,
    c.lime,
  );

/** What lies over a dimmed screen, from `y` down. */
export const sheet = (y, content) =>
  box(0, 0, WIDTH, 424, 0, '#00000073') +
  at(
    0,
    y,
    box(0, 0, WIDTH, 424, 16, c.white) + box(MIDDLE - 14, 7, 28, 3, 1.5, c.mistDeep) + content,
  );
