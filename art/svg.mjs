/** Small helpers for drawings written as SVG text. */

let lastId = 0;
const nextId = () => `i${++lastId}`;

export const at = (x, y, content, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

export const mirrored = (content) => `<g transform="scale(-1 1)">${content}</g>`;

export const path = (d, fill) => `<path d="${d}" fill="${fill}"/>`;

export const line = (d, colour, width) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The fine line that sets a white thing off from a white ground. */
export const edge = (d, colour = '#c4d6ce') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="1.2"/>`;

export const circle = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const oval = (x, y, rx, ry, fill) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const box = (x, y, width, height, radius, fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/** Outline of a rounded box, for `form`. */
export const boxPath = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`;

/** Outline of a disc about 0, 0, for `form`. */
export const discPath = (r) => `M${r} 0A${r} ${r} 0 1 1 ${-r} 0A${r} ${r} 0 1 1 ${r} 0Z`;

/** A solid shape, with light, shadow or a pattern drawn inside its outline. */
export const form = (d, fill, inside = '') => {
  if (!inside) return path(d, fill);
  const id = nextId();
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${path(d, fill)}${inside}</g>`;
};

/** A straight gradient. `stops` are [offset, colour, opacity]; use `fill` on the shapes after `def`. */
export const gradient = ([x1, y1, x2, y2], stops) => {
  const id = nextId();
  const list = stops
    .map(
      ([offset, colour, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');
  return {
    def: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${list}</linearGradient>`,
    fill: `url(#${id})`,
  };
};

export const document = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Words in the app's own typeface; `build.mjs` hands the font to the renderer. */
export const text = (x, y, size, words, fill, weight = 400, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-family="Figtree" font-size="${size}" font-weight="${weight}" text-anchor="${anchor}" fill="${fill}">${words}</text>`;
