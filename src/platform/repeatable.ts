/** Headers that tell the phone's own network code of a request that does no harm twice. */
export const repeatable: Record<string, string> = {};
