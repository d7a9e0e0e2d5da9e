/** A piece of a path that its caller encoded already, such as a whole parameter text. */
class PreparedPiece {
  constructor(readonly text: string) {}
}

export const prepared = (text: string) => new PreparedPiece(text);

/** Split where anyone on the way may do so, also after having decoded it. */
const piecesOf = (path: string) => path.split(/[/\\;]|%2f|%5c/i);

/**
 * The rest of a path as the back end wrote it, query and all. One that climbs out of its area would
 * take the member's token to another resource: the call ends here.
 */
export function restOfPath(text: string) {
  const path = text
    .replace(/[?#].*/s, '')
    .replace(/[^!-~]/g, '')
    .replace(/%2e/gi, '.');
  if (piecesOf(path).includes('..')) throw new Error('A path leaves its area');
  return prepared(text);
}

export type PathValue = string | number | boolean | PreparedPiece | null | undefined;
export type PathVars = Record<string, PathValue>;

function encoded(text: string) {
  if (piecesOf(text).some((piece) => /^\.{1,2}$/.test(piece)))
    throw new Error(`"${text}" names nothing in a path`);
  return encodeURIComponent(text);
}

/**
 * Fills the `{name}` fields of a path template. It refuses ".", ".." and values such as
 * "../x", which would climb out of the resource even when encoded: such a call is never sent, nor
 * one that leaves a field as it is.
 */
export function replaceFields(template: string, vars: PathVars = {}) {
  return template.replace(/\{(\w+)\}/g, (_, name: string) => {
    if (!(name in vars)) throw new Error(`Nothing is given for "${name}" in ${template}`);
    const value = vars[name];
    return value instanceof PreparedPiece ? value.text : encoded(String(value ?? ''));
  });
}
