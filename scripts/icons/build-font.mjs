// Builds the icon font from glyphs.mjs:
//   fonts/kestravon-icon.ttf           the font, for the phones
//   public/fonts/kestravon-icon.woff2  the same for the browser
//   fonts/kestravon-icon.json          the glyph map with its outlines, as icon font tools read it
//   src/ui/icons/glyphs.json           name -> code point, all that the app needs of that map
import { copyFile, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import svgpath from 'svgpath';
import svgtofont from 'svgtofont';
import { art, GRID, place, root } from './art.mjs';
import { aliases, glyphs } from './glyphs.mjs';

const FAMILY = 'kestravon-icon';
const EM = 1024;
const FIRST_FREE_CODE = 0xe940;

/** The glyph's shapes on the font's grid, enlarged about the middle of the drawing. */
async function outline({ art: name, extra = [], badge, zoom = 1, width = 1 }) {
  const drawing = name ? await art(name) : [];
  const small = badge ? await art(badge.art) : [];
  return [...drawing, ...extra, ...small.map((shape) => place(shape, badge))].map((shape) =>
    svgpath(place(shape, { scale: zoom, x: (GRID * width) / 2 }))
      .scale(EM / GRID)
      .round(0)
      .toString(),
  );
}

async function writeFont(icons) {
  const work = await mkdtemp(path.join(tmpdir(), 'icon-font-'));
  const codes = Object.fromEntries(icons.map(({ name, code }) => [name, code]));
  for (const { name, width, paths } of icons) {
    const size = `width="${width}" height="${EM}" viewBox="0 0 ${width} ${EM}"`;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><path d="${paths.join('')}"/></svg>`;
    await writeFile(path.join(work, `${name}.svg`), svg);
  }
  await svgtofont({
    src: work,
    dist: path.join(work, 'out'),
    fontName: FAMILY,
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'svg', 'symbol.svg'],
    svgicons2svgfont: { fontHeight: EM, descent: EM / 8, normalize: true },
    // A fixed date keeps the file the same while its drawings are.
    svg2ttf: { ts: 0 },
    getIconUnicode: (name, _unicode, next) => [String.fromCodePoint(codes[name]), next],
  });
  const built = path.join(work, 'out', FAMILY);
  await copyFile(`${built}.ttf`, path.join(root, `fonts/${FAMILY}.ttf`));
  await copyFile(`${built}.woff2`, path.join(root, `public/fonts/${FAMILY}.woff2`));
  await rm(work, { recursive: true });
}

let nextCode = FIRST_FREE_CODE;
const icons = [];
for (const [name, glyph] of Object.entries(glyphs)) {
  icons.push({
    name,
    code: glyph.code ?? nextCode++,
    width: Math.round(EM * (glyph.width ?? 1)),
    paths: await outline(glyph),
  });
}

await writeFont(icons);

const selection = {
  IcoMoonType: 'selection',
  icons: icons.map(({ name, code, width, paths }, id) => ({
    icon: { paths, width, attrs: [], isMulticolor: false, isMulticolor2: false, tags: [], grid: 0 },
    properties: { name, code, order: id + 1, id, prevSize: 64 },
    setIdx: 0,
    setId: 0,
    iconIdx: id,
  })),
};
await writeFile(path.join(root, `fonts/${FAMILY}.json`), `${JSON.stringify(selection)}\n`);

const codes = Object.fromEntries(icons.map(({ name, code }) => [name, code]));
for (const [alias, name] of Object.entries(aliases)) codes[alias] = codes[name];
const map = `${JSON.stringify(codes, null, 2)}\n`;
await writeFile(path.join(root, 'src/ui/icons/glyphs.json'), map);

console.log(`Icon font: ${icons.length} glyphs`);
