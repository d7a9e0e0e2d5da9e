/** The record a stored text holds; nothing when there is none or it cannot be read. */
export function parseJson<T>(text: string | undefined): T | undefined {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}
