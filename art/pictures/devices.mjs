/*
 * Draws watches and home measuring devices on fields of 100 by 100. The four watches share one
 * builder, which sets strap, buttons, case and display around a middle at 0, 0 and takes the face
 * as ready SVG text in those same coordinates. The other devices are layered by hand from the
 * shadow upwards, so the order of the joined strings decides what hides what. `picture` turns a
 * name and a function into an entry of the exported list.
 */
import { c } from '../palette.mjs';
import { figures, heart, lines } from '../parts/things.mjs';
import { at, box, boxPath, circle, edge, form, line, oval, path } from '../svg.mjs';

const PULSE = 'M-18 0H-8L-4 -8L2 8L6 0H18';

/**
 * A gauge: a faint full circle with an arc over it for the share `part`, from 0 to 1. The turn by
 * -90 degrees starts the arc at the top, and it runs clockwise.
 */
const ring = (r, part, colour, width = 4.5) => {
  // The dash is a share of the circumference and the gap a whole one, so no second dash can
  // appear. For r = 20 and part = 0.72 the circumference is about 125.7 and the arc about 90.5
  // long.
  const round = 2 * Math.PI * r;
  return (
    `<circle r="${r}" fill="none" stroke="${colour}" stroke-opacity=".25" stroke-width="${width}"/>` +
    `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-dasharray="${round * part} ${round}" transform="rotate(-90)"/>`
  );
};

/**
 * Two mirrored pieces that begin 20 from the middle, where the case later covers their ends, and
 * taper by 4 on each side: a width of 34 becomes 26. They reach 53 from the middle, which the
 * watch's scale of 0.92 brings to about 49, just inside the picture's half of 50.
 */
const strap = (width, colour, shade) => {
  const [w, n] = [width / 2, width / 2 - 4];
  return (
    form(`M${-w} -20L${-n} -50Q0 -56 ${n} -50L${w} -20Z`, colour, path(`M4 -60H40V0H4Z`, shade)) +
    form(`M${-w} 20L${-n} 50Q0 56 ${n} 50L${w} 20Z`, colour, path(`M4 0H40V60H4Z`, shade)) +
    [34, 40, 46].map((y) => oval(0, y, 1.6, 1.2, '#00000038')).join('')
  );
};

/**
 * `buttons` is a level and not a count: 1 gives the middle button, 2 adds a smaller pair above and
 * below it, and 0 leaves the side bare. They are drawn before the case, which hides their inner
 * ends. The display is inset by 4 all round and its radius shrinks by the same 4, though not below
 * 3, so the rim stays even: a case of 58 with radius 29 gets a display of 50 with radius 25.
 */
const watch = ({ width, height, radius, strapWidth, colours, rim = c.night, face, buttons = 1 }) =>
  at(
    50,
    50,
    strap(strapWidth, ...colours) +
      (buttons > 0 ? box(width / 2 - 1, -6, 5, 12, 2.5, c.steel) : '') +
      (buttons > 1
        ? box(width / 2 - 2, -17, 4, 7, 2, c.steel) + box(width / 2 - 2, 10, 4, 7, 2, c.steel)
        : '') +
      form(
        boxPath(-width / 2, -height / 2, width, height, radius),
        rim,
        path(
          `M${-width} ${-height}H${width * 0.2}L${-width * 0.5} ${height}H${-width}Z`,
          '#ffffff1c',
        ),
      ) +
      form(
        boxPath(-width / 2 + 4, -height / 2 + 4, width - 8, height - 8, Math.max(radius - 4, 3)),
        '#10231f',
        face,
      ),
    0.92,
    -10,
  );

/**
 * The figures start at -15.6 because a 1 fills only the right edge of its room. At scale 0.74 the
 * visible strokes run from about -11.2 to 12.6, close to the middle and inside the ring.
 */
const boston = () =>
  watch({
    width: 58,
    height: 58,
    radius: 29,
    strapWidth: 34,
    colours: [c.green, c.greenDeep],
    rim: c.slate,
    buttons: 2,
    face: ring(20, 0.72, c.lime) + at(-15.6, -4.2, figures('10:08', c.white), 0.74),
  });

/**
 * The hour marks are one short stroke turned in steps of 30 degrees about 0, 0, which works
 * because the face's origin is the middle of the watch.
 */
const toquio = () =>
  watch({
    width: 56,
    height: 56,
    radius: 28,
    strapWidth: 30,
    colours: ['#e9b8a6', c.brown],
    rim: '#e3c9a0',
    face:
      Array.from(
        { length: 12 },
        (_, i) =>
          `<path d="M0 -20V-17.500" stroke="#ffffffb3" stroke-width="1.600" stroke-linecap="round" transform="rotate(${i * 30})"/>`,
      ).join('') +
      line('M0 0L-8 -7M0 0L5 -13', c.white, 2.6) +
      circle(0, 0, 2.4, c.coral) +
      at(0, 10, heart(c.coral), 0.5),
  });

const l1 = () =>
  watch({
    width: 50,
    height: 56,
    radius: 14,
    strapWidth: 36,
    colours: [c.tealSoft, c.teal],
    rim: c.night,
    face:
      at(-15.5, -18, figures('10:08', c.white), 0.86) +
      at(-11, 9, heart(c.coral), 0.62) +
      at(7, 9, line(PULSE, c.lime, 3), 0.6) +
      lines([[-14, 19, 28]], '#ffffff33', 2.4),
  });

/**
 * Hours and minutes stand one above the other because the display is only 28 wide; in one row at
 * this scale, 10:08 would need about 33.
 */
