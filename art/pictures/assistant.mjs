/*
 * Draws the chat helper as a small portrait and as a waving figure, and two round chat buttons,
 * all as SVG text. Headset, tulip and waving arm are strings built once on import. Portrait and
 * greeting both pass the same `tuli` to `bust`, so a change to her looks reaches both. The
 * exported list pairs file names and sizes with drawing functions that are not yet called.
 */
import { c } from '../palette.mjs';
import { leaf } from '../parts/nature.mjs';
import { bust, openHand } from '../parts/people.mjs';
import { at, boxPath, circle, discPath, form, line, path } from '../svg.mjs';

/** Tuli wears a tulip in her hair and a headset. */
const tulip =
  line('M0 0C2 7 1 11 -2 15', c.greenSoft, 2.4) +
  at(1, 9, leaf(c.lime, c.limeDeep), 0.34, 60) +
  form(
    'M0 2C-8 2 -11 -6 -9 -15L-4.500 -10L0 -17L4.500 -10L9 -15C11 -6 8 2 0 2Z',
    '#f58c6c',
    path('M0 3V-18L12 -18V3Z', '#ea6f52'),
  ) +
  line('M-5 -7C-5 -4 -4 -2 -2 -1', '#ffffff73', 1.6);

const headset =
  line('M-31 -2C-33 -50 33 -50 31 -2', c.white, 4.5) +
  form(boxPath(-36, -7, 10, 19, 5), c.white, path('M-30 -10H-24V16H-30Z', c.mistDeep)) +
  form(boxPath(26, -7, 10, 19, 5), c.white, path('M32 -10H40V16H32Z', c.mistDeep)) +
  line('M31 10C32 22 27 29 20 30', c.white, 2.8) +
  line('M15 30.500L19 30.500', c.white, 5);

const tuli = {
  skin: 'brown',
  hair: 'black',
  cut: 'bob',
  top: 'shirt',
  colour: c.green,
  shade: c.greenDeep,
  mouth: 'laugh',
  extra: headset + at(-22, -30, tulip, 1.12, -26),
};

const avatar = () =>
  at(
    37.5,
    37.5,
    form(
      discPath(36),
      c.mint,
      path('M14 -40H50V50H-14C22 38 34 0 14 -40Z', c.mintDeep) + at(0, 1.5, bust(tuli), 0.66),
    ),
  );

/**
 * The sleeve ends at 65, 64 and the cuff, after its turn by 5 degrees, lies near 64, 56, so arm
 * and hand must be moved together. The hand's skin is named here again and has to match
 * `tuli.skin`.
 */
const wave =
  line('M44 114C62 106 70 86 65 64', c.greenDeep, 20) +
  at(61, 31, line('M-6.500 25H8.500', c.white, 7) + openHand('brown'), 1, -5);

/**
 * The arm is drawn before the bust, so the shoulder covers where it begins.
 */
const presentation = () =>
  at(
    60,
    60,
    form(
      discPath(58),
      c.mintDeep,
      circle(-12, -12, 60, c.mint) + at(-9, -3, wave + bust(tuli), 0.72),
    ),
  );

const send = () =>
  form(
    'M32 16A16 16 0 1 1 0 16A16 16 0 1 1 32 16Z',
    c.green,
    path('M24 0H40V40H4C26 34 32 14 24 0Z', c.greenDeep),
  ) +
  path(
    'M8.500 9.200C8 8 9 7.200 10.200 7.800L25 15C26 15.500 26 16.500 25 17L10.200 24.200C9 24.800 8 24 8.500 22.800L10.800 17.200L18 16L10.800 14.800Z',
    c.white,
  );

/**
 * The clip is one open stroke. The ends of its first arc lie about 4.6 apart, twice the radius of
 * 2.3, which makes a half circle; new end points need a new radius.
 */
const attach = () =>
  form('M32 16A16 16 0 1 1 0 16A16 16 0 1 1 32 16Z', c.mint) +
  line(
    'M21.500 12L14 19.500A2.300 2.300 0 0 1 10.700 16.300L18.500 8.500A4.300 4.300 0 0 1 24.600 14.600L16 23.200A6.300 6.300 0 0 1 7.600 15',
    c.green,
    2.2,
  );

export const assistant = [
  { file: 'chatbot/avatar-tuli.png', size: [75, 75], draw: avatar },
  { file: 'chatbot/apresentacao-tuli.png', size: [120, 120], draw: presentation },
  { file: 'chatbot/icon-enviar.png', size: [32, 32], draw: send },
  { file: 'chatbot/icon-anexo.png', size: [32, 32], draw: attach },
];
