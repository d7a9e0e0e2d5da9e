import { rowWindow } from './rowWindow';

const HEIGHTS = [100, 50, 150, undefined, undefined];

test.each([
  ['the start', -200, 120, { from: 0, to: 2, before: 0, after: 350 }],
  ['the middle', 160, 310, { from: 2, to: 4, before: 150, after: 100 }],
  ['beyond the end', 900, 1200, { from: 5, to: 5, before: 500, after: 0 }],
])('at %s, the rows left out keep their room', (_, top, bottom, window) => {
  expect(rowWindow(HEIGHTS, top, bottom)).toEqual(window);
});
