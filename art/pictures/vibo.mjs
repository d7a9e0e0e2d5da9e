import { c } from '../palette.mjs';
import { heart, lines, phone } from '../parts/things.mjs';
import { at, box, boxPath, circle, form, gradient, line, path } from '../svg.mjs';

/** The sibling app has colours of its own. */
const vibo = { base: '#3eb5ad', deep: '#27968f', soft: '#6ccac3', pale: '#e0f4f2' };

const pulse = (colour, width) => line('M-16 0H-8L-4 -8L2 8L6 0H16', colour, width);

/** The app on a phone that rises from the lower edge. */
const inHand = () =>
  circle(84, 62, 58, vibo.soft) +
  at(
    58,
    10,
    phone(
      box(0, 0, 100, 76, 0, vibo.pale) +
        at(50, 46, heart(c.coral), 2.7) +
        lines([[14, 92, 44]], c.mistDeep, 7) +
        line('M14 130L34 114L54 122L86 102', vibo.base, 6),
    ),
    0.46,
    6,
  ) +
  circle(40, 44, 14, c.white) +
  at(40, 44, pulse(vibo.deep, 3.6), 0.6);

const buttonGround = () => {
  const { def, fill } = gradient(
    [0, 0, 220, 0],
    [
      [0, vibo.base],
      [1, vibo.deep],
    ],
  );
  return def + box(0, 0, 220, 40, 0, fill);
};

const emblem = () =>
  form(boxPath(0, 0, 72, 72, 20), vibo.base, path('M60 0H72V72H20C52 64 66 36 60 0Z', vibo.deep)) +
  at(36, 37, heart(c.white), 2.9) +
  at(36, 34, pulse(vibo.base, 3), 0.9);

const stroke = (d) => line(d, vibo.deep, 2);

const icon = (name, sign) => ({
  file: `app-vibo/icone-${name}.png`,
  size: [36, 36],
  draw: () => circle(18, 18, 18, vibo.pale) + sign,
});

export const sibling = [
  { file: 'app-vibo/bt-home-bg.png', size: [130, 70], draw: inHand },
  { file: 'app-vibo/bg-botao.png', size: [220, 40], draw: buttonGround },
  { file: 'app-vibo/title.png', size: [72, 72], draw: emblem },
  icon('historico', stroke(`${boxPath(11, 9, 14, 18, 3)}M15 14h6M15 18h6M15 22h3`)),
  icon('grafico', stroke('M10 10V26H27M14 21L18 16L21 19L26 12')),
  icon('cuidadores', at(18, 15.5, heart(vibo.deep), 0.72) + stroke('M9 20C11 29 25 29 27 20')),
  icon('medicamentos', at(18, 18, stroke(`${boxPath(-10, -5, 20, 10, 5)}M0 -5V5`), 1, -45)),
];
