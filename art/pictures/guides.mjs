/*
 * Draws the pictures for sending in a medical form: a phone that photographs it, an icon, a wide
 * button, two fades and a filled-in sample. The same small `guide` appears on the table, on the
 * phone's screen and on the button. `fade` is called while the exported list is built and returns
 * the drawing function; the others are listed as they are.
 */
import { c } from '../palette.mjs';
import { logo, symbol } from '../parts/brand.mjs';
import { guide } from '../parts/guide.mjs';
import { accents, field, inField, twig } from '../parts/nature.mjs';
import { check, holding, lifted, lines, phone, seal, viewfinder } from '../parts/things.mjs';
import { at, box, circle, form, gradient, line, path, text } from '../svg.mjs';

const photo = () => {
  const hand = holding('tan');
  const screen =
    box(0, 0, 100, 184, 0, '#2d4743') +
    at(11, 38, guide(), 0.67) +
    viewfinder(6, 30, 88, 116, c.lime, 16, 4) +
    circle(50, 166, 8, c.white) +
    `<circle cx="50" cy="166" r="11" fill="none" stroke="#ffffff" stroke-width="2"/>`;
  // Everything is laid out on a field 240 wide, which 1.1667 brings to 280. The phone goes between
  // the two halves of the hand, so the fingers lie behind it and the thumb before it. Both halves
  // need the same place and scale, or the hand comes apart.
  return at(
    0,
    0,
    field() +
      at(212, 138, twig(), 0.9, 14) +
      at(30, 28, guide(), 0.78, -7) +
      inField(
        at(151, 102, hand.behind, 0.86) +
          at(106, 14, phone(screen), 0.68) +
          at(151, 102, hand.before, 0.86),
      ) +
      accents([
        [24, 30, c.lime, 'plus'],
        [206, 36, c.sun],
        [216, 60, c.sky, 'ring'],
      ]),
    1.1667,
  );
};

/**
 * One path serves the sheet, its shadow and its edge. The white disc under the seal is larger than
 * the seal, 11.5 against 22 * 0.44 = 9.7, and so leaves a light ring around it.
 */
const icon = () => {
  const sheet = 'M11 2H29L39 12V38Q39 42 35 42H11Q7 42 7 38V6Q7 2 11 2Z';
  return (
    lifted(sheet, form(sheet, c.white)) +
    path('M29 2V9Q29 12 32 12H39Z', c.mistDeep) +
    at(12, 7, symbol(c.green, c.lime), 0.12) +
    lines(
      [
        [13, 24, 19],
        [13, 31, 12],
      ],
      c.leafDeep,
      3.2,
    ) +
    at(35, 35, circle(0, 0, 11.5, c.white)) +
    at(35, 35, seal(c.green, c.greenDeep, check(c.white, 4.8)), 0.44)
  );
};

const homeButton = () => {
  return (
    box(0, 0, 343, 80, 0, '#dbeaa8') +
    path('M0 0H196C164 22 188 54 138 80H0Z', '#e8f2c4') +
    path('M343 0V80H186C214 66 208 38 240 24C266 12 300 18 314 0Z', '#b9d66b') +
    path('M343 26V80H232C250 72 252 56 274 50C300 44 326 50 343 26Z', '#a3c650') +
    at(222, 86, twig(c.greenSoft, c.green), 0.86, -10) +
    at(246, 14, guide(), 0.62, 8) +
    at(306, 52, circle(0, 0, 16.5, c.white)) +
    at(306, 52, seal(c.green, c.greenDeep, check(c.white, 4.6)), 0.62)
  );
};

/** White, or the ground colour, that grows denser towards the lower edge. */
const fade = (width, height, colour) => () => {
  // The colour is the same at each stop and only the opacity, the third value, rises. At a height
  // of 60 it is 0.35 at 21 and 0.86 at 42.
  const veil = gradient(
    [0, 0, 0, height],
    [
      [0, colour, 0],
      [0.35, colour, 0.35],
      [0.7, colour, 0.86],
      [1, colour, 1],
    ],
  );
  // The definition has to go out with the box, whose fill refers to it.
  return veil.def + box(0, 0, width, height, 0, veil.fill);
};

