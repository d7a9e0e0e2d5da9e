// Builds the tables of src/ui/icons, the vector icons of drawings.mjs as plain path data.
import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import svgpath from 'svgpath';
import { art, place, root } from './art.mjs';
import { deviceDrawings, drawings, menuDrawings } from './drawings.mjs';

/**
 * A layer's own `path` wins over `art` and counts as a single path, so it takes just the first of
 * its fills. Paths pair with fills by position, and JSON leaves out a fill that is undefined.
 */
async function shapes(layer) {
  const paths = layer.path ? [layer.path] : await art(layer.art);
  return paths.map((shape, index) => ({
    d: svgpath(place(shape, layer)).rel().round(0).toString().replaceAll('z ', 'z'),
    fill: layer.fills[index],
  }));
}

async function write(file, drawings) {
  const table = {};
  for (const [name, [size, ...layers]] of Object.entries(drawings)) {
    // Promise.all gives its results in the order of the layers, whichever file is read first, so
    // flattening them keeps the shapes from back to front.
    table[name] = { size, shapes: (await Promise.all(layers.map(shapes))).flat() };
  }
  const json = `${JSON.stringify(table, null, 2)}\n`;
  await writeFile(path.join(root, 'src/ui/icons', file), json);
  console.log(`${file}: ${Object.keys(table).length} drawings`);
}

await write('drawings.json', drawings);
await write('menuDrawings.json', menuDrawings);
await write('deviceDrawings.json', deviceDrawings);
