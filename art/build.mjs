// Draws the app's pictures from their sources here: npm run art [part of a file name]
//   src/assets/imgs   the pictures of the screens, at the three densities of phones
//   src/assets/app    the app's icon, boot splash and favicon
//   art/logo          the logo as vector files, for print and web pages
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { c } from './palette.mjs';
import { logo, symbol } from './parts/brand.mjs';
import { app } from './pictures/app.mjs';
import { assistant } from './pictures/assistant.mjs';
import { brand } from './pictures/brand.mjs';
import { devices } from './pictures/devices.mjs';
import { emergency } from './pictures/emergency.mjs';
import { game } from './pictures/game.mjs';
import { guides } from './pictures/guides.mjs';
import { home } from './pictures/home.mjs';
import { identity } from './pictures/identity.mjs';
import { states } from './pictures/states.mjs';
import { tour } from './pictures/tour.mjs';
import { sibling } from './pictures/vibo.mjs';
import { document } from './svg.mjs';

const root = path.resolve(import.meta.dirname, '..');
const typeface = path.join(root, 'node_modules/@expo-google-fonts/figtree');
const fontFiles = ['400Regular', '500Medium', '600SemiBold', '700Bold'].map((weight) =>
  path.join(typeface, weight, `Figtree_${weight}.ttf`),
);

const pictures = [
  states,
  identity,
  guides,
  home,
  brand,
  assistant,
  emergency,
  devices,
  sibling,
  tour,
  game,
].flat();

const rendered = (svg, scale) =>
  new Resvg(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Figtree' },
  })
    .render()
    .asPng();

const whole = (png) => sharp(png).png({ effort: 10 }).toBuffer();

/** Few colours make light files; the sample of a form is a photo and has no transparency to keep. */
const light = (png, file) =>
  file.endsWith('.jpg')
    ? sharp(png).flatten({ background: c.white }).jpeg({ quality: 84, mozjpeg: true }).toBuffer()
    : sharp(png).png({ palette: true, quality: 92, effort: 10, dither: 0.6 }).toBuffer();

async function write(folder, file, content) {
  const target = path.join(root, folder, file);
  await mkdir(path.dirname(target), { recursive: true });
  await writeFile(target, content);
}

async function draw(picture, folder, scales, pack) {
  const svg = document(...picture.size, picture.draw());
  for (const scale of scales) {
    const density = scale === 1 ? '' : `@${scale}x`;
    const file = picture.file.replace(/(\.\w+)$/, `${density}$1`);
    await write(folder, file, await pack(rendered(svg, scale), file));
  }
}

const wanted = ({ file }) => file.includes(process.argv[2] ?? '');

await Promise.all([
  ...pictures.filter(wanted).map((picture) => draw(picture, 'src/assets/imgs', [1, 2, 3], light)),
  ...app.filter(wanted).map((picture) => draw(picture, 'src/assets/app', [1], whole)),
]);

const mark = { drawn: symbol(c.green, c.lime), width: 100, height: 94 };
const vectors = {
  'corvia.svg': logo(c.green, c.lime),
  'corvia-on-green.svg': logo(c.white, c.lime),
  'corvia-symbol.svg': mark,
};
for (const [file, { drawn, width, height }] of Object.entries(vectors)) {
  await write('art/logo', file, `${document(width, height, `<title>Corvia</title>${drawn}`)}\n`);
}
