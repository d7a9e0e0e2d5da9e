/** The fields of an address that say something: an empty one would be taken for a condition. Lists go joined by commas. */
export const queryOf = (fields: object) =>
  Object.entries(fields)
    .map(([name, value]) => [name, value ? String(value) : ''] as const)
    .filter(([, text]) => text)
    .map(([name, text]) => `${name}=${encodeURIComponent(text)}`)
    .join('&');
