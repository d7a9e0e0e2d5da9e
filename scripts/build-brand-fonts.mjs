// Builds the brand fonts from open ones, under the family names that the app's theme uses:
//   fonts/<family>.ttf           for the phones, which find a font by the names inside it
//   public/fonts/<family>.woff2  for the browser
// They hold the letters of Europe's Latin languages; others come from the system's fonts.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import subsetFont from 'subset-font';

const FONTS = {
  'CorviaSans-2020-Regular': 'figtree/400Regular/Figtree_400Regular.ttf',
  'CorviaSans-2020-SemiBold': 'figtree/600SemiBold/Figtree_600SemiBold.ttf',
  'CorviaSans-2020-Bold': 'figtree/700Bold/Figtree_700Bold.ttf',
  'CorviaSlab-2020-Bold': 'zilla-slab/700Bold/ZillaSlab_700Bold.ttf',
};

const range = (first, last) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)).join('');
const LETTERS = `${range(0x20, 0x7e)}${range(0xa0, 0x17f)}–—‘’“”•…€™`;

const COPYRIGHT_AND_LICENCE = [0, 13, 14];

/** Kerning, and digits that stand in line for codes and countdowns; screens need no hinting. */
const SLIM = {
  keepFeatures: ['kern', 'lnum', 'tnum'],
  noHinting: true,
  preserveNameIds: COPYRIGHT_AND_LICENCE,
};

const NAME = { family: 1, style: 2, id: 3, full: 4, postscript: 6 };

/** The font with `family` as its name; copyright and licence stay. */
function renamed(font, family) {
  const tables = readTables(font);
  const names = readNames(tables.get('name')).map((name) => {
    if (name.id === NAME.style) return { ...name, text: utf16('Regular') };
    return Object.values(NAME).includes(name.id) ? { ...name, text: utf16(family) } : name;
  });
  tables.set('name', writeNames(names));
  return writeTables(font.readUInt32BE(0), tables);
}

const utf16 = (text) => Buffer.from(text, 'utf16le').swap16();

function readTables(font) {
  const tables = new Map();
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const entry = 12 + 16 * i;
    const start = font.readUInt32BE(entry + 8);
    const tag = font.toString('latin1', entry, entry + 4);
    tables.set(tag, font.subarray(start, start + font.readUInt32BE(entry + 12)));
  }
  return tables;
}

/** The Windows records: every system reads them. */
function readNames(table) {
  const texts = table.readUInt16BE(4);
  return Array.from({ length: table.readUInt16BE(2) }, (_, i) => {
    const [platform, encoding, language, id, length, offset] = Array.from({ length: 6 }, (_, k) =>
      table.readUInt16BE(6 + 12 * i + 2 * k),
    );
    const start = texts + offset;
    return { platform, encoding, language, id, text: table.subarray(start, start + length) };
  }).filter(({ platform }) => platform === 3);
}

function writeNames(names) {
  const head = Buffer.alloc(6 + 12 * names.length);
  head.writeUInt16BE(names.length, 2);
  head.writeUInt16BE(head.length, 4);
  let offset = 0;
  names.forEach(({ platform, encoding, language, id, text }, i) => {
    [platform, encoding, language, id, text.length, offset].forEach((value, k) => {
      head.writeUInt16BE(value, 6 + 12 * i + 2 * k);
    });
    offset += text.length;
  });
  return Buffer.concat([head, ...names.map(({ text }) => text)]);
}

function writeTables(version, tables) {
  const count = tables.size;
  const fit = 2 ** Math.floor(Math.log2(count));
  const head = Buffer.alloc(12 + 16 * count);
  head.writeUInt32BE(version, 0);
  [count, fit * 16, Math.log2(fit), (count - fit) * 16].forEach((value, i) => {
    head.writeUInt16BE(value, 4 + 2 * i);
  });

  const bodies = [...tables.values()].map(padded);
  // The font's own sum is taken while its place for that sum is empty.
  const headTable = bodies[[...tables.keys()].indexOf('head')];
  headTable.writeUInt32BE(0, 8);
  let start = head.length;
  [...tables].forEach(([tag, table], i) => {
    head.write(tag, 12 + 16 * i, 'latin1');
    [checksum(bodies[i]), start, table.length].forEach((value, k) => {
      head.writeUInt32BE(value, 16 + 16 * i + 4 * k);
    });
    start += bodies[i].length;
  });
  headTable.writeUInt32BE((0xb1b0afba - checksum(Buffer.concat([head, ...bodies]))) >>> 0, 8);
  return Buffer.concat([head, ...bodies]);
}

const padded = (table) => Buffer.concat([table, Buffer.alloc(-table.length & 3)]);

function checksum(table) {
  let sum = 0;
  for (let i = 0; i < table.length; i += 4) sum = (sum + table.readUInt32BE(i)) >>> 0;
  return sum;
}

const root = path.resolve(import.meta.dirname, '..');
await mkdir(path.join(root, 'public/fonts'), { recursive: true });
for (const [family, source] of Object.entries(FONTS)) {
  const font = await readFile(path.join(root, 'node_modules/@expo-google-fonts', source));
  const phone = await subsetFont(font, LETTERS, { ...SLIM, targetFormat: 'sfnt' });
  await writeFile(path.join(root, 'fonts', `${family}.ttf`), renamed(phone, family));
  const browser = await subsetFont(font, LETTERS, { ...SLIM, targetFormat: 'woff2' });
  await writeFile(path.join(root, 'public/fonts', `${family}.woff2`), browser);
  console.log(`${family}: ${phone.length} bytes, ${browser.length} in the browser`);
}
