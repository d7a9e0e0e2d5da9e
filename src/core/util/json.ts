import type { Maybe } from '@/core/maybe';

/** The record a stored text holds; nothing when there is none or it cannot be read. */
export function parseJson<T>(text: Maybe<string>): T | undefined {
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}
