/** Phones keep it by themselves. */
export function keepCaret() {}
