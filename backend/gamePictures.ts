import { file } from './answers';
import { nth } from './seeds/nth';

const COLOURS = ['#b1d34b', '#a4d8de', '#ffc20f', '#f1cdcd', '#d2a494', '#36aa6e'];
const INK = '#323b38';

const line = (d: string, colour = INK, width = 5) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const EYES = [
  `<circle cx="44" cy="54" r="5" fill="${INK}"/><circle cx="76" cy="54" r="5" fill="${INK}"/>`,
  line('M36 56q8 -9 16 0M68 56q8 -9 16 0'),
  line('M30 48h60M34 48v6a9 9 0 0 0 18 0v-6M68 48v6a9 9 0 0 0 18 0v-6'),
];
const MOUTHS = [
  line('M44 76q16 14 32 0'),
  `<path d="M42 72h36a18 18 0 0 1 -36 0Z" fill="${INK}"/>`,
  line('M50 79h20'),
  line('M48 76q14 10 26 -3'),
];

const face = (index: number) =>
  `<circle cx="60" cy="60" r="54" fill="${nth(COLOURS, index)}"/>${nth(EYES, index)}${nth(MOUTHS, index)}`;

const SIGNS: Record<string, string> = {
  explorador: 'M60 34L70 60L60 86L50 60Z',
  constante: 'M38 62L54 78L84 44',
  embaixador: 'M60 36l8 17 18 2 -13 12 4 18 -17 -9 -17 9 4 -18 -13 -12 18 -2Z',
  coracao: 'M60 84C20 58 42 30 60 50C78 30 100 58 60 84Z',
  gota: 'M60 34C78 56 80 66 76 74A18 18 0 0 1 44 74C40 66 42 56 60 34Z',
  noite: 'M82 68A26 26 0 1 1 58 35A21 21 0 0 0 82 68Z',
  passos: 'M40 80V60M60 80V48M80 80V36',
  raio: 'M66 32L42 64H58L54 88L78 56H62Z',
  bloqueado: 'M42 58H78V84H42ZM48 58V48a12 12 0 0 1 24 0V58',
};

const emblem = (name: string) => {
  const position = Object.keys(SIGNS).indexOf(name);
  const colour =
    name === 'bloqueado' ? '#b0b5b8' : nth(['#00985c', '#008bca', '#a1248c'], position);
  return `<path d="M60 4L108 32V88L60 116L12 88V32Z" fill="${colour}"/>${line(SIGNS[name] ?? '', '#fff', 6)}`;
};

const PRIZES: Record<string, string> = {
  relogio: line('M46 40V14H74V40M46 80V106H74V80M60 48V60L70 66M36 40H84V80H36Z'),
  fone: line('M28 74V60a32 32 0 0 1 64 0V74M28 66h12v26H28ZM80 66h12v26H80Z'),
  livro: line('M60 36Q44 24 24 30V88Q44 82 60 94Q76 82 96 88V30Q76 24 60 36ZM60 36V94'),
};

const prize = (name: string) => `<path d="M0 0H120V120H0Z" fill="#e5f5ef"/>${PRIZES[name] ?? ''}`;

const drawings: Record<string, (name: string) => string> = {
  rosto: (name) => face(Number(name)),
  emblema: emblem,
  premio: prize,
};

/** The game's part of the picture library, by path: "jogo/rosto/3", "jogo/emblema/constante". */
export function gamePicture(path: string) {
  const [area, kind = '', name = ''] = path.split('/');
  const draw = area === 'jogo' ? drawings[kind] : undefined;
  if (!draw) return undefined;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="360" height="360" viewBox="0 0 120 120">${draw(name)}</svg>`;
  return file(new TextEncoder().encode(svg), 'image/svg+xml');
}
