import { space } from './theme';
import { tileWidth } from './tileWidth';

it.each([
  ['usual', 83, 0],
  ['large', 125, 0],
  ['parted', 99, 16],
])('cuts the last of the %s tiles in half on every phone', (_, least, gap) => {
  for (let width = 320; width <= 440; width++) {
    const tile = tileWidth(least, { width, count: 8, gap });
    const whole = (width - space.m - tile / 2) / (tile + gap);
    expect(whole).toBeCloseTo(Math.round(whole));
    expect(tile).toBeGreaterThanOrEqual(least);
  }
});

it('leaves tiles alone that all fit', () => {
  expect(tileWidth(83, { width: 360, count: 4 })).toBe(83);
});
