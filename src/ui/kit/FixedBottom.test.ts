import { toastBottom } from './FixedBottom';

const FOOTER = { height: 50, beneath: 0 };
const HIGH_BUTTON = { height: 350, beneath: 300 };
const LOW_BUTTON = { height: 157, beneath: 110 };

it.each([
  ['as usual where nothing is in the way', 100, [HIGH_BUTTON], 20],
  ['closer to the edge, to fit beneath a button', 100, [LOW_BUTTON], 10],
  ['above a button beneath which they are too tall', 120, [LOW_BUTTON], 157],
  ['above the footer, whatever would fit beneath the button', 100, [LOW_BUTTON, FOOTER], 50],
])('toasts stand %s', (_, toasts, around, bottom) => {
  expect(toastBottom(toasts, 20, around)).toBe(bottom);
});
