// Drawings of the open icon set and the few shapes that complete them, all on the set's grid.
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import svgpath from 'svgpath';

export const root = path.resolve(import.meta.dirname, '../..');
export const GRID = 256;
const MIDDLE = GRID / 2;

/** Path data of a drawing: `name` is its bold line form, `name/fill` or `name/duotone` another. */
export async function art(reference) {
  const [name, weight = 'bold'] = reference.split('/');
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const folder = path.join(root, 'node_modules/@phosphor-icons/core/assets', weight);
  const svg = await readFile(path.join(folder, file), 'utf8');
  return [...svg.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]);
}

/** Scales and turns a shape about the grid's middle, which then comes to (x, y). */
export const place = (shape, { scale = 1, turn = 0, x = MIDDLE, y = MIDDLE }) =>
  svgpath(shape).translate(-MIDDLE, -MIDDLE).scale(scale).rotate(turn).translate(x, y).toString();

export const dot = (x, y, r) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`;

/** A line with round ends, as a filled shape. */
export function stroke(x1, y1, x2, y2, width = 24) {
  const r = width / 2;
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [dx, dy] = [((x2 - x1) / length) * r, ((y2 - y1) / length) * r];
  return (
    `M${x1 - dy} ${y1 + dx}A${r} ${r} 0 0 1 ${x1 + dy} ${y1 - dx}` +
    `L${x2 + dy} ${y2 - dx}A${r} ${r} 0 0 1 ${x2 - dy} ${y2 + dx}Z`
  );
}

/** A line through several points, given as x, y, x, y … */
export const polyline = (points, width) =>
  points
    .slice(0, -3)
    .flatMap((_, i) =>
      i % 2 ? [] : stroke(points[i], points[i + 1], points[i + 2], points[i + 3], width),
    )
    .join('');

/** `hole` turns the outline round, so that it cuts a hole into the shape around it. */
export function roundedSquare(x, y, side, r, hole = false) {
  const s = side - 2 * r;
  return hole
    ? `M${x + r} ${y}a${r} ${r} 0 0 0 ${-r} ${r}v${s}a${r} ${r} 0 0 0 ${r} ${r}h${s}a${r} ${r} 0 0 0 ${r} ${-r}v${-s}a${r} ${r} 0 0 0 ${-r} ${-r}Z`
    : `M${x + r} ${y}h${s}a${r} ${r} 0 0 1 ${r} ${r}v${s}a${r} ${r} 0 0 1 ${-r} ${r}h${-s}a${r} ${r} 0 0 1 ${-r} ${-r}v${-s}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
}
