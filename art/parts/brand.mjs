import { at, line } from '../svg.mjs';
import { word } from './lettering.mjs';

// One line that sets out inside, goes round and comes home as a heart: 100 wide, 94 high.
const OUTWARD = 'M66 46L49 29A24.042 24.042 0 0 0 15 63L49 97';
const HOMEWARD = 'M49 97L83 63A24.042 24.042 0 0 0 74.5 23.5';
const WIDTH = 17;

/** The symbol; its second half may have a colour of its own. */
export const symbol = (colour, accent = colour) =>
  at(1, -12, line(OUTWARD, colour, WIDTH) + line(HOMEWARD, accent, WIDTH));

/** Symbol and name side by side. */
export const logo = (colour, accent = colour) => {
  const name = word('Corvia', colour);
  return {
    drawn: symbol(colour, accent) + at(122, 84, name.drawn),
    width: 122 + name.width,
    height: 94,
  };
};
