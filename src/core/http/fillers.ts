// Old registers fill a column that says nothing: with blanks for no text, with zeros for no date.
// Others fill a list: with null for no row.

const FILLER = /^\s*((00\/00\/0000|0000-00-00)([T\s][\d:.Z+-]*)?\s*)?$/;

/** Nearly every text begins with a later sign, which is quicker to tell. */
const isFiller = (value: unknown) => typeof value === 'string' && value < '1' && FILLER.test(value);

const lengths = new WeakMap<object, number>();

/** How many rows it came with: a page that was full leads on to the next, whatever was dropped. */
export const lengthSent = (rows: unknown[]) => lengths.get(rows) ?? rows.length;

/** Beside plain values null stays: there it is a value that is missing in its place. */
function withoutEmptyRows(list: unknown[]) {
  if (!list.includes(null) || !list.every((row) => typeof row === 'object')) return list;
  const rows = list.filter((row) => row !== null);
  lengths.set(rows, list.length);
  return rows;
}

/**
 * The answer with empty texts in their place, and without empty rows but in the list `byPlace`.
 * Texts keep their keys, for some screens show only what a record has, and what holds no filler
 * stays the same object. Blanks around a text stay too: what the member has sent is known by it.
 */
export function withoutFillers(answer: unknown, byPlace?: string, name = ''): unknown {
  if (typeof answer !== 'object' || answer === null) return answer;
  const fields = answer as Record<string, unknown>;
  let mended: Record<string, unknown> | undefined;
  for (const key of Object.keys(fields)) {
    const value = fields[key];
    const said = isFiller(value) ? '' : withoutFillers(value, byPlace, key);
    if (said === value) continue;
    mended ??= (Array.isArray(answer) ? [...answer] : { ...answer }) as typeof fields;
    mended[key] = said;
  }
  const said = mended ?? answer;
  return Array.isArray(said) && name !== byPlace ? withoutEmptyRows(said) : said;
}