/**
 * The cells follow the order of `COLUMNS`, since each is looked up by its column's index.
 */
const SAMPLE = [
  ['22', '10101012', 'Consulta em consultório', '1'],
  ['22', '40304361', 'Hemograma completo', '1'],
  ['22', '40302040', 'Glicose', '1'],
];
/**
 * Each is [x, width, label]. The last ends at 306 + 42 = 348, in line with the bar and the fields
 * above and below.
 */
const COLUMNS = [
  [12, 40, '24 - Tabela'],
  [62, 98, '25 - Código do Procedimento'],
  [170, 132, '26 - Descrição'],
  [306, 42, '27 - Qtde.'],
];

/** The part of the form where the procedure codes stand, with field 25 marked. */
const sample = () => {
  // Rows are 21 apart, so the third ends at 103 + 42 + 17 = 162, inside the orange mark that ends
  // at 170. A fourth would end at 183 and run into the field at 182.
  const frame = (x, y, width, height) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="2" fill="#ffffff" stroke="#9fb4ac" stroke-width=".8"/>`;
  // Within `sample` this name hides the imported `field`, which draws the ground of the photo.
  const field = (x, y, width, label, value) =>
    frame(x, y, width, 25) +
    text(x + 4, y + 8.5, 6, label, c.slate, 500) +
    text(x + 4, y + 20, 9, value, c.ink, 500);
  const brandMark = logo(c.green, c.lime);
  // The white box fills the whole picture because a jpg cannot be transparent. Field 25 is picked
  // out by its label in the heading but by index 1 in the rows, and the orange mark has fixed
  // coordinates, so moving that column means changing all three.
  return (
    box(0, 0, 360, 220, 0, c.white) +
    at(12, 12, brandMark.drawn, 0.2) +
    text(226, 22, 9.5, 'GUIA DE SERVIÇO PROFISSIONAL', c.ink, 700, 'middle') +
    text(226, 33, 7.5, 'Serviço auxiliar de diagnóstico e terapia', c.slate, 400, 'middle') +
    field(12, 42, 152, '8 - Número da Carteira', '0 064 000123456789 0') +
    field(168, 42, 180, '10 - Nome', 'Maria Aparecida de Souza') +
    box(12, 74, 336, 12, 2, '#dfece6') +
    text(16, 82.6, 7, 'Procedimentos ou Itens Assistenciais Solicitados', c.teal, 600) +
    COLUMNS.map(([x, _width, label]) =>
      text(
        x + 3,
        98,
        6.4,
        label,
        label.startsWith('25') ? c.greenDeep : c.slate,
        label.startsWith('25') ? 700 : 500,
      ),
    ).join('') +
    SAMPLE.map((row, i) =>
      COLUMNS.map(
        ([x, width], k) =>
          frame(x, 103 + i * 21, width, 17) +
          text(x + 5, 115 + i * 21, 9.4, row[k], c.ink, k === 1 ? 600 : 400),
      ).join(''),
    ).join('') +
    `<rect x="56.500" y="89" width="109" height="81" rx="8" fill="#f47920" fill-opacity=".08" stroke="${c.orange}" stroke-width="3"/>` +
    field(12, 182, 152, '15 - Nome do Profissional Solicitante', 'Dr. Paulo Ferreira') +
    frame(168, 182, 180, 25) +
    text(172, 190.5, 6, '23 - Assinatura', c.slate, 500) +
    line(
      'M226 201C232 189 238 205 244 197C249 190 252 204 260 198C266 194 270 200 280 196',
      c.tealSoft,
      1.5,
    )
  );
};

export const guides = [
  { file: 'liberacao-guias/foto-guia.png', size: [280, 184], draw: photo },
  { file: 'liberacao-guias/ico-guia.png', size: [48, 48], draw: icon },
  { file: 'liberacao-guias/bt-home-bg.png', size: [343, 80], draw: homeButton },
  { file: 'liberacao-guias/fade-bottom-msg.png', size: [320, 60], draw: fade(320, 60, c.paper) },
  { file: 'fade-bg-bottom.png', size: [400, 160], draw: fade(400, 160, c.white) },
  { file: 'liberacao-guias/guia.jpg', size: [360, 220], draw: sample },
];
