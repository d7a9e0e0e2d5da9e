import { colors } from './theme';

export type TextWeight = 'normal' | 'semibold' | 'bold' | 'slabbold';

interface Look {
  size: number;
  weight: TextWeight;
  color: string;
}

const look = (size: number, weight: TextWeight, color: string = colors.darkGray): Look => ({
  size,
  weight,
  color,
});

/** How a text looks, by what it is there for: `<Text look="caption">`. */
export const looks = {
  /** The one message of a page that has no other. */
  headline: look(22, 'semibold'),
  /** Of a page's body, a sheet or a state. */
  title: look(18, 'semibold'),
  /** Of a section, a box or a row. */
  heading: look(16, 'semibold'),
  /** The sentence under a headline or a title. */
  lead: look(16, 'normal'),
  /** Running text, and every text that names no look. */
  body: look(15, 'normal'),
  /** What stands out in running text: a name, a value. */
  strong: look(15, 'semibold'),
  /** Tells what a step or a form asks for. */
  instruction: look(15, 'normal', colors.grayLight),
  /** Names a group, a state or a small action. */
  label: look(14, 'semibold'),
  /** The further lines of a box or a row. */
  detail: look(14, 'normal'),
  /** Short and in a tight place: a tile, a chip, a column. */
  note: look(13, 'normal'),
  /** Says quietly what the text beside it is. */
  caption: look(13, 'normal', colors.grayLight),
  /** The smallest that a member is asked to read. */
  footnote: look(12, 'normal'),
};

export type TextLook = keyof typeof looks;
