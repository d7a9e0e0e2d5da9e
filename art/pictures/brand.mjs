import { c } from '../palette.mjs';
import { logo, symbol } from '../parts/brand.mjs';
import { word } from '../parts/lettering.mjs';
import { at, circle, form, line, path, text } from '../svg.mjs';

/** A drawing of known size, as large as fits into the box and in its middle. */
const fitted = ({ drawn, width, height }, boxWidth, boxHeight, margin = 0) => {
  const scale = Math.min((boxWidth - 2 * margin) / width, (boxHeight - 2 * margin) / height);
  return at((boxWidth - width * scale) / 2, (boxHeight - height * scale) / 2, drawn, scale);
};

/** The logo on a plate of its own, since it stands on green, purple and white alike. */
const plate = () =>
  path('M28 0H219Q225 0 225 6V47Q225 75 197 75H6Q0 75 0 69V28Q0 0 28 0Z', c.white) +
  fitted(logo(c.green, c.lime), 225, 75, 14);

/** The product's name: a leaf that opens like a V, and the brand's letters. */
const veltrina = (colour, accent) => {
  const name = word('Veltrina', colour, 9.5, 10);
  const mark =
    at(0, 62, form('M0 0C-38 -12 -44 -46 -38 -66C-14 -58 0 -34 0 0Z', colour)) +
    at(7, 62, form('M0 0C0 -40 14 -66 44 -78C50 -50 36 -10 0 0Z', accent));
  return { drawn: at(42, 17, mark) + at(112, 75, name.drawn), width: 112 + name.width, height: 80 };
};

/**
 * Broad ribbons that hang from the upper edge. They may be stretched, and lie on the dark front of the
 * card as well as under the words on its white back: the lowest is a mere veil.
 */
const ribbons = () =>
  path('M0 0H320V112C256 184 179 176 115 140C64 112 26 126 0 151Z', '#5fcfa033') +
  path('M0 0H320V54C269 130 198 137 134 94C83 61 38 72 0 108Z', '#0fa267') +
  path('M96 0H320V18C282 90 218 90 173 54C147 32 122 14 96 0Z', c.lime) +
  path('M166 0H320V4C288 50 230 54 198 25Q182 11 166 0Z', '#d3e58c');

/** For the home tile, whose upper part holds logos: the same ribbons, dark and quiet. */
const quietRibbons = () =>
  path('M0 0H330V34C276 66 214 74 148 52C92 34 42 40 0 60Z', '#0a7064') +
  path('M120 0H330V14C290 42 240 48 196 30C166 18 142 8 120 0Z', '#148072') +
  path('M224 0H330V2C306 20 282 24 258 16Q240 10 224 0Z', '#4fae62');

/** Three people who lean towards each other. */
const together = (size) => {
  const person = (colour) =>
    circle(0, -15.5, 5, colour) +
    line('M-9.500 -8.500C-6 -3.500 6 -3.500 9.500 -8.500', colour, 5.2);
  return at(
    0,
    0,
    [c.green, c.lime, c.orange].map((colour, i) => at(0, 0, person(colour), 1, i * 120)).join(''),
    size,
  );
};

const cooperative = () =>
  at(23, 25, together(1.05)) +
  at(52, 20.5, word('somos', c.teal, 10.5, 8).drawn, 0.27) +
  at(52, 38.5, word('coop', c.green, 12.5, 7).drawn, 0.315);

const consumer = () =>
  form(
    'M10 3H32Q39 3 39 10V23Q39 30 32 30H20L10 38V30Q3 30 3 23V10Q3 3 10 3Z',
    c.tealSoft,
    path('M30 0H44V44H0V28C22 32 34 22 30 0Z', c.teal),
  ) +
  line('M13.500 17L19 22.500L29.500 11', c.sun, 4.4) +
  text(46, 17, 10.5, 'Eu participo', c.slate, 500) +
  text(45.5, 32, 15.5, 'Consumidor', c.teal, 700);

