import { apart, outline, pointAt } from './points';

const same = (value: number) => value;

test('a line of many values keeps its peaks, its gaps and its order, and little else', () => {
  const points = Array.from({ length: 10_000 }, (_, x) => ({ x, y: x === 5003 ? 900 : x % 7 }));
  const gap = { x: 7000, y: undefined };
  const thin = outline([...points.slice(0, 7000), gap, ...points.slice(7000)], (x) => x / 50, 200);
  expect(thin.length).toBeLessThan(410);
  expect(thin).toContainEqual({ x: 5003, y: 900 });
  expect(thin).toContain(gap);
  expect(thin.map(({ x }) => x)).toEqual(thin.map(({ x }) => x).sort((a, b) => a - b));
});

test('a finger means the nearest dot that it reaches', () => {
  const dots = [{ x: 10, y: 10 }, { x: 30, y: 10 }, { x: 31 }];
  const at = (x: number, y: number) => pointAt(dots, { x, y }, same, same);
  expect(at(22, 12)).toBe(dots[1]);
  expect(at(19, 20)).toBe(dots[0]);
  expect(at(100, 10)).toBeUndefined();
});

test.each([
  [33, [1, 29]],
  [35, [1, 20, 30]],
])('labels stand apart, and the last one always stands, before an edge at %i', (edge, places) => {
  const ticks = [1, 2, 10, 20, 29].map((at) => ({ at, label: String(at) }));
  expect(apart(ticks, same, () => 10, edge).map(({ x }) => x)).toEqual(places);
});
