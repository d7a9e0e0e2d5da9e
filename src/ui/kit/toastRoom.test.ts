import { above, toastBottom } from './toastRoom';

const FOOTER = { height: 50, beneath: 0 };
const HIGH_BUTTON = { height: 350, beneath: 300 };
const LOW_BUTTON = { height: 157, beneath: 110 };
const MARKED_FIELD = { height: 250, beneath: 172 };

it.each([
  ['as usual where nothing is in the way', 100, [HIGH_BUTTON], 20],
  ['closer to the edge, to fit beneath a button', 100, [LOW_BUTTON], 10],
  ['above a button beneath which they are too tall', 120, [LOW_BUTTON], 157],
  ['above the field that is marked over it, too', 120, [MARKED_FIELD, LOW_BUTTON], 250],
  ['above a footer where they fit between that and a button', 55, [LOW_BUTTON, FOOTER], 50],
  ['above both where they do not', 100, [LOW_BUTTON, FOOTER], 157],
])('toasts stand %s', (_, toasts, around, bottom) => {
  expect(toastBottom(toasts, 20, around)).toBe(bottom);
});

it('toasts over an open keyboard keep clear of what still shows', () => {
  const onPage = [LOW_BUTTON, HIGH_BUTTON].map((obstacle) => ({ ...obstacle, onScreen: true }));
  expect(toastBottom(60, 20, above(290, onPage))).toBe(60);
  expect(toastBottom(60, 20, above(290, [...onPage, FOOTER]))).toBe(60);
  expect(toastBottom(60, 20, above(400, onPage))).toBe(20);
});
