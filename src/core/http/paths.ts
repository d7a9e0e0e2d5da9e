/** A piece of a path that its caller encoded already, such as a whole parameter text. */
class PreparedPiece {
  constructor(readonly text: string) {}
}

export const prepared = (text: string) => new PreparedPiece(text);

export type PathValue = string | number | boolean | PreparedPiece | null | undefined;
export type PathVars = Record<string, PathValue>;

/** "." and ".." would climb out of the resource however they are encoded once, so they are twice. */
const encoded = (text: string) =>
  /^\.{1,2}$/.test(text) ? text.replaceAll('.', '%252E') : encodeURIComponent(text);

/** Fills the `{name}` fields of a path template. */
export function replaceFields(template: string, vars: PathVars = {}) {
  return Object.entries(vars).reduce((path, [name, value]) => {
    const text = value instanceof PreparedPiece ? value.text : encoded(String(value ?? ''));
    return path.replace(`{${name}}`, () => text);
  }, template);
}