const google = () => {
  const arc = (from, to, colour) => {
    const point = (angle) => {
      const a = (angle * Math.PI) / 180;
      return `${(12 + 7.9 * Math.cos(a)).toFixed(3)} ${(12 + 7.9 * Math.sin(a)).toFixed(3)}`;
    };
    return `<path d="M${point(from)}A7.900 7.900 0 0 1 ${point(to)}" fill="none" stroke="${colour}" stroke-width="4"/>`;
  };
  return (
    arc(206, 318, '#ea4335') +
    arc(152, 207, '#fbbc05') +
    arc(48, 153, '#34a853') +
    arc(0, 49, '#4285f4') +
    path('M12 10H21.700Q21.900 11 21.900 12V14H12Z', '#4285f4')
  );
};

const facebook = () =>
  circle(12, 12, 11, '#1877f2') +
  path(
    'M13.600 23V14.700H16.300L16.800 11.500H13.600V9.500C13.600 8.500 14.100 7.800 15.400 7.800H16.900V5C16.300 4.900 15.500 4.800 14.700 4.800C12.100 4.800 10.400 6.300 10.400 9.100V11.500H7.500V14.700H10.400V23Z',
    c.white,
  );

const apple = () =>
  path(
    'M12.200 7.300C11.100 7.300 9.800 6.200 8 6.200C5.400 6.200 3 8.300 3 12.400C3 16.700 6 22 8.600 22C9.800 22 10.500 21.200 12.200 21.200C13.800 21.200 14.400 22 15.700 22C17.800 22 19.900 18.900 20.600 16.700C18.900 16 17.700 14.300 17.700 12.300C17.700 10.500 18.600 9 20 8.100C19 6.800 17.500 6.200 16.200 6.200C14.400 6.200 13.300 7.300 12.200 7.300Z',
    '#000000',
  ) +
  path(
    'M15.900 1.500C16.100 2.800 15.600 4 14.900 4.900C14.200 5.700 13.100 6.300 12 6.200C11.800 5 12.400 3.700 13.100 3C13.800 2.200 15 1.600 15.900 1.500Z',
    '#000000',
  );

const artwork = (drawing, width, height) => () => fitted(drawing, width, height, 3);

export const brand = [
  { file: 'logo/logo.png', size: [225, 75], draw: plate },
  { file: 'logo/logo-limpa.png', size: [150, 37], draw: artwork(logo(c.white, c.lime), 150, 37) },
  {
    file: 'logo/logo-limpa-verde.png',
    size: [150, 37],
    draw: artwork(logo(c.green, c.lime), 150, 37),
  },
  // The landing page: the logo at its largest, and the symbol behind everything.
  { file: 'logo/logo-entrada.png', size: [272, 62], draw: artwork(logo(c.white, c.lime), 272, 62) },
  {
    file: 'logo/simbolo-fundo.png',
    size: [460, 432],
    draw: () => at(0, 0, symbol('#0ea066', '#1ba76d'), 4.6),
  },
  { file: 'cartao-veltrina/bg-veltrina.png', size: [320, 180], draw: ribbons },
  { file: 'cartao-veltrina/bg-veltrina-home.png', size: [330, 72], draw: quietRibbons },
  {
    file: 'cartao-veltrina/veltrina.png',
    size: [288, 62],
    draw: artwork(veltrina(c.white, c.limeBright), 288, 62),
  },
  {
    file: 'cartao-veltrina/veltrina-verso.png',
    size: [260, 56],
    draw: artwork(veltrina('#035e53', c.lime), 260, 56),
  },
  { file: 'somos-coop-logo.png', size: [130, 48], draw: cooperative },
  { file: 'Marca-participo-do-consumidor.png', size: [136, 42], draw: consumer },
  { file: 'redes-sociais/google.png', size: [24, 24], draw: google },
  { file: 'redes-sociais/facebook.png', size: [24, 24], draw: facebook },
  { file: 'redes-sociais/apple.png', size: [24, 24], draw: apple },
];
