// Old registers fill a column that says nothing: with blanks for no text, with zeros for no date.

const FILLER = /^\s*((00\/00\/0000|0000-00-00)([T\s][\d:.Z+-]*)?\s*)?$/;

/** Nearly every text begins with a later sign, which is quicker to tell. */
const isFiller = (value: unknown) => typeof value === 'string' && value < '1' && FILLER.test(value);

/**
 * The answer with empty texts in their place. They keep their keys, for some screens show only what
 * a record has, and what holds none stays the same object. Blanks around a text stay too: what the
 * member has sent is known by it.
 */
export function withoutFillers(answer: unknown): unknown {
  if (typeof answer !== 'object' || answer === null) return answer;
  const fields = answer as Record<string, unknown>;
  let mended: Record<string, unknown> | undefined;
  for (const key of Object.keys(fields)) {
    const value = fields[key];
    const said = isFiller(value) ? '' : withoutFillers(value);
    if (said === value) continue;
    mended ??= (Array.isArray(answer) ? [...answer] : { ...answer }) as typeof fields;
    mended[key] = said;
  }
  return mended ?? answer;
}
