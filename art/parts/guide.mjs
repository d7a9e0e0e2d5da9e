import { c } from '../palette.mjs';
import { at, box, form, path } from '../svg.mjs';
import { symbol } from './brand.mjs';
import { lifted, lines } from './things.mjs';

const SHEET = 'M6 0H96L116 20V144Q116 150 110 150H6Q0 150 0 144V6Q0 0 6 0Z';

const cell = (x, y, width, fill = '#f1f7f4') => box(x, y, width, 13, 2.5, fill);

/** The paper that a doctor fills in to ask for an examination, 116 by 150. */
export const guide = () =>
  lifted(
    SHEET,
    form(
      SHEET,
      c.white,
      path('M116 40V160H30C80 150 104 110 116 40Z', c.paper) +
        at(10, 10, symbol(c.green, c.lime), 0.17) +
        lines(
          [
            [34, 14, 44],
            [34, 22, 30],
          ],
          c.green,
          3.6,
        ) +
        cell(10, 34, 46) +
        cell(60, 34, 46) +
        cell(10, 51, 96) +
        box(10, 70, 96, 10, 2.5, c.leaf) +
        [84, 99, 114]
          .map((y) => cell(10, y, 14) + cell(28, y, 32, '#dff0e6') + cell(64, y, 42))
          .join('') +
        lines(
          [
            [14, 40.5, 26],
            [64, 40.5, 20],
            [14, 57.5, 60],
            [32, 90.5, 20],
            [32, 105.5, 20],
            [32, 120.5, 20],
            [68, 90.5, 30],
            [68, 105.5, 24],
            [68, 120.5, 28],
          ],
          c.mistDeep,
          3,
        ) +
        `<path d="M14 141C20 132 24 146 29 138C33 132 35 144 42 139L50 138" fill="none" stroke="${c.tealSoft}" stroke-width="1.800" stroke-linecap="round"/>`,
    ),
  ) + path('M96 0V15Q96 20 101 20H116Z', c.mistDeep);
