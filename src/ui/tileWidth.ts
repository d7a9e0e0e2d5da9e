import { space } from './theme';

interface TileRow {
  /** Of the screen: the row begins a margin from its one edge and runs on to the other. */
  width: number;
  /** How many tiles there are; without it they are as wide as in a row that goes on. */
  count?: number;
  gap?: number;
}

/**
 * How wide the tiles of a row are, which need at least so much. Where they don't all fit, half a one
 * stands at the edge: a row that ends with a whole tile seems to have no more.
 */
export function tileWidth(least: number, { width, count = Infinity, gap = 0 }: TileRow) {
  const room = width - space.m;
  if (count * (least + gap) - gap <= room) return least;
  const whole = Math.max(1, Math.floor((room - least / 2) / (least + gap)));
  return (room - whole * gap) / (whole + 0.5);
}