const m1 = () =>
  watch({
    width: 36,
    height: 66,
    radius: 15,
    strapWidth: 28,
    colours: [c.slate, '#46566a'],
    rim: c.night,
    buttons: 0,
    face:
      at(-6.5, -24, figures('10', c.white), 0.88) +
      at(-6.5, -10, figures('08', c.lime), 0.88) +
      at(0, 15, ring(8, 0.65, c.coral, 3.4)) +
      at(0, 15, heart(c.coral), 0.4),
  });

const PLATE = 'M20 22Q21 15 28 15H72Q79 15 80 22L90 72Q91 82 82 82H18Q9 82 10 72Z';

/**
 * The figures are 28.6 wide before scaling, since the comma takes 3.6. At 0.8 that is about 23,
 * which leaves some 3.5 free on each side of the 30 wide display. Another reading needs a new x.
 */
const scale = () =>
  oval(50, 84, 42, 7, '#004e4c1f') +
  form(PLATE, c.white, path('M66 10L100 10L100 90L40 90C66 84 78 50 66 10Z', c.mist)) +
  path('M10 72Q9 82 18 82H82Q91 82 90 72L90.800 77Q91 88 82 88H18Q9 88 9.200 77Z', c.steel) +
  [
    [27, 38, -1],
    [73, 38, 1],
    [23, 66, -1],
    [77, 66, 1],
  ]
    .map(([x, y]) => oval(x, y, 8, 7, c.mistDeep) + oval(x, y - 0.8, 6, 5, '#e6f2ec'))
    .join('') +
  form(boxPath(35, 21, 30, 17, 4), '#10231f', '') +
  at(38.5, 24.5, figures('68,4', c.lime), 0.8) +
  at(50, 60, heart(c.green), 0.9) +
  edge(PLATE);

/**
 * The tube comes before cuff and body, so both cover its ends. Stroke weights shrink with the
 * scale: the pulse at half size asks for 2 and gets 1, where the usual 1.7 would give 0.85.
 */
const pressure = () =>
  oval(50, 88, 42, 5, '#004e4c1f') +
  line('M40 34C40 12 62 8 66 22', c.slate, 3.4) +
  form(
    'M56 20C56 12 94 12 94 20V50C94 58 56 58 56 50Z',
    c.green,
    path('M80 0H100V70H80Z', c.greenDeep) +
      path('M56 40C64 46 86 46 94 40V46C86 52 64 52 56 46Z', c.lime),
  ) +
  oval(75, 20, 19, 6, c.teal) +
  oval(75, 21.5, 14, 3.6, '#0b3b39') +
  form(boxPath(8, 34, 62, 52, 11), c.white, path('M56 30H80V90H30C52 84 62 60 56 30Z', c.mist)) +
  edge(boxPath(8, 34, 62, 52, 11)) +
  form(boxPath(14, 40, 34, 40, 5), '#dff0e6', path('M14 66H48V80H14Z', '#cfe6d9')) +
  at(19, 44, figures('120', c.teal), 0.86) +
  at(24, 57, figures('80', c.teal), 0.8) +
  at(21, 74, heart(c.coral), 0.36) +
  at(27, 71, figures('72', c.teal, 2), 0.5) +
  circle(59, 54, 6.5, c.green) +
  line('M59 51V54', c.white, 1.8) +
  circle(59, 71, 4.5, c.mistDeep);

/**
 * The test strip is drawn first and the body hides its lower 8 units. The drop stands outside the
 * tilted group and so keeps upright.
 */
const glucometer = () =>
  oval(48, 92, 30, 4, '#004e4c1f') +
  at(
    44,
    51,
    form(
      boxPath(-5, -50, 10, 24, 2),
      c.white,
      box(-5, -50, 10, 7, 0, c.coral) +
        lines(
          [
            [-2, -40, 4],
            [-2, -36, 4],
          ],
          c.steel,
          1.2,
        ),
    ) +
      edge(boxPath(-5, -50, 10, 24, 2)) +
      form(
        'M-25 -18C-25 -32 -14 -34 0 -34C14 -34 25 -32 25 -18L21 30C20 40 10 43 0 43C-10 43 -20 40 -21 30Z',
        c.green,
        path('M12 -40H40V50H-6C12 40 18 10 12 -40Z', c.greenDeep),
      ) +
      form(boxPath(-17, -25, 34, 28, 6), '#e4f3ea', path('M-17 -5H17V10H-17Z', '#d2e8db')) +
      at(-8, -19, figures('98', c.teal), 0.95) +
      lines([[-7, -1, 14]], c.greenSoft, 2.4) +
      circle(0, 17, 7, c.white) +
      path('M-2.500 13.500L4 17L-2.500 20.500Z', c.green) +
      circle(-11, 29, 3.4, '#ffffff80') +
      circle(11, 29, 3.4, '#ffffff80'),
    0.93,
    -6,
  ) +
  form(
    'M82 50C90 61 94 67 94 73C94 80 89 85 82 85C75 85 70 80 70 73C70 67 74 61 82 50Z',
    c.red,
    path('M82 46L100 46V90H80C90 84 92 70 82 46Z', '#cf2f38'),
  ) +
  line('M75.500 73C75.500 76 77 78.500 79.500 79.500', '#ffffffb3', 2.4);

const picture = (name, draw) => ({ file: `devices/${name}.png`, size: [100, 100], draw });

export const devices = [
  picture('boston', boston),
  picture('l1', l1),
  picture('m1', m1),
  picture('toquio', toquio),
  picture('balanca', scale),
  picture('pressao', pressure),
  picture('glicosimetro', glucometer),
];
